/*
 * Works out the launch from the route, then lets DietActivity supply the plan to a function that
 * stacks the bar, the Quecard, the tabs and the footer. The index of the open tab lives up here
 * because DietTabs reports it and ActivityFooter depends on it. Bar is a component of its own so
 * that useDiary is called below DietActivity and not in DietHome, which stands above it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { Unopened } from '@/components/pages/Unopened';
import type { ScreenProps } from '@/core/navigation/routes';
import { DietHomeStyles } from '@/theme/sheets/DietHomeStyles';

import { DietTabs } from './DietTabs';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { useDiary } from '../shared/activity/DiaryProvider';
import { Quecard } from '../shared/activity/Quecard';
import { useLaunch } from '../shared/activity/useLaunch';
import { DietActivity } from '../shared/diet/DietActivity';

/** The day's diet: what to eat, how to cook it, and why it does her good. */
export default function DietHome({ navigation, route }: ScreenProps<'DietHome'>) {
  // Two empty cases are kept apart: null shows the Unopened page, while undefined draws just the
  // bare safe area.
  const launch = useLaunch(route);
  // Starts at 0 to agree with the navigator, which opens on its first tab.
  const [shown, setShown] = useState(0);

  if (launch === null) return <Unopened onBack={navigation.goBack} />;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={DietHomeStyles.MainConatiner}>
      {launch && (
        <DietActivity launch={launch}>
          {(plan) => (
            <>
              <Bar title={launch.module_name} onBack={() => navigation.goBack()} />
              <View style={DietHomeStyles.MainConatiner}>
                <Quecard style={tips} />
                <DietTabs plan={plan} shown={shown} onShow={setShown} />
              </View>
              <ActivityFooter hasNote={shown === 0} />
            </>
          )}
        </DietActivity>
      )}
    </SafeAreaView>
  );
}

function Bar({ title, onBack }: { title?: string; onBack(): void }) {
  const { openDiary } = useDiary();
  return (
    <ToolBarMainSvgNew
      titleName={title}
      leftImage={pictures.arrow_left}
      onLeftImagePress={onBack}
      rightFirstImage={pictures.book}
      rightFirstLabel="Razi Rirad"
      onRightFirstImagePress={openDiary}
    />
  );
}

const tips = { marginHorizontal: '5%', marginTop: 12 } as const;
