import { fireSnackbar } from '@/components/overlays/snackbar';
import type { Navigation } from '@/core/navigation/routes';
import { openLogin } from '@/core/session/guest';
import { usePress } from '@/core/usePress';
import { askCommunity } from '@/features/community/community';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

import { tellOffline } from './offline';

const alias = 'mom-to-mom-help-hub';

/** She asks other mothers: a press that takes a moment and ends in their part of the community. */
export function useQuestion(isGuestUser: boolean, navigation: Navigation) {
  const { busy, press } = usePress(tellOffline);
  const handleAskQuestion = () =>
    void press(async () => {
      if (isGuestUser) return openLogin();
      const { data: joined } = await askCommunity();
      // She has gone on to something else meanwhile.
      if (!navigation.isFocused()) return;
      if (!joined) return fireSnackbar(SOMETHING_WENT_WRONG);
      const category = joined.categories.find((each) => each.alias === alias);
      if (!category) return fireSnackbar('Community section not found');
      const { category_key, safety_note } = category;
      navigation.navigate('Community', { ...joined.member, category_key, alias, safety_note });
    });
  return { isAskQuestionLoading: busy, handleAskQuestion };
}
