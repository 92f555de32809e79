/*
 * Draws the outline of a camera as one stroked path and a circle for the lens.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** A camera, for the photos of the growing bump. */
export default function CameraIcon(props: SvgProps) {
  // The props come last, so a caller's size wins. At 70 by 70 the viewBox keeps its proportions
  // and the drawing is about 57 high, centred.
  return (
    <Svg width={58.5} height={47.474} viewBox="0 0 58.5 47.474" fill="none" {...props}>
      <Path
        d="M6.5 9.5H16.5L20.4 3.6A4 4 0 0 1 23.7 1.8H34.8A4 4 0 0 1 38.1 3.6L42 9.5H52A4.7 4.7 0 0 1 56.7 14.2V41A4.7 4.7 0 0 1 52 45.7H6.5A4.7 4.7 0 0 1 1.8 41V14.2A4.7 4.7 0 0 1 6.5 9.5Z"
        stroke="#1a1a1a"
        strokeWidth={3.5}
        strokeLinejoin="round"
      />
      <Circle cx={29.25} cy={26.5} r={11.2} stroke="#1a1a1a" strokeWidth={3.5} />
    </Svg>
  );
}
