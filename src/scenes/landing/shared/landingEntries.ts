import { pictures } from '@/assets/pictures';

/** What we offer beside the day's routine; each has a page of its own. */
export const landingEntries = [
  {
    route: 'DodadorCourse',
    title: 'landing_preg_11',
    title_2: 'landing_preg_11_1',
    points: ['landing_preg_12', 'landing_preg_13'],
    image: pictures.ic_landing_pnplan,
    icon: pictures.ic_pnplan_m,
  },
  {
    route: 'LiveWorkshop',
    title: 'landing_preg_3',
    title_2: 'landing_preg_3_1',
    points: ['landing_preg_4', 'landing_preg_5'],
    image: pictures.ic_landing_workshop,
    icon: pictures.ic_workshop_m,
  },
  {
    route: 'SmartTools',
    title: 'landing_preg_6',
    title_2: 'landing_preg_6_1',
    points: ['landing_preg_7'],
    image: pictures.ic_landing_tools,
    icon: pictures.ic_tool_m,
  },
  {
    route: 'ProblemLanding',
    title: 'landing_preg_8',
    title_2: 'landing_preg_8_1',
    points: ['landing_preg_9', 'landing_preg_10'],
    image: pictures.ic_landing_problem,
    icon: pictures.ic_problem_m,
  },
] as const;
