/*
 * Lays out a question on a DialogCard: icon, title and close mark stand above a scrolling body,
 * with a row of buttons below. It keeps no open or closed state; a tap only calls back, and the
 * dialog stays until its owner clears `visible`. The ways out are settled in the parameters:
 * `onBack` falls back to `onClose`, and a tap beside the card uses whichever results, if
 * `closesOutside` allows it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { Language } from '@/domain/language';
import { useSpoken } from '@/platform/spoken';
import { AppColors, facesOf } from '@/theme';
import { StylesDrawerComponent as sheet } from '@/theme/sheets/StylesDrawerComponent';

import { Text } from '../Text';
import { DialogCard } from './DialogCard';

export interface DialogAction {
  /**
   * Also the React key of its button, so the actions of one dialog need different labels.
   */
  label: string;
  /**
   * Stops presses and takes the gradient away, from the first action too.
   */
  disabled?: boolean;
  /** Where it is not the first one that stands out. */
  plain?: boolean;
  onPress(): void;
}

interface Props {
  visible: boolean;
  /** Of its texts. */
  language?: Language;
  /** Stands over the title. */
  icon?: ReactNode;
  title: string;
  /**
   * Missing or empty, it draws nothing; `children` follow it in the same scrolling body.
   */
  text?: string;
  /** The close mark and the back button; without it only its actions end the dialog. */
  onClose?(): void;
  /** The back button alone, where there is no close mark. */
  onBack?(): void;
  /** A tap beside the card does what the back button does. */
  closesOutside?: boolean;
  /** The first one stands out. */
  actions: DialogAction[];
  /**
   * Shows the Loader over the dialog. Touches pass through that, so an action that must not run
   * twice has to be `disabled` as well.
   */
  busy?: boolean;
  children?: ReactNode;
}

/** A question in the middle of the screen. */
export function Dialog({
  visible,
  language = 'english',
  icon,
  title,
  text,
  onClose,
  onBack = onClose,
  closesOutside,
  actions,
  busy,
  children,
}: Props) {
  const spoken = useSpoken();
  // The title takes the 700 face, the text the 400 one and the actions the 500 one; `children` get
  // none of them and bring their own.
  const { w400, w500, w700 } = facesOf(language);
  return (
    <DialogCard
      visible={visible}
      label={title}
      onBack={onBack}
      onOutside={closesOutside ? onBack : undefined}
      busy={busy}
      style={[sheet.modalMainContainer, styles.card]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.head}>
        <Text
          style={[sheet.logoutHeaderText, styles.title, onClose && styles.besideMark, { fontFamily: w700 }]}
          role="heading"
        >
          {title}
        </Text>
        {onClose && (
          <Pressable style={styles.close} role="button" aria-label={spoken('Close')} onPress={onClose}>
            <Image source={pictures.ic_cancel} style={styles.closeMark} tintColor={AppColors.light_gray} />
          </Pressable>
        )}
      </View>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.inner}
        keyboardShouldPersistTaps="handled"
        // A keyboard scrolls a long text with its arrows.
        tabIndex={0}
      >
        {!!text && <Text style={[styles.text, { fontFamily: w400 }]}>{text}</Text>}
        {children}
      </ScrollView>
      <View style={actions.length > 0 && styles.actions}>
        {actions.map((action, index) => (
          <ActionButton key={action.label} plain={index > 0} {...action} fontFamily={w500} />
        ))}
      </View>
    </DialogCard>
  );
}

interface ButtonProps extends DialogAction {
  fontFamily: string;
  /**
   * Required here, because Dialog passes `index > 0` and spreads the action after it, so that an
   * action's own value wins. Of three actions that set nothing, the first gets false and the
   * others true; `plain: false` on the second makes it stand out too.
   */
  plain: boolean;
}

/**
 * The gradient comes before the label so that the text lies on top of it, and `overflow: 'hidden'`
 * in the action style cuts it to the round corners. A disabled plain button keeps its border but
 * takes the disabled background and label colour.
 */
function ActionButton({ label, disabled, onPress, fontFamily, plain }: ButtonProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.action,
        plain && styles.plain,
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      {!plain && !disabled && (
        <LinearGradient
          colors={[AppColors.LinerFirst, AppColors.LinerSecound]}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Text
        style={[styles.label, { fontFamily }, plain && styles.plainLabel, disabled && styles.disabledLabel]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The body reaches 20 beyond its place on both sides and `inner` puts 20 back, which matches the
 * card's padding: change the three together. The close mark is 44 wide and hangs 10 over the right
 * edge, so it takes 34 of the head, within the 40 that `besideMark` keeps free on both sides to
 * leave the title centred.
 */
const styles = StyleSheet.create({
  card: { maxWidth: 400, padding: 20 },
  // scrolls between the title and the actions when the card has no room for it
  body: { flexGrow: 0, marginHorizontal: -20 },
  inner: { paddingHorizontal: 20 },
  icon: { alignItems: 'center', marginTop: 4, marginBottom: 10 },
  head: { minHeight: 44, justifyContent: 'center', marginTop: -8 },
  title: {
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  besideMark: { marginHorizontal: 40 },
  text: { marginTop: 8, fontSize: 15, lineHeight: 24, textAlign: 'center', color: AppColors.DARL_GRAY },
  close: {
    position: 'absolute',
    right: -10,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeMark: { width: 22, height: 22 },
  actions: { flexDirection: 'row', gap: 12, marginTop: 20 },
  action: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 16,
  },
  plain: { borderWidth: 1, borderColor: AppColors.THEME_PINK },
  disabled: { backgroundColor: AppColors.accent22 },
  pressed: { opacity: 0.8 },
  label: { fontSize: 15, color: AppColors.white_pure },
  plainLabel: { color: AppColors.THEME_PINK },
  disabledLabel: { color: AppColors.LIGHT_GRAY },
});
