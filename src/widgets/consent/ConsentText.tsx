import type { KeyboardEvent } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useGuardedPress } from '../../design/touch/useTapGuard';

/** One piece of a consent line. A highlighted piece names a document, and its press opens it. */
export interface AgreementSegment {
  text: string;
  highlight?: boolean;
  onPress?: () => void;
}

interface ConsentTextProps {
  segments: readonly AgreementSegment[];
  highlightColor: string;
  style?: StyleProp<TextStyle>;
}

/** A consent line as one paragraph. Pieces without an action leave their press to whatever lies around the line. */
export function ConsentText({ segments, highlightColor, style }: ConsentTextProps) {
  return (
    <Text style={style}>
      {segments.map((segment, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence never change places.
        <Segment key={`${segment.text}-${index}`} {...segment} highlightColor={highlightColor} />
      ))}
    </Text>
  );
}

function Segment({
  text,
  highlight,
  highlightColor,
  onPress,
}: AgreementSegment & { highlightColor: string }) {
  return (
    <Text
      role={onPress && 'link'}
      aria-label={onPress && text}
      style={highlight && { color: highlightColor }}
      onPress={useGuardedPress(onPress)}
      {...(onPress && pressByEnter(onPress))}
    >
      {highlight ? unbroken(text) : text}
    </Text>
  );
}

/** Chinese may break after any character. Word joiners keep a document's title on one line. */
const unbroken = (title: string) => [...title].join('\u2060');

/** A browser presses only a link with an address by itself. */
const pressByEnter = (press: () => void) => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter') return;
    // The key is used up: neither for the row around, nor for the first button of the page that opens.
    event.preventDefault();
    event.stopPropagation();
    press();
  },
});
