import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { COLORS, sharedStyles } from '@/theme/sheets/LearnStyle';

import { Chip } from './kit';

type Press = { onPress(): void };

const TitleLink = ({ label, onPress }: Press & { label: string }) => (
  <Pressable
    role="button"
    style={({ pressed }) => [sharedStyles.sectionTitleAction, styles.reach, pressed && { opacity: 0.7 }]}
    onPress={onPress}
  >
    <Text style={sharedStyles.sectionTitleActionText}>{label}</Text>
    <LineIcon name="right" size={14} color={COLORS.pink700} />
  </Pressable>
);

export const GoCommunityButton = (press: Press) => <TitleLink label="Go to Community" {...press} />;

// The tab has no downloads and stands under the dashboard's header: only the gallery of widgets shows these two.

export const ManageDownloadsButton = (press: Press) => <TitleLink label="Manage downloads" {...press} />;

export const LearnHeader = () => (
  <View style={sharedStyles.headerWrapper}>
    <View style={sharedStyles.headerLeft}>
      <Text role="heading" style={sharedStyles.headerTitle}>
        Learn
      </Text>
      <Chip tone="pink">FREE</Chip>
    </View>
    <Text style={sharedStyles.headerSubtitle}>Self + Guided</Text>
  </View>
);

/** As high as a finger needs, without making its row higher. */
const styles = StyleSheet.create({ reach: { minHeight: 44, marginVertical: -12 } });
