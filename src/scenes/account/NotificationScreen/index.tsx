/*
 * Shows notifications in up to two lists, ours and those of the referral agent, both taken from
 * one answer of the server. Pressing a row goes through `_rdirectionToDetailScreen`, which opens
 * the details page or, for an item of type `url`, the address itself. An address opened for the
 * first time is marked as read, and the lists are then loaded again, so the rows follow the
 * server's state and not a local copy.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { notificationListAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { TabScreens } from '@/components/pages/TabScreens';
import { Vacant } from '@/components/pages/Vacant';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import type { NotificationItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { requestPermission } from '@/platform/notifications';
import { notificationRationale } from '@/texts/messages';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import { detailsOf } from './detailsOf';
import { NotificationRow } from './NotificationRow';
import { markRead } from '../shared/markRead';
import { Page } from '../shared/Page';

/** What we have told her, and what her referral agent has. */
export default function NotificationScreen({ navigation }: ScreenProps<'NotificationScreen'>) {
  const spoken = useSpoken();
  const lists = useAnswer(notificationListAPI, ({ data }) => data, {
    opening: 300,
    onFocus: 300,
    say: whenOffline,
  });
  // Before there is an answer both lists are empty, so an empty `ours` alone doesn't mean that
  // there are no notifications; the rendering below checks `lists.value` for that. The defaults
  // replace undefined fields only.
  const {
    userAnnouncement: ours = [],
    referralAnnouncement: ofAgent = [],
    agentname = '',
  } = lists.value ?? {};
  // Tabs go by their names: the blank keeps an agent apart who has ours, or none.
  const agentTab = `${agentname} `;
  const later = useLater();
  // Asks once, when the page mounts. `void` keeps the promise from being returned to React, which
  // expects a cleanup function or nothing.
  useEffect(() => void requestPermission(notificationRationale), []);

  // The address is in the item's `description`. It is opened first, so one that can't be opened
  // stays unread.
  const openAddress = async ({ id, description = '', is_read }: NotificationItem) => {
    if (!(await openOutside(description))) return fireSnackbar('URL not valid', AppColors.BLACK);
    // `Number` lets both 1 and '1' count as read; a missing value becomes NaN and is treated as
    // unread. If `markRead` resolves to false, for instance when offline, nothing is loaded again.
    if (Number(is_read) !== 1 && (await markRead(id))) later(300, lists.retry);
  };
  // Details win over the type: a `url` item for which `detailsOf` returns something goes to the
  // details page. An item with neither does nothing when pressed.
  const _rdirectionToDetailScreen = (item: NotificationItem) => {
    const details = detailsOf(item);
    if (details) navigation.navigate('NotificationDetails', details);
    else if (item.type === 'url') void openAddress(item);
  };
  const _testNotificationRedirection = () =>
    void whenOnline(() => navigation.navigate('TestNotificationScreen'));

  const list = (items: NotificationItem[]) =>
    items.length === 0 ? (
      <Vacant text="your notification will apear here" />
    ) : (
      <FlatList
        data={items}
        keyExtractor={({ id }, place) => String(id ?? place)}
        renderItem={({ item }) => (
          <NotificationRow item={item} onPress={() => _rdirectionToDetailScreen(item)} />
        )}
        contentContainerStyle={styles.list}
      />
    );

  // Without agent items our list stands alone, but only once `lists.value` is there, or the text
  // for an empty list would show while loading. With at least one agent item both lists become
  // tabs, even if ours is empty.
  return (
    <Page
      name="notification_home"
      toolbar={
        <ToolBarMainSvgNew
          titleName="Notification"
          leftImage={pictures.arrow_left}
          onLeftImagePress={() => navigation.goBack()}
          rightFirstImage={osName === 'android' ? pictures.ic_noti_setting : null}
          rightFirstLabel={spoken('Notification settings')}
          onRightFirstImagePress={_testNotificationRedirection}
        />
      }
    >
      <Unready of={lists} />
      {lists.value && ofAgent.length === 0 && list(ours)}
      {ofAgent.length > 0 && <TabScreens pages={{ Tavomi: list(ours), [agentTab]: list(ofAgent) }} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
});
