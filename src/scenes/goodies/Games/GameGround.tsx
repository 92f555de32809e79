/*
 * Paints a gradient with two translucent white discs at opposite corners.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

/** What lies behind the sliding puzzle; it fills its container. */
export const GameGround = () => (
  <LinearGradient colors={['#EADDFB', '#FFE6ED', '#FFF3D6']} style={StyleSheet.absoluteFill}>
    <View style={[styles.disc, styles.upper]} />
    <View style={[styles.disc, styles.lower]} />
  </LinearGradient>
);

/**
 * Negative offsets push the discs past the edges, so the container has to hide its overflow. The
 * radius is half the side, which makes them round.
 */
const styles = StyleSheet.create({
  disc: { position: 'absolute', width: 320, height: 320, borderRadius: 160, backgroundColor: '#FFFFFF66' },
  upper: { top: -110, right: -120 },
  lower: { bottom: -120, left: -130 },
});
