import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, View } from 'react-native';

import { Text } from '@/components/Text';
import { askSignIn } from '@/core/session/guest';
import { AppColors } from '@/theme';
import { HomeScreenStyle as sheet } from '@/theme/sheets/HomeScreenStyle';

/** Tells a guest what opens the activities. */
export const SignInPrompt = () => (
  <View style={sheet.exploreSignInView}>
    <Text style={sheet.exploreSignInText}>To Explore All Activities</Text>
    <Pressable
      role="button"
      style={({ pressed }) => ({ opacity: pressed ? 0.85 : 1 })}
      onPress={() => void askSignIn()}
    >
      <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={sheet.signInButton}>
        <Text style={sheet.signInButtonText}>Sign In </Text>
      </LinearGradient>
    </Pressable>
  </View>
);
