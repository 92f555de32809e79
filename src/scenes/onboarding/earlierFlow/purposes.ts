/*
 * Lists the purposes offered for the statuses 'pregnant' and 'planner', as groups that each have a
 * heading and its items. It is plain data: texts are held as keys and pictures as names, so both
 * have still to be looked up before they can be shown.
 */
import type { PictureName } from '@/assets/pictures';
import type { EarlierText } from '@/texts/earlierOnboarding';

/**
 * One heading with the purposes under it; the arrays keep the order in which they are written.
 */
export interface PurposeGroup {
  /**
   * A key into the texts, not the words themselves, so the list is the same for every language.
   */
  head: EarlierText;
  /**
   * Each pair is the label first, then the picture. A picture doesn't identify an item: 'pu_7'
   * stands beside both 'preg_prob_sol_4' and 'preg_prob_sol_6', while no label occurs twice.
   */
  items: [label: EarlierText, picture: PictureName][];
}

/** What she may want from the programme, by her status. */
export const purposes: Partial<Record<string, PurposeGroup[]>> = {
  pregnant: [
    {
      head: 'preg_info_head',
      items: [
        ['preg_info_2', 'pu_2'],
        ['preg_info_3', 'pu_3'],
        ['preg_info_5', 'pu_14'],
        ['preg_info_6', 'pu_28'],
      ],
    },
    {
      head: 'preg_aspiration_head',
      items: [
        ['preg_aspiration_1', 'pu_13'],
        ['preg_aspiration_2', 'pu_12'],
      ],
    },
    {
      head: 'preg_prob_sol_head',
      items: [
        ['preg_prob_sol_1', 'pu_13'],
        ['preg_prob_sol_2', 'pu_10'],
        ['preg_prob_sol_3', 'pu_11'],
        ['preg_prob_sol_4', 'pu_7'],
        ['preg_prob_sol_5', 'pu_11'],
        ['preg_prob_sol_6', 'pu_7'],
        ['preg_prob_sol_7', 'pu_29'],
        ['preg_prob_sol_8', 'pu_6'],
        ['preg_prob_sol_9', 'pu_5'],
      ],
    },
  ],
  planner: [
    {
      head: 'planner_info_head',
      items: [
        ['planner_info_1', 'pu_18'],
        ['planner_info_2', 'pu_2'],
        ['planner_info_3', 'pu_3'],
        ['planner_info_4', 'pu_19'],
        ['planner_info_5', 'pu_20'],
      ],
    },
    {
      head: 'planner_preparation_head',
      items: [
        ['planner_preparation_1', 'pu_17'],
        ['planner_preparation_2', 'pu_21'],
        ['planner_preparation_3', 'pu_22'],
        ['planner_preparation_4', 'pu_23'],
        ['planner_preparation_5', 'pu_24'],
      ],
    },
    {
      head: 'planner_prob_sol_head',
      items: [
        ['planner_prob_sol_1', 'pu_25'],
        ['planner_prob_sol_2', 'pu_26'],
        ['planner_prob_sol_3', 'pu_27'],
        ['planner_prob_sol_4', 'pu_1'],
        ['planner_prob_sol_5', 'pu_15'],
      ],
    },
  ],
};
