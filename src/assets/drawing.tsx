import type { ReactNode } from 'react';
import { Path, Svg } from 'react-native-svg';
import type { Drawing } from './imageSource';

/** A built-in drawing. What it draws in the current colour takes `ownColor` until a screen tints it. */
export function drawing(grid: string, shapes: ReactNode, ownColor?: string): Drawing {
  return ({ color = ownColor, ...props }) => (
    <Svg viewBox={`0 0 ${grid}`} color={color} {...props}>
      {shapes}
    </Svg>
  );
}

/** A line icon: one path with round ends. */
export function lineDrawing(d: string, { color = '#0f0e11', width = 1.6, grid = '24 24' } = {}): Drawing {
  const stroke = { fill: 'none', stroke: 'currentColor', strokeWidth: width } as const;
  return drawing(grid, <Path d={d} strokeLinecap="round" strokeLinejoin="round" {...stroke} />, color);
}
