/*
 * Draws the tools that go with a yoga list: two cards that lead to other screens and one for the
 * live class. useYogaClass supplies the running class, the next one and the day off, and the
 * session supplies the user who joins. The hooks run in the inner component, so the Boundary
 * around it also catches what they throw while rendering; the section then disappears and the rest
 * of the page stays. Errors in press handlers do not reach the Boundary.
 */
import dayjs from 'dayjs';
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Boundary } from '@/components/pages/Boundary';
import { Text } from '@/components/Text';
import { goToAumChanting } from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { useDashboardUser } from '@/core/session/useDashboardUser';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { parseStart } from '@/domain/live';
import type { YogaClassItem } from '@/domain/records/classes';
import { ClassCard } from '@/features/classes/ClassCard';
import { joinClass } from '@/features/classes/joinClass';
import { getString } from '@/texts/classes';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

import { useYogaClass } from './useYogaClass';

interface Props {
  navigation: Navigation;
  language?: string;
  /**
   * Changes nothing here but the picture of the live class.
   */
  isPlanner: boolean;
}

const nextLine = ({ starttime, start_time = '', end_time = '' }: YogaClassItem) => {
  // The day comes from the parsed start, the hours from the item's own texts. Without a usable
  // start the line is empty; a missing hour just leaves its place blank.
  const start = parseStart(starttime);
  return start ? `Next Class: ${dayjs(start).format('DD/MM/YYYY')} at ${start_time} To ${end_time}` : '';
};

/** What goes with her practice: steps, the sound of Om and the live classes. */
export const RoutineToolsSection = (props: Props) => (
  <Boundary instead={() => null}>
    <RoutineTools {...props} />
  </Boundary>
);

function RoutineTools({ navigation, language, isPlanner }: Props) {
  const user = useDashboardUser();
  const { live, next, dayOff } = useYogaClass();

  // Reads the token at the moment of the press. Without a stored user it is undefined, and the
  // step counter opens all the same.
  const openStepCounter = async () =>
    navigation.navigate('Stepcounter', { token: (await readUser())?.token });
  // Does nothing until the user is there. The card can be pressed while no class is running, and
  // joinClass then gets null for the class.
  const openClass = () =>
    user && void joinClass('yoga', live?.item ?? null, user, { askGuest: false, onlineOnly: true });

  // The two tools ask for a connection through whenOnline; the live class leaves that to joinClass
  // with onlineOnly. Where there is no next or live class, the card gets an empty text.
  return (
    <View>
      <Text style={styles.title} role="heading">
        Tools to support your routine
      </Text>
      <View style={styles.tools}>
        <ToolCard
          title="Step counter"
          picture={pictures.lan_stepcounter}
          onPress={() => void whenOnline(openStepCounter)}
        />
        <ToolCard
          title="Om chanter"
          picture={pictures.lan_omchanter}
          onPress={() => void whenOnline(() => goToAumChanting(navigation))}
        />
      </View>
      <View style={styles.liveClass}>
        <ClassCard
          language={asLanguage(language)}
          picture={isPlanner ? pictures.Planner_Yoga : pictures.Pregnant_Yoga}
          title={getString(language, 'live_class_yoga_title')}
          description={getString(language, 'live_class_yoga_desc')}
          next={next ? nextLine(next) : ''}
          dayOff={dayOff}
          liveLabel={live?.label ?? ''}
          onPress={openClass}
        />
      </View>
    </View>
  );
}

interface ToolCardProps {
  title: string;
  picture: ImageSourcePropType;
  onPress(): void;
}

/**
 * Pressable hands its pressed state to the style function, so the card dims without any state of
 * its own.
 */
function ToolCard({ title, picture, onPress }: ToolCardProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tool, pressed && styles.pressed]}
    >
      <Text style={styles.toolTitle}>{title}</Text>
      <Image source={picture} style={styles.toolPicture} />
    </Pressable>
  );
}

/**
 * `flex: 1` gives both tools the same width beside their gap of 12. The height of 64 is a minimum,
 * so a title that wraps makes its card taller.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    marginHorizontal: scale(20),
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 17,
    lineHeight: 25,
    color: AppColors.DARL_GRAY,
  },
  tools: { flexDirection: 'row', gap: 12, marginTop: 12, marginHorizontal: scale(20) },
  // in line with the cards above
  liveClass: { marginHorizontal: scale(4) },
  tool: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: scale(18),
    backgroundColor: AppColors.white_pure,
    ...lifted(4),
  },
  pressed: { opacity: 0.85 },
  toolTitle: {
    flex: 1,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.DARL_GRAY,
  },
  toolPicture: { width: scale(40), height: scale(40) },
});
