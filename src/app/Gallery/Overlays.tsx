/*
 * Tries out what lies over a page: a loader, bottom sheets, an animation, a picture viewer, a
 * toast and a snackbar. Each overlay is opened by a button and, apart from the loader, which is
 * always on, keeps its open state next to that button. Sheets are driven through a ref, the
 * animation, viewer and toast through a visible flag, and the snackbar by a plain function call.
 * Several buttons carry counters, which make callbacks visible that would otherwise leave no
 * trace.
 */
import { useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextInputRound } from '@/components/fields/TextInputRound';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import CustomToast from '@/components/overlays/CustomToast';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { ImagePager } from '@/components/pictures/ImagePager';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { SlideInOutLottie } from '@/scenes/course/shared/activity/SlideInOutLottie';
import { AppColors, facesOf, height_layout } from '@/theme';
import { StylesDrawerComponent } from '@/theme/sheets/StylesDrawerComponent';

import { Button, Section } from './pieces';
import { samples } from './samples';

/**
 * Leaves out the props that Sheet fills in itself, so an entry in the table can't set them and
 * compete with Sheet's own values.
 */
type SheetProps = Omit<ComponentProps<typeof BottomSheetNew>, 'ref' | 'label' | 'children' | 'height'>;

/**
 * Each key does three jobs: React key, text of the opening button and label of the sheet. Adding
 * an entry is enough to get another sheet with its button.
 */
const sheets: Record<string, SheetProps> = {
  'Sheet with a close mark': { radius: 0 },
  'Sheet with a handle': { radius: 24, hasDraggableIcon: true, showCloseIcon: false },
  'Sheet that only its own button closes': {
    showCloseIcon: false,
    isDisableBackTouch: true,
    scrollable: false,
  },
};

export function Overlays({ language }: { language: Language }) {
  // The counted button shares its box with a Loader that never stops, so the number shows whether
  // touches get through to it.
  const [presses, setPresses] = useState(0);
  const [toast, setToast] = useState(false);

  // The toast has no timer on this side of its visible prop, so the caller both raises it and
  // takes it down.
  const showToast = () => {
    setToast(true);
    // Lowers the flag 3000 ms after the press, which also lets the next press raise it again.
    setTimeout(() => setToast(false), 3000);
  };

  return (
    <>
      <Section title="Busy overlay">
        <View style={styles.busy}>
          <Button label={`Pressed ${presses} times`} onPress={() => setPresses(presses + 1)} />
          <Loader isLoading />
        </View>
      </Section>
      <Section title="Sheets and messages">
        <View style={styles.buttons}>
          {Object.entries(sheets).map(([name, props]) => (
            <Sheet key={name} name={name} language={language} {...props} />
          ))}
          <Celebration />
          <Pictures />
          <Button label="Toast" onPress={showToast} />
          <Button label="Message" onPress={() => fireSnackbar(samples[language].text)} />
        </View>
        <CustomToast visible={toast} message="Please select your LMP first" />
      </Section>
    </>
  );
}

/**
 * The button raises isShown and only onHidden lowers it, so the flag stays true until the
 * animation component reports that it has gone. Lowering it is what makes a second showing
 * possible.
 */
function Celebration() {
  const [isShown, setShown] = useState(false);
  // Goes up when onShown is called, not when the button is pressed, so the label tells how often
  // the animation reported itself shown.
  const [seen, setSeen] = useState(0);
  return (
    <>
      <Button label={`Celebration, seen ${seen}`} onPress={() => setShown(true)} />
      <SlideInOutLottie
        visible={isShown}
        animation="celebration"
        dismissOnBackdropPress
        useModal
        onShown={() => setSeen(seen + 1)}
        onHidden={() => setShown(false)}
      />
    </>
  );
}

/**
 * Builds the pictures as data URIs, so the viewer needs no network. The SVG must be encoded: a
 * colour written with # would otherwise start a URL fragment and cut the picture off. Being made
 * once at module level, the array also stays the same object between renders.
 */
const drawings = [AppColors.accent16, AppColors.accent23, AppColors.landing_2].map(
  (colour) =>
    `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="300" height="400"><rect width="300" height="400" fill="${colour}"/><circle cx="150" cy="200" r="90" fill="white"/></svg>`)}`,
);

/**
 * Owns both the open flag and the page index, and the viewer reports changes of either through its
 * callbacks.
 */
function Pictures() {
  const [isOpen, setOpen] = useState(false);
  // Kept outside the viewer and not reset on closing, so leaving at index 2 passes 2 again at the
  // next opening.
  const [index, setIndex] = useState(0);
  return (
    <>
      <Button label="Pictures" onPress={() => setOpen(true)} />
      <ImagePager
        visible={isOpen}
        title="Stories"
        images={drawings}
        index={index}
        onIndex={setIndex}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * Takes name and language out first, so that the remaining props can be spread onto the bottom
 * sheet unchanged. Its ref and height come after the spread and therefore win over anything of the
 * same name in it.
 */
function Sheet({ name, language, ...props }: SheetProps & { name: string; language: Language }) {
  const sheet = useRef<BottomSheetRef>(null);
  // Counts calls of closeFunction. The button shows the bare name at 0, and after two closings it
  // ends in "closed 2".
  const [closed, setClosed] = useState(0);
  const [review, setReview] = useState('');
  const { title, text } = samples[language];
  // Used by the Done button and, unless isDisableBackTouch is set, by onRequestClose. With that
  // flag the request handler is undefined, which leaves Done as the way out offered here. The
  // optional call does nothing while the ref is still null.
  const close = () => sheet.current?.close();

  return (
    <>
      <Button label={closed > 0 ? `${name}, closed ${closed}` : name} onPress={() => sheet.current?.show()} />
      <BottomSheetNew
        label={name}
        {...props}
        ref={sheet}
        height={height_layout(45)}
        onRequestClose={props.isDisableBackTouch ? undefined : close}
        closeFunction={() => setClosed(closed + 1)}
      >
        <View style={styles.sheet}>
          <Text style={{ fontFamily: facesOf(language).bold, fontSize: 18 }}>{title}</Text>
          <Text style={{ fontFamily: facesOf(language).regular, fontSize: 14 }}>{text}</Text>
          <TextInputRound
            value={review}
            onChangeText={setReview}
            placeHolder="Write your review"
            placeholderTextColor={AppColors.LIGHT_GRAY}
            multiline
            styleMain={StylesDrawerComponent.inputBorderContainerReview}
            styleTextInput={StylesDrawerComponent.postTitleInputReview}
          />
          <Button label="Done" onPress={close} />
        </View>
      </BottomSheetNew>
    </>
  );
}

/**
 * The busy box has a fixed height, which gives the overlay an area of its own instead of the whole
 * page.
 */
const styles = StyleSheet.create({
  busy: { height: 130, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 12 },
  buttons: { alignItems: 'flex-start', gap: 8, paddingHorizontal: 12 },
  sheet: { gap: 12, padding: 16 },
});
