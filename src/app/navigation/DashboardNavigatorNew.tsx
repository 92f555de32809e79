import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, type ComponentType } from 'react';

import { Unopened } from '@/components/pages/Unopened';
import { dashboardRoutes, type DashboardRoute, type ScreenProps } from '@/core/navigation/routes';
import type { DayPages } from '@/features/activities/dayPages';

import { drawerWithTabs } from './drawerWithTabs';
import { flow } from './flow';
import { fetchAhead, screenOf } from './screens';
import { withNavigationStateParams } from './withNavigationStateParams';

const wrap = withNavigationStateParams;

/** The home screen shows two other screens under its day strip; it is handed them, as no screen knows another. */
const dayPages = {
  'Today’s Activity': screenOf('TodaysActivityDash'),
  'Live Classes': screenOf('LiveClassesDash'),
} satisfies DayPages;
const withDayPages = (Screen: ComponentType<object>) =>
  function WithDayPages(props: object) {
    // The home screen shows it as soon as it knows her; coming later, it would push away what she reads.
    useEffect(() => fetchAhead('TodaysActivityDash'), []);
    return <Screen {...props} {...{ dayPages }} />;
  };

/** The side menu and the five tabs. */
const Drawer = drawerWithTabs(90, {
  Home: flow({ routes: ['HomeScreen'], wrap: (screen) => wrap(withDayPages(screen)) }),
  Shop: flow({ routes: ['LearnTabBottom'], wrap }),
  Course: flow({ routes: ['CourseScreen'], wrap }),
  Session: flow({ routes: ['SessionHome'], wrap }),
  More: flow({ routes: ['MoreScreen'], wrap }),
});

const Stack = createNativeStackNavigator<ParamListBase>();

/** These show one thing, which only their parameters name. */
const needParams = new Set<DashboardRoute>([
  'ModuleLandingScreen',
  'ModuleDetailsScreen',
  'ModuleDetailsScreenOuter',
  'ModuleDetailsScreenExplore',
  'DeaMomScreen',
  'PuzzleScreen',
  'HabitImpromentAssesment',
  'HabitImprovmentFeedback',
  'GiveHabitFeedback',
  'ViewCommunityQuetionDetail',
]);

const withParams = (Screen: ComponentType<object>) =>
  function WithParams(props: object) {
    const { navigation, route } = props as ScreenProps<DashboardRoute>;
    return route.params ? <Screen {...props} /> : <Unopened onBack={navigation.goBack} />;
  };

// The screens with tabs of their own take the navigation object as it is.
export const dashboardScreens = dashboardRoutes.map((name) => {
  const screen = needParams.has(name) ? withParams(screenOf(name)) : screenOf(name);
  return [name, name.startsWith('TabStack') ? screen : wrap(screen)] as const;
});

/** A press can open the recording that she is watching, or another: two players would both be heard. */
const onlyOnce: DashboardRoute = 'RecordedEventDetails';

/** The signed-in area: the tabs, and every other screen pushed over them by its name. */
export default function DashboardNavigatorNew() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Drawer" component={Drawer} />
      {dashboardScreens.map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          getId={name === onlyOnce ? () => name : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}
