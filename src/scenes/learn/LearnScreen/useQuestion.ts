import { getCommunityCatagories } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { setCommunityCategoryKey, setWhichCommunityShowed } from '@/core/globalState';
import { openLogin } from '@/core/session/guest';
import { usePress } from '@/core/usePress';
import { communitySignIn } from '@/features/community/community';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

const alias = 'mom-to-mom-help-hub';

/** Joins the community and gives what its category for questions opens with, or why it can't. */
async function findCategory(): Promise<object | string> {
  const member = await communitySignIn();
  if (member.status !== 200) return SOMETHING_WENT_WRONG;
  const { token = '', username = '', user_key = '' } = member;
  const answer = await getCommunityCatagories(token);
  if (answer.status !== 200 || !Array.isArray(answer.categories)) return SOMETHING_WENT_WRONG;
  const category = answer.categories.find((each) => each.alias === alias);
  if (!category) return 'Community section not found';
  const { category_key, safety_note } = category;
  setWhichCommunityShowed({ whichCommunityShowed: alias });
  setCommunityCategoryKey({ communityCategoryKey: String(category_key) });
  return { category_key, alias, username, token, user_key, safety_note };
}

/** She asks other mothers: a press that takes a moment and ends in the community. */
export function useQuestion(isGuestUser: boolean, open: (params: object) => void) {
  const { busy, press } = usePress();
  const handleAskQuestion = () =>
    void press(async () => {
      if (isGuestUser) return openLogin();
      const found = await findCategory().catch(() => SOMETHING_WENT_WRONG);
      if (typeof found === 'string') fireSnackbar(found);
      else open(found);
    });
  return { isAskQuestionLoading: busy, handleAskQuestion };
}
