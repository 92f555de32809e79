import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { notificationListAPI } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import type { NotificationItem, NotificationLists } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import { useLater } from '@/lib/useLater';
import { openOutside } from '@/platform/links';
import { requestPermission } from '@/platform/notifications';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { NotificationStyle } from '@/theme/sheets/NotificationStyle';

import { detailsOf } from './detailsOf';
import { NotificationRow } from './NotificationRow';
import { markRead } from '../shared/markRead';
import { Page } from '../shared/Page';
import { useVisits } from '../shared/useVisits';

/** What we have told her, and what her referral agent has. */
export default function NotificationScreen({ navigation }: ScreenProps<'NotificationScreen'>) {
  const spoken = useSpoken();
  const { lists, isLoading, load } = useNotifications();
  const [isTabOne, setTabOne] = useState(true);
  const later = useLater();
  const ofAgent = listOf(lists.referralAnnouncement);
  const hasTabs = ofAgent.length > 0;

  const openAddress = async ({ id, description = '', is_read }: NotificationItem) => {
    if (!(await openOutside(description))) return fireSnackbar('URL not valid', AppColors.BLACK);
    if (Number(is_read) !== 1 && (await markRead(id))) later(300, load);
  };
  const _rdirectionToDetailScreen = (item: NotificationItem) => {
    const details = detailsOf(item);
    if (details) navigation.navigate('NotificationDetails', details);
    else if (item.type === 'url') void openAddress(item);
  };
  const _testNotificationRedirection = () =>
    void whenOnline(() => navigation.navigate('TestNotificationScreen'));

  return (
    <Page
      name="notification_home"
      toolbar={
        <ToolBarMainSvgNew
          titleName="Notification"
          leftImage={pictures.arrow_left}
          onLeftImagePress={() => navigation.goBack()}
          rightFirstImage={pictures.ic_noti_setting}
          rightFirstLabel={spoken('Notification settings')}
          onRightFirstImagePress={_testNotificationRedirection}
        />
      }
      busy={isLoading}
    >
      {hasTabs && (
        <View style={styles.tabs} role="tablist">
          <Tab label="Tavomi" isSelected={isTabOne} onPress={() => setTabOne(true)} />
          <Tab label={lists.agentname ?? ''} isSelected={!isTabOne} onPress={() => setTabOne(false)} />
        </View>
      )}
      {!isLoading && (
        <FlatList
          data={hasTabs && !isTabOne ? ofAgent : listOf(lists.userAnnouncement)}
          keyExtractor={({ id }, place) => String(id ?? place)}
          renderItem={({ item }) => (
            <NotificationRow item={item} onPress={() => _rdirectionToDetailScreen(item)} />
          )}
          contentContainerStyle={styles.list}
          ListEmptyComponent={
            <View style={NotificationStyle.headerNoHome}>
              <Text style={NotificationStyle.textNodata}>your notification will apear here</Text>
            </View>
          }
        />
      )}
    </Page>
  );
}

function useNotifications() {
  const [lists, setLists] = useState<NotificationLists>({});
  const [isLoading, setLoading] = useState(true);
  const { run } = useAccountCall();

  const load = async () => {
    const answer = await run(({ token }) => notificationListAPI(token));
    if (answer) setLists(answer.data ?? {});
    setLoading(false);
  };
  useVisits(300, load);
  useEffect(() => void requestPermission(), []);

  return { lists, isLoading, load };
}

const Tab = ({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress(): void }) => (
  <Pressable
    role="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.tab, isSelected && styles.selected]}
  >
    <Text
      numberOfLines={1}
      style={[NotificationStyle.tabText, { color: isSelected ? AppColors.white_pure : AppColors.BLACK }]}
    >
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginHorizontal: 16, borderRadius: 14, overflow: 'hidden' },
  tab: {
    flex: 1,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    backgroundColor: AppColors.VERY_LIGHT_GRAY,
  },
  selected: { backgroundColor: AppColors.THEME_PINK },
  list: { gap: 10, padding: 16 },
});
