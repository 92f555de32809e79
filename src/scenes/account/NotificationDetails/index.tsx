/*
 * Shows one notification from the route's params alone: its HTML body, then a video or a picture
 * if the type asks for it. Shortly after opening it is marked as read, provided the page was
 * reached from a known opener.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import type { ScreenProps } from '@/core/navigation/routes';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useLater } from '@/lib/useLater';
import { useSpoken } from '@/texts/spoken';

import { CustomWebViewNotification } from './CustomWebViewNotification';
import { markRead } from '../shared/markRead';
import { Page } from '../shared/Page';
import { WidePicture } from '../shared/WidePicture';

/**
 * detailsOf sends the first of these as fromScreen. From elsewhere, or without a name, nothing is
 * marked.
 */
const openers = ['NotificationScreen', 'Splashscreen'];

/** One notification in full; opening it is reading it. */
export default function NotificationDetails({ navigation, route }: ScreenProps<'NotificationDetails'>) {
  const spoken = useSpoken();
  const { description, title, type, image_url, video_url, fromScreen, notification_id } = route.params ?? {};
  const later = useLater();
  // An effect event sees the latest params without making them dependencies, so changed params
  // don't start the timer again.
  const _callReadNotification = useEffectEvent(() => {
    if (openers.includes(fromScreen ?? '')) void markRead(notification_id);
  });
  // What later returns is handed to React, which runs it as the effect's cleanup when the page
  // goes.
  useEffect(() => later(300, () => _callReadNotification()), [later]);

  return (
    <Page
      name="notification_details"
      toolbar={
        <ToolBarMainSvgNew
          titleName="Notification"
          leftImage={pictures.arrow_left}
          onLeftImagePress={() => navigation.goBack()}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        {!!description && <CustomWebViewNotification html={description} />}
        {type === 'text_with_video' && <LinkPlayer link={video_url} />}
        {type === 'text_with_image' && !!image_url && (
          <WidePicture uri={image_url} label={title ?? spoken('Picture')} />
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: 10, paddingVertical: 12, paddingHorizontal: 16 } });
