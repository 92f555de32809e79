import type { PictureName } from '@/assets/pictures';
import type { PlainRoute } from '@/core/navigation/routes';
import type { OsName } from '@/domain/osName';
import type { Status } from '@/domain/pregnancy';
import type { UserContextParams } from '@/domain/records/user';

export interface Tool {
  id: number;
  /** The same in every language. */
  tool_title: string;
  tool_image: PictureName;
  /** Of its tile. */
  back_color: string;
  /** Only in this course; without it, in both. */
  only?: Status;
  /** There a press only says that it comes soon. */
  notYetOn?: OsName;
  route: PlainRoute;
  /** What its screen is told. */
  params?: (keyof UserContextParams | 'token')[];
}

/** Trackers, games and a diary, in the order in which they are offered. */
const tools: Tool[] = [
  {
    id: 1,
    tool_title: 'Pregnancy Tracker',
    tool_image: 'lan_preg_tracker',
    back_color: '#EAF3FF',
    only: 'pregnant',
    route: 'PregnancyDay',
    params: ['user_key', 'current_day'],
  },
  {
    id: 2,
    tool_title: 'Baby Size',
    tool_image: 'lan_babysize',
    back_color: '#FDDCE5',
    only: 'pregnant',
    route: 'BabySize',
    params: ['user_key', 'current_week', 'current_day', 'lmp_label'],
  },
  {
    id: 3,
    tool_title: 'Steps',
    tool_image: 'lan_stepcounter',
    back_color: '#DBF2D9',
    route: 'Stepcounter',
    params: ['token'],
  },
  {
    id: 4,
    tool_title: 'Water',
    tool_image: 'lan_watercounter',
    back_color: '#DDEFFE',
    route: 'WaterHomeScreen',
    params: ['token'],
  },
  {
    id: 5,
    tool_title: 'Baby Bumps',
    tool_image: 'lan_babybumps',
    back_color: '#DEDEDE',
    only: 'pregnant',
    notYetOn: 'ios',
    route: 'PhotoMemory',
  },
  {
    id: 6,
    tool_title: 'Om Chanter',
    tool_image: 'lan_omchanter',
    back_color: '#F9D1C3',
    route: 'AumChanting',
  },
  {
    id: 7,
    tool_title: 'Ovulation',
    tool_image: 'lan_ovulation',
    back_color: '#E6DEF9',
    only: 'planner',
    route: 'Ovulation',
    params: ['user_key', 'current_day'],
  },
  { id: 8, tool_title: 'Games', tool_image: 'lan_games', back_color: '#FFEDB2', route: 'GamesScreen' },
  {
    id: 9,
    tool_title: 'Belly Size',
    tool_image: 'lan_bellysize',
    back_color: '#B3E1F1',
    only: 'pregnant',
    route: 'BellySize',
  },
  {
    id: 10,
    tool_title: 'Health Hub',
    tool_image: 'lan_healthhub',
    back_color: '#FAD7DB',
    route: 'HealthHubdashborad',
  },
];

export const toolsFor = (status: Status) => tools.filter(({ only }) => !only || only === status);
export const toolOf = (id: unknown) => tools.find((tool) => tool.id === id);

/** Whether the page of all tools shows her this one's card: it is of her course, and works on her phone. */
export function hasCard(id: number, type: string | undefined, os: OsName): boolean {
  if (id === 1 || id === 2) return type === 'pregnant';
  return os === 'android' || (id !== 3 && id !== 5);
}
