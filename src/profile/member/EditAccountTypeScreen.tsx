/*
 * Lets the member choose the account type on a page of its own. It loads the question when it
 * opens, hands the chosen answer to the route's `onCallBack` and goes back; nothing is saved here,
 * so the page that opened it has to keep the answer.
 */
import { useAppDispatch } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useMount } from '@/ui/hooks/useMount';
import { SafeView } from '@/ui/layout/SafeView';

import { EditAccountType } from './EditAccountType';
import { getAccountType } from './myProfileActions';

export default function EditAccountTypeScreen({ route: { params } }: ScreenProps<'EditAccountType'>) {
  const dispatch = useAppDispatch();
  const { goBack } = useNav();
  useMount(() => dispatch(getAccountType()));
  return (
    <SafeView scrollAble>
      <EditAccountType
        userType={params.userType}
        onSave={(answer) => {
          params.onCallBack(answer);
          goBack();
        }}
      />
    </SafeView>
  );
}
