/*
 * Checks a pressed problem step by step and opens its page only when there is something to show;
 * each earlier exit gives a message or asks for sign-in.
 */
import { fireSnackbar } from '@/components/overlays/snackbar';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn } from '@/core/session/guest';
import type { Problem } from '@/domain/records/user';
import { AppColors } from '@/theme';

import type { Opener } from './pressTool';

/** Opens the quick solutions of a problem, `group` being the name of those around it; a guest signs in first. */
export function pressProblem(
  problem: Problem | undefined,
  group: string | undefined,
  { her, parentScreen }: Opener,
) {
  if (!problem) return fireSnackbar('Invalid data received', AppColors.red_color);
  if (her.isGuestUser) {
    // Carries the whole problem and its group along, so that the press can be taken up again after
    // sign-in.
    const intent = { parentScreen, screenName: 'ProblemLanding', item: problem, itemId: problem.id };
    return askSignIn({ isFromProblemAction: { ...intent, dailyProblem: group } });
  }
  const description =
    problem.problem_description ?? (parentScreen === 'LandingScreen' ? 'No Description' : '');
  if (!description) return fireSnackbar('No information found', AppColors.red_color);
  return openOverDashboard('QuickSolutions', {
    dailyProblemId: problem.id,
    dailyProblemTitle: problem.problem_name || 'Unknown Title',
    dailyProblemDescription: description,
    dailyProblem: group || {},
    dailyProblemBanner: problem.problem_banner || [],
    dailyProblemVideo: problem.daily_problem_videos || [],
  });
}
