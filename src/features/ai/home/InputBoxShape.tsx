/*
 * Draws a rounded, nearly opaque white box with a gradient edge as an SVG that fills its parent
 * and takes no presses. It has no props and measures nothing: the view box is stretched to
 * whatever size the parent has.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { appPalette } from '../../../design/palette';

/** The ask box's frame, stretched over its parent. */
export const InputBoxShape = memo(function InputBoxShape() {
  // `none` lets width and height stretch separately, so a box twice as high in proportion gets top
  // and bottom edges twice as thick. The stroke lies half outside the rectangle: from x = 2 it
  // reaches 1, and from 668 it reaches 669, still inside the 670.
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Svg width="100%" height="100%" viewBox="0 0 670 135" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id="askBoxEdge" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#FFC08A" />
            <Stop offset="0.48" stopColor="#F2B3DC" />
            <Stop offset="1" stopColor="#9D7BFF" />
          </LinearGradient>
        </Defs>
        <Rect
          x={2}
          y={2}
          width={666}
          height={131}
          rx={18}
          fill={appPalette.white}
          fillOpacity={0.94}
          stroke="url(#askBoxEdge)"
          strokeWidth={2}
        />
      </Svg>
    </View>
  );
});
