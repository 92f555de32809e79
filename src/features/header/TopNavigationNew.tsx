/*
 * Draws the header bar and connects its buttons to the sheets and pages they open. What it shows
 * comes from `useHeaderUser`. The two sheets stay mounted under the bar and are opened through
 * refs, either by a press here or by a request that arrives over the event bus. Several headers
 * may be mounted at once, so focus decides which of them takes such requests.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Blinking } from '@/components/motion/Blinking';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import type { Navigation } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { LanguageSheet, type LanguageSheetRef } from '@/features/account/LanguageSheet';
import { StatusFlow, type StatusFlowRef } from '@/features/programme/StatusFlow';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';
import { TopHeaderStyle as styles } from '@/theme/sheets/TopHeaderStyle';

import { useFreshUserInfo } from './useFreshUserInfo';
import { useHeaderUser, type TagKind } from './useHeaderUser';

/**
 * Both callbacks replace a default: without `onMenu` the menu button opens the navigator's drawer,
 * and without `onLanguage` the language button opens the sheet mounted here. A language request
 * from the event bus opens that sheet in either case.
 */
interface Props {
  /** Of the screen that shows the header. */
  navigation: Navigation;
  /** For a screen that has no side menu beside it. */
  onMenu?(): void;
  /** For one with a language dialog of its own. */
  onLanguage?(): void;
}

/** The bar on top of the dashboard's screens: side menu, status, language, shop and notifications. */
export function TopNavigationNew({ navigation, onMenu, onLanguage }: Props) {
  const spoken = useSpoken();
  // While nothing is known of the user `pregLabel` is empty, and while it is undecided whether she
  // is a guest `tag` is null. The bar then leaves out the arrow or the tag, but the status button
  // can still be pressed.
  const { pregLabel, tag, unread, context } = useHeaderUser();
  const languageSelection = useRef<LanguageSheetRef>(null);
  const status = useRef<StatusFlowRef>(null);
  const isFocused = useIsFocused();
  // Gaining focus asks for a refresh 1500 ms later and passes on a moment 500 ms before the focus,
  // so that a load begun by the screen itself can be taken into account. The event listeners
  // inside the hook work without focus too.
  useFreshUserInfo(isFocused);
  // The refs are read when a request arrives, not during render, when they may still be null. With
  // `?.` a request that finds no mounted sheet does nothing.
  useMenuRequests(isFocused, {
    upgrade_pregnant: () => status.current?.toggleModalUpgradePregnant(),
    change_pregnancy: () => status.current?.openPregStatusSheet(),
    language: () => languageSelection.current?.open(),
  });

  // `context` carries the user key and the current day. The key may come from the stored record,
  // but the day is undefined until the user information is there.
  const open = (screen: 'ShopScreenTop' | 'NotificationScreen') =>
    whenOnline(() => openOverDashboard(screen, context));

  return (
    <View style={[styles.main_container, own.above]}>
      <View style={[styles.top_bar, styles.topbar_firstRow, own.bar]}>
        <View style={[styles.firstRow_leftconatiner, own.left]}>
          <RoundButton label={spoken('Menu')} onPress={onMenu ?? (() => navigation.openDrawer?.())}>
            <Image source={pictures.menu} style={[styles.menu_icon, own.mirrored]} />
          </RoundButton>
          <View style={styles.hashtag_box_main}>
            <Pressable
              role="button"
              aria-label={spoken('Status: {{status}}', { status: pregLabel ?? '' })}
              style={[styles.pregSelectionView, own.status]}
              onPress={() => status.current?.openPregStatusSheet()}
            >
              <Text style={styles.pregSelectionNameText}>{pregLabel}</Text>
              {pregLabel && (
                <Image source={pictures.down_arrow} style={own.arrow} tintColor={AppColors.textColorS} />
              )}
            </Pressable>
            {tag && (
              <View style={[styles.hashtag_box, { backgroundColor: tagColours[tag.kind] }]}>
                <Text style={styles.hashtag_box_text}>{tag.text}</Text>
              </View>
            )}
          </View>
        </View>
        <View style={styles.firstRow_rightconatiner}>
          <RoundButton
            label={spoken('Language')}
            onPress={onLanguage ?? (() => languageSelection.current?.open())}
          >
            <Image source={pictures.language_translation} style={styles.language_translation_icon} />
          </RoundButton>
          <RoundButton label={spoken('Shop')} onPress={() => void open('ShopScreenTop')}>
            <Blinking>
              <Image
                source={pictures.ic_shop}
                style={styles.language_translation_icon}
                tintColor={AppColors.LIGHT_GRAY}
              />
            </Blinking>
          </RoundButton>
          <RoundButton
            last
            label={
              unread ? spoken('Notifications, {{count}} unread', { count: unread }) : spoken('Notifications')
            }
            onPress={() => void open('NotificationScreen')}
          >
            <Image source={pictures.notification_bing} style={styles.notification_bing_icon} />
            {unread > 0 && (
              <View style={HomeStyle.unreadNotiCountViewNew}>
                <Text style={HomeStyle.notiCountText}>{unread}</Text>
              </View>
            )}
          </RoundButton>
        </View>
      </View>
      <LanguageSheet ref={languageSelection} />
      <StatusFlow ref={status} />
    </View>
  );
}

/** What the side menu asks of the header; only the one in front answers. */
function useMenuRequests(
  isFocused: boolean,
  answers: Record<'upgrade_pregnant' | 'change_pregnancy' | 'language', () => void>,
) {
  const later = useLater();
  // An effect event sees the `answers` of the latest render. The caller builds a new object each
  // time, and as a dependency of the effect below it would renew both subscriptions at every
  // render.
  const changeStatus = useEffectEvent((name: 'upgrade_pregnant' | 'change_pregnancy') => answers[name]());
  // The language sheet opens 200 ms after its request, while the status sheets open at once.
  const changeLanguage = useEffectEvent(() => later(200, answers.language));

  // Subscribes only while the screen has focus. Without that check one request would open a sheet
  // in every mounted header, also in those behind the visible screen.
  useEffect(() => {
    if (!isFocused) return;
    const stop = [
      EventBus.on(AppKeys.change_status, ({ status_name_event }) => changeStatus(status_name_event)),
      EventBus.on(AppKeys.change_language, () => changeLanguage()),
    ];
    // `EventBus.on` gives back the function that ends its subscription. Both have to run when
    // focus is lost, or this header would go on answering from the background.
    return () => stop.forEach((release) => release());
  }, [isFocused]);
}

interface ButtonProps {
  /**
   * Spoken by screen readers, as the button itself shows just a picture.
   */
  label: string;
  /** The one at the edge. */
  last?: boolean;
  onPress(): void;
  /**
   * The picture, with whatever lies on top of it, such as the unread count.
   */
  children: ReactNode;
}

/**
 * The style is a function of the press state, so the button fades while it is held without keeping
 * state of its own.
 */
function RoundButton({ label, last, onPress, children }: ButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [
        last ? styles.notification_bing_button : styles.language_translation_button,
        pressed && own.pressed,
      ]}
    >
      {children}
    </Pressable>
  );
}

/**
 * The record type demands a colour for each `TagKind`: a new kind does not compile until it is
 * added here.
 */
const tagColours: Record<TagKind, string> = {
  guest: AppColors.accent22,
  plan: AppColors.accent10,
  verified: AppColors.accent4,
};

/**
 * In the style arrays these come after the shared header styles, so their values win. The negative
 * margins of `status` take 13 and 10 from its minimum height of 44: it can be pressed over 44
 * points but fills only 21 in the layout.
 */
const own = StyleSheet.create({
  // Its shadow falls on the page that scrolls beneath.
  above: { zIndex: 1, backgroundColor: 'transparent' },
  bar: { marginTop: 0, marginBottom: 0, paddingTop: 12, paddingBottom: 14 },
  left: { alignItems: 'center' },
  mirrored: { transform: [{ scaleY: -1 }] },
  // As tall as a finger, in the place of one line.
  status: { alignSelf: 'flex-start', minWidth: 44, minHeight: 44, marginTop: -13, marginBottom: -10 },
  arrow: { width: 14, height: 14, marginLeft: 4 },
  pressed: { opacity: 0.6 },
});
