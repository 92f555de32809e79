/*
 * Lists a programme's activities in a bottom sheet, where a tap unfolds one description and folds
 * up the one open before. The tables of ids and icons fix which activities there are and in what
 * order; textsOf joins them with the texts in her language. The only state is the id of the open
 * entry.
 */
import { useState, type Ref } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { IconButton } from '@/components/IconButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import type { Status } from '@/domain/pregnancy';
import { getString } from '@/texts/courseModules';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, height_layout, scale } from '@/theme';
import { DodadorCourseStyle as sheet } from '@/theme/sheets/DodadorCourseStyle';
import { PaymentPackageStyle } from '@/theme/sheets/PaymentPackageStyle';

/**
 * The ids are parts of text keys, so renumbering an entry changes its texts. Planner id 3 reads
 * module_planner_3 for the title, module_planner_3_1 for the tag and module_planner_3_2 for the
 * description. Ids start again at 1 in each programme, and the order here is the order on screen.
 */
const modules = {
  pregnant: [
    [1, 'icm_dearmom'],
    [2, 'icm_veduvasamvad'],
    [3, 'icm_story'],
    [4, 'icm_puzzle'],
    [5, 'icm_activity'],
    [6, 'icm_video_audio'],
    [7, 'icm_biography'],
    [8, 'icm_yogpranayam'],
    [9, 'icm_dietpreg'],
    [10, 'icm_slokasavia'],
    [11, 'icm_veduvasatsang'],
    [12, 'icm_prayer'],
  ],
  planner: [
    [1, 'icm_guidedmeditation'],
    [2, 'icm_reading'],
    [3, 'icm_habitimprov'],
    [4, 'icm_coupleactivity'],
    [5, 'icm_music_video'],
    [6, 'icm_yogaplanner'],
    [7, 'icm_dietplanner'],
  ],
} as const satisfies Record<Status, readonly (readonly [id: number, icon: PictureName])[]>;

interface ModuleText {
  title: string;
  /**
   * May be empty; the row then leaves the line out. The test there uses !! so that an empty string
   * becomes false and no bare string lands inside a View, where React Native allows text only
   * within Text.
   */
  tag: string;
  description: string;
}

/**
 * The two programmes are mapped apart so that each key is built from that programme's own ids, 1
 * to 7 or 1 to 12. One shared map would let the types pair the planner with ids it does not have,
 * such as 12.
 */
function textsOf(course: Status, language: Language): (ModuleText & { id: number; icon: PictureName })[] {
  if (course === 'planner')
    return modules.planner.map(([id, icon]) => ({
      id,
      icon,
      title: getString(language, `module_planner_${id}`),
      tag: getString(language, `module_planner_${id}_1`),
      description: getString(language, `module_planner_${id}_2`),
    }));
  return modules.pregnant.map(([id, icon]) => ({
    id,
    icon,
    title: getString(language, `module_pregnant_${id}`),
    tag: getString(language, `module_pregnant_${id}_1`),
    description: getString(language, `module_pregnant_${id}_2`),
  }));
}

interface Props {
  ref: Ref<BottomSheetRef>;
  course: Status;
  language: Language;
  /**
   * Called by the close button and by the sheet's own request to close. Nothing else here hides
   * the sheet, so the owner has to do it in this callback.
   */
  onClose(): void;
}

/** The activities of a programme; one at a time tells what it is. */
export function ActivitiesSheet({ ref, course, language, onClose }: Props) {
  const spoken = useSpoken();
  // One id rather than a flag per row, which is what keeps at most one entry open. From null, a
  // tap on 3 gives 3, a tap on 5 gives 5, and a second tap on 5 gives null again.
  const [open, setOpen] = useState<number | null>(null);
  const { w400, w500 } = facesOf(language);
  // Counted from the table, so it follows any change there: 12 for the pregnancy, 7 for the
  // planner. It serves as both the sheet's label and the visible title, and is English in every
  // language.
  const heading = `${modules[course].length} Activities`;
  return (
    <BottomSheetNew
      label={heading}
      ref={ref}
      height={height_layout(85)}
      radius={24}
      sheetBackgroundColor={AppColors.WHITE}
      hasDraggableIcon
      onRequestClose={onClose}
    >
      <View style={styles.head}>
        <Text role="heading" style={[PaymentPackageStyle.packageContentHeadText, styles.title]}>
          {heading}
        </Text>
        <IconButton
          icon="close"
          label={spoken('Close')}
          size={PaymentPackageStyle.closeBottomSheet.width}
          color={AppColors.LIGHT_GRAY}
          onPress={onClose}
        />
      </View>
      <View style={[PaymentPackageStyle.underlineBottomSheet, styles.line]} />
      {textsOf(course, language).map(({ id, icon, title, tag, description }) => (
        <Pressable
          key={id}
          role="button"
          aria-expanded={open === id}
          style={[sheet.coursePointView, styles.card]}
          onPress={() => setOpen(open === id ? null : id)}
        >
          <View style={[sheet.coursePointViewShowable, styles.row]}>
            <Image source={pictures[icon]} style={styles.icon} />
            <View style={styles.names}>
              <Text style={[sheet.activityHeadText, styles.name, { fontFamily: w500 }]}>{title}</Text>
              {!!tag && <Text style={[sheet.activityTagText, { fontFamily: w400 }]}>{tag}</Text>}
            </View>
            <View style={[sheet.courseArrowBack, open === id && styles.up]}>
              <LineIcon name="down" size={14} color={AppColors.textColorS} />
            </View>
          </View>
          {open === id && (
            <Text style={[sheet.moduleDexriptionText, styles.text, { fontFamily: w400 }]}>{description}</Text>
          )}
        </Pressable>
      ))}
    </BottomSheetNew>
  );
}

/**
 * These come after the shared sheet styles in each array and so override them. The open row has no
 * icon of its own: up turns the same down arrow by 180 degrees.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 6, marginLeft: 15, marginRight: 4 },
  title: { flex: 1, fontSize: scale(18) },
  line: { marginTop: 2, marginHorizontal: scale(13) },
  card: { marginHorizontal: 15, marginTop: 13 },
  row: { alignItems: 'center', gap: 12 },
  icon: { width: 80, height: 80 },
  names: { flex: 1 },
  name: { fontSize: 18, lineHeight: 26 },
  up: { transform: [{ rotate: '180deg' }] },
  text: { marginBottom: 14, fontSize: 13, lineHeight: 20 },
});
