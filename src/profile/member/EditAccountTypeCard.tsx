/*
 * Asks for the account type on a card when the loaded profile has none, then turns the card into
 * thanks. `save` remembers the answer and dispatches the update; from then on `isLoading` and
 * `response.userType` decide which of the two is shown. When the update fails and the profile
 * still has no type, the question returns with the answer filled in.
 */
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAlert } from '@/ui/hooks/useFailureAlert';
import { CardContainer } from '@/ui/layout/CardContainer';

import { AccountTypeThanks } from './AccountTypeThanks';
import { EditAccountType } from './EditAccountType';
import { getAccountType, updateAccountTypeAction } from './myProfileActions';

interface Props {
  onClose: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Asks a member who has not said it yet, and thanks for the answer. */
export function EditAccountTypeCard({ onClose, containerStyle }: Props) {
  const dispatch = useAppDispatch();
  const { response, accountType, isLoading, error } = useAppSelector((state) => state.myProfileReducer);
  const [answer, setAnswer] = useState('');
  // A profile that has not arrived says nothing about the member.
  const isAsked = !!response.userId && !response.userType;

  useEffect(() => {
    if (isAsked) dispatch(getAccountType());
  }, [isAsked, dispatch]);
  // Errors are reported only once an answer was given; if the question fails to load, this card
  // raises no alert.
  useFailureAlert(answer ? error : undefined);

  const save = (answer: string, questionId: number) => {
    setAnswer(answer);
    dispatch(updateAccountTypeAction({ answer, questionId }));
  };

  // The thanks appear as soon as the save starts. `answer` is needed in the test, as `isLoading`
  // alone is also true for loads that no answer has caused.
  const isThanked = answer && (isLoading || response.userType);
  if (!isThanked && (!isAsked || isLoading || !accountType.length)) return null;
  return (
    <CardContainer style={containerStyle}>
      {isThanked ? <AccountTypeThanks onClose={onClose} /> : <EditAccountType userType={answer} onSave={save} />}
    </CardContainer>
  );
}
