import { drawerWithTabs } from './drawerWithTabs';
import { flow, still } from './flow';

/** The landing pages in a menu and tabs of their own. */
export default drawerWithTabs(100, {
  Home: flow({
    routes: ['LandingScreen', 'LiveWorkshop', 'SmartTools', 'ProblemLanding'],
    own: { LiveWorkshop: still, SmartTools: still, ProblemLanding: still },
  }),
  Shop: flow({ routes: ['ShopScreen'] }),
  Course: flow({ routes: ['CourseScreen'] }),
  Session: flow({ routes: ['SessionHome'] }),
  More: flow({ routes: ['MoreScreen'] }),
});
