/*
 * Holds the state of the edit page: the form's values, the photos picked so far and the lists of
 * choices. `useEditProfile` makes the starting values from the profile, has them checked by the
 * two judging functions and, on submit, reports the changes to the analytics and dispatches one
 * update with values and photos together. Success leads to `MyProfile`; on failure the page stays
 * as it is.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { regex } from '@/core/utils/regex';
import { useNav } from '@/navigation/useNav';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { trackEvent } from '@/services/tracking/tracking';
import { useFailureAlert } from '@/ui/hooks/useFailureAlert';
import { useForm } from '@/ui/hooks/useForm';
import { useMount } from '@/ui/hooks/useMount';

import { getEthnicity, getGender, requestUpdateProfileInfo } from '../member/myProfileActions';
import type { ProfileRecord } from '../member/myProfileTypes';
import {
  asksForWords,
  type Choice,
  changesOf,
  type Photos,
  type ProfileValues,
  toProfileForm,
  valuesOf,
} from './profileForm';

/**
 * Gives the message to show, or false when the name will do. Blank is tested first, so a name of
 * three spaces is reported as missing and not as one with wrong characters.
 */
const judgeName = (name: string) => {
  const field = t('MY_PROFILE.DISPLAY_NAME');
  if (!name.trim()) return t('VALIDATION.REQUIRED', { field });
  return !regex.userName.test(name) && t('VALIDATION.ONLY_TEXT_NUM_NO_SYMBOL', { field: field.toLowerCase() });
};

/**
 * Blank words count as an error only while the choice asks for them. Words left behind after a
 * change from "Other" to a listed choice neither block the save nor get sent.
 */
const judgeWords = (choices: Choice[], chosen: string, words: string) =>
  asksForWords(choices, chosen) && !words.trim() && t('VALIDATION.REQUIRED', { field: t('MY_PROFILE.THIS_FIELD') });

/** The lists to choose from, loaded anew each time; one that has failed stays empty. */
const useChoices = () => {
  const dispatch = useAppDispatch();
  const { gender, ethnicity, isLoadingGender, isLoadingEthnicity, error } = useAppSelector(
    (state) => state.myProfileReducer,
  );
  useMount(() => {
    dispatch(getGender());
    dispatch(getEthnicity());
  });
  // Brings both lists to the common shape of `Choice`, so that `asksForWords` and `toProfileForm`
  // can treat gender and ethnicity alike.
  return {
    genders: gender.map(({ genderId: id, genderName: name, isOther }) => ({ id, name, isOther })),
    ethnicities: ethnicity.map(({ ethnicityId: id, ethnicityName: name, isOther }) => ({ id, name, isOther })),
    isLoadingGender,
    isLoadingEthnicity,
    error,
  };
};

/** What the member changes of their profile; it all leaves the device together, when they save. */
export const useEditProfile = (profile: Partial<ProfileRecord>) => {
  const dispatch = useAppDispatch();
  const { isFocused, navigate } = useNav();
  // Taken once, at the first render: a profile that changes later does not overwrite what was
  // typed, and `changesOf` keeps a fixed base to compare with. The profile must therefore be
  // loaded before this hook first runs.
  const [before] = useState(() => valuesOf(profile));
  const [photos, setPhotos] = useState<Photos>({});
  const choices = useChoices();
  const { genders, ethnicities } = choices;
  useFailureAlert(choices.error);

  const save = (values: ProfileValues) => {
    // A new name and a new avatar give "(name, photo)", no change at all gives "()". The event
    // goes out before the request, so failed saves are counted too.
    const eventLabel = changesOf(values, before, photos);
    trackEvent(eventsAction.Profile.update_profile, actionCategory.Profile.update_profile, { eventLabel });
    dispatch(
      requestUpdateProfileInfo({
        form: toProfileForm(values, profile, choices, photos),
        // The answer may come after the member has moved on to another page; the focus check keeps
        // them from being pulled away from there.
        onSuccess: () => isFocused() && navigate('MyProfile'),
      }),
    );
  };
  const form = useForm<ProfileValues>({
    initial: before,
    validateOn: 'leave',
    // For the location only an undefined id means typed but not chosen. `valuesOf` never gives
    // undefined, so an untouched location passes even without a place, and so does one whose name
    // was cleared.
    validate: ({ name, location, gender, otherAnswerGender, ethnicity, otherEthnicity }) => ({
      name: judgeName(name),
      location: !!location.name && location.id === undefined && t('MY_PROFILE.PICK_PLACE_WARNING'),
      otherAnswerGender: judgeWords(genders, gender, otherAnswerGender),
      otherEthnicity: judgeWords(ethnicities, ethnicity, otherEthnicity),
    }),
    onSubmit: save,
  });
  return { form, photos, setPhotos, choices };
};

export type EditProfile = ReturnType<typeof useEditProfile>;
