/*
 * Ends the side menu with one of two footers. An agent with the logo flag or the page flag on gets
 * the association footer, holding the logo, the link or both. Without an agent, or with both flags
 * off, the terms and the app's version appear instead.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { AgentInfo } from '@/domain/records/user';
import { isOn } from '@/domain/records/values';
import { webPages } from '@/features/support/webPages';
import { appVersion } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { AppColors, AppFonts, width_layout } from '@/theme';
import { SideMenuStyle as sheet } from '@/theme/sheets/SideMenuStyle';
import { StylesDrawerComponent } from '@/theme/sheets/StylesDrawerComponent';

interface Props {
  /**
   * Undefined and null are treated alike: both lead to the footer with the terms.
   */
  agent?: AgentInfo | null;
  /**
   * The key is passed on as the record has it, so the receiver must be ready for undefined.
   */
  onConnect(agentKey?: string): void;
}

/** Through whom she came to us, or our terms and the app's version. */
export function Footer({ agent, onConnect }: Props) {
  // The flag is not enough for the picture: logo_name must be filled too, since it is the address
  // of the image.
  const hasLogo = isOn(agent?.is_upload_logo);
  const hasPage = isOn(agent?.is_show_abouts);

  // Testing agent itself also narrows its type, so the fields below are read without optional
  // chaining.
  if (agent && (hasLogo || hasPage)) {
    return (
      <View style={sheet.footer_conatiner}>
        <Text style={StylesDrawerComponent.inAssociationText}>In association with</Text>
        {hasLogo && !!agent.logo_name && (
          <Image
            source={{ uri: agent.logo_name }}
            style={styles.logo}
            resizeMode="contain"
            aria-label={agent.hospital_name || agent.full_name}
          />
        )}
        {hasPage && (
          <Pressable role="link" style={styles.link} onPress={() => onConnect(agent.agent_key)}>
            <Text style={styles.connect}>connect with us</Text>
          </Pressable>
        )}
      </View>
    );
  }
  return (
    <View style={sheet.footer_conatiner}>
      <Pressable role="link" style={styles.link} onPress={() => void openOutside(webPages.terms)}>
        <Text style={[sheet.footer_header, styles.small]}>Terms of Service & Privacy Policy</Text>
      </Pressable>
      <Text style={[sheet.footer_text, styles.small, styles.version]}>V{appVersion}</Text>
    </View>
  );
}

/**
 * The minimum height of 44 gives the links a touch area well above their small letters.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  small: { fontSize: 11 },
  version: { marginTop: 0 },
  logo: { width: width_layout(42), height: 90, marginTop: 10 },
  connect: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    color: AppColors.DEEP_PINK,
    textDecorationLine: 'underline',
  },
});
