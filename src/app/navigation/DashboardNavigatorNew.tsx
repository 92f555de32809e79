import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { dashboardRoutes } from '../routes';
import { drawerWithTabs } from './drawerWithTabs';
import { flow } from './flow';
import { screenOf } from './screens';
import { withNavigationStateParams } from './withNavigationStateParams';

const wrap = withNavigationStateParams;

/** The side menu and the five tabs. */
const Drawer = drawerWithTabs(90, {
  Home: flow({ routes: ['HomeScreen'], wrap }),
  Shop: flow({ routes: ['LearnTabBottom'], wrap }),
  Course: flow({ routes: ['CourseScreen'], wrap }),
  Session: flow({ routes: ['SessionHome'], wrap }),
  More: flow({ routes: ['MoreScreen'], wrap }),
});

const Stack = createNativeStackNavigator<ParamListBase>();

// The screens with tabs of their own take the navigation object as it is.
const screens = dashboardRoutes.map((name) => {
  const screen = screenOf(name);
  return [name, name.startsWith('TabStack') ? screen : wrap(screen)] as const;
});

/** The signed-in area: the tabs, and every other screen pushed over them by its name. */
export default function DashboardNavigatorNew() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Drawer" component={Drawer} />
      {screens.map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
