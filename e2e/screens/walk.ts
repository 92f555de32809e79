import type { NavigationState, PartialState } from '@react-navigation/native';

import { userContext } from '@/core/session/userContext';

import type { Driver, Her, Server } from './steps';
import { rowsOf, type Row, type Visitor } from './table';
import type { WantedUser } from '../../server/testClient';
import { onboarded } from '../stored';

const withAgent = { agent: true, appointment: '10:30 AM' };
const users: Record<Visitor, WantedUser | null> = {
  newcomer: null,
  // Her yoga class is about to begin. The planner's is hours away, and she has yet to declare her health.
  pregnant: { ...withAgent, startsIn: { yoga: 8, weekly: 300 }, healthDeclared: true },
  planner: { type: 'planner', day: 10, ...withAgent, startsIn: { yoga: 300, weekly: 400 } },
};

type State = NavigationState | PartialState<NavigationState>;

/** The routes in front, from the root inward. */
function pathOf({ routes, index = routes.length - 1 }: State): string[] {
  const { name, state } = routes[index]!;
  return [name, ...(state ? pathOf(state) : [])];
}

/** Takes one visitor from screen to screen. The app starts once; between two screens she is put back at home. */
export class Walk {
  private her?: Her;
  private home?: NavigationState;
  private started?: Promise<void>;
  /** Where she stands, as long as nothing has gone wrong. */
  private at?: Row;

  constructor(
    private readonly app: Driver,
    private readonly server: Server,
    private readonly visitor: Visitor,
  ) {}

  /** Brings her to a row's screen, and fails unless it stands in front and shows what the row names. */
  async reach(row: Row) {
    await this.open(row);
    await this.app.until(async () => {
      const path = pathOf(await this.state());
      if (!path.includes(row.route)) throw new Error(`${row.route} is not in front, but ${path.join(' > ')}`);
    });
    await this.app.sees(row.shows);
    this.at = row;
  }

  /**
   * Takes a row's steps and looks at nothing after them. `beforeLast` is the moment for a test to change what the
   * server will answer to that screen.
   */
  async open(row: Row, beforeLast?: () => Promise<unknown>) {
    const from = rowsOf(this.visitor).find(({ route }) => route === row.from);
    if (!from) await this.goHome();
    else if (this.at?.title !== from.title) await this.reach(from);
    this.at = undefined;

    const { app, server, her } = this;
    for (const [index, step] of row.steps.entries()) {
      if (index === row.steps.length - 1) await beforeLast?.();
      await (typeof step === 'function' ? step({ app, server, her: her! }) : app.press(step));
    }
  }

  private async goHome() {
    await (this.started ??= this.start());
    if (this.home) await this.app.navigate((navigation, home) => navigation.resetRoot(home), this.home);
  }

  private async start() {
    const wanted = users[this.visitor];
    if (!wanted) return this.app.start({});

    const user = await this.server.createUser(wanted);
    const info = await this.server.infoOf(user, ['eventDetail']);
    this.her = { ...userContext(info, false), info, token: user.token };
    await this.app.start({
      ...onboarded,
      selected_language: 'english',
      register_response: JSON.stringify(user),
    });
    await this.app.sees(/Tap to start/);
    this.home = await this.state();
  }

  private state() {
    return this.app.navigate((navigation) => navigation.getRootState()!, null);
  }
}
