/*
 * Wraps React Native's `Image` and narrows its props to six by type.
 */
import { Image, type ImageProps } from 'react-native';

type Props = Pick<
  ImageProps,
  'style' | 'source' | 'resizeMode' | 'onLoadStart' | 'onLoadEnd' | 'defaultSource'
>;

export function ImageComponent(props: Props) {
  return <Image {...props} />;
}
