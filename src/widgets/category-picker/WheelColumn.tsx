import { useLayoutEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { clamp } from '../../design/geometry/clamp';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { useScrollEnd } from '../../design/scroll/useScrollEnd';
import { PressArea } from '../../design/touch/PressArea';

const ROW = 90;

interface WheelColumnProps<Option> {
  label: string;
  options: readonly Option[];
  picked: Option | undefined;
  onPick: (option: Option) => void;
}

/**
 * A list that turns behind a band of one row. A finger or a mouse wheel picks what lies in the band, also while it
 * turns. The focus and screen readers scroll the wheel too, but pick nothing by that: it then returns to what is
 * picked. It also follows what is picked elsewhere.
 */
export function WheelColumn<Option extends { id: number; name: string }>({
  label,
  options,
  picked,
  onPick,
}: WheelColumnProps<Option>) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const wheel = useRef<ScrollView>(null);
  const offset = useRef(0);
  /**
   * What moves the wheel: a hand, or the way to the row with this id, on which nothing is picked. Otherwise it's the
   * focus or a screen reader.
   */
  const mover = useRef<'hand' | number>(undefined);
  const focusedRow = useRef<number>(undefined);
  /** While someone only looks around, the band would mark what isn't picked. */
  const [hasBand, setHasBand] = useState(true);

  const inBand = () => options[clamp(Math.round(offset.current / s(ROW)), 0, options.length - 1)];

  const turnTo = (option: Option, animated: boolean) => {
    mover.current = option === inBand() ? undefined : option.id;
    setHasBand(true);
    wheel.current?.scrollTo({ y: options.indexOf(option) * s(ROW), animated });
  };
  const showPicked = () => picked && turnTo(picked, false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of what is picked can come from elsewhere
  useLayoutEffect(() => {
    const shownId = typeof mover.current === 'number' ? mover.current : inBand()?.id;
    if (picked?.id !== shownId) showPicked();
  }, [picked?.id]);

  const pick = (option: Option) => {
    if (option !== picked) onPick(option);
  };

  const press = (option: Option) => {
    turnTo(option, true);
    pick(option);
  };

  const end = useScrollEnd(() => {
    mover.current = undefined;
    if (!picked || inBand() === picked) return;
    const pickedRow = options.indexOf(picked);
    const losesFocus = Math.abs((focusedRow.current ?? pickedRow) - pickedRow) > 1;
    if (!losesFocus) void returnUnlessRead(showPicked);
  });

  const follow = () => {
    end.wait();
    const option = inBand();
    if (mover.current === 'hand' && option) pick(option);
    if (mover.current === option?.id) mover.current = undefined;
    setHasBand(mover.current !== undefined || option === picked);
  };

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    follow();
  };

  const turn = () => {
    mover.current = 'hand';
    end.wait();
  };
  const hands = {
    onTouchMove: turn,
    onWheel: turn,
    /** All that a phone tells of a mouse wheel, once that has scrolled. It also tells of the way to a row. */
    onMomentumScrollBegin() {
      mover.current ??= 'hand';
      follow();
    },
  };

  const moveFocus = (row: number | undefined) => {
    focusedRow.current = row;
    end.wait();
  };

  return (
    <View role="radiogroup" aria-label={label} style={styles.column}>
      {hasBand && <View style={styles.band} />}
      <ScrollView
        ref={wheel}
        snapToInterval={s(ROW)}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        style={snapInBrowser}
        contentContainerStyle={styles.rows}
        onContentSizeChange={showPicked}
        onScroll={handleScroll}
        {...end.handlers}
        {...hands}
      >
        {options.map((option, row) => (
          <PressArea
            key={option.id}
            role="radio"
            aria-checked={option === picked}
            style={[styles.row, rowSnapsInBrowser]}
            onPress={() => press(option)}
            onFocus={() => moveFocus(row)}
            onBlur={() => moveFocus(undefined)}
          >
            <Text numberOfLines={1} style={[styles.name, option === picked && styles.pickedName]}>
              {option.name}
            </Text>
          </PressArea>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Lets the wheel return, unless a service such as TalkBack may be reading in it. That would lose its row, and nothing
 * tells when it has gone on. Screen readers for browsers also reach what is out of sight.
 */
async function returnUnlessRead(showPicked: () => void) {
  if (Platform.OS === 'web' || !(await AccessibilityInfo.isAccessibilityServiceEnabled())) showPicked();
}

/** Browsers know no `snapToInterval`. */
const snapInBrowser = { scrollSnapType: 'y mandatory' } as ViewStyle;
const rowSnapsInBrowser = { scrollSnapAlign: 'center' } as ViewStyle;

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    column: { flex: 1, height: s(ROW) * 3 },
    band: {
      position: 'absolute',
      top: s(ROW),
      left: s(6),
      right: s(6),
      height: s(ROW),
      borderRadius: s(18),
      backgroundColor: '#F5F2EE',
    },
    // One free row at either end lets every entry reach the band.
    rows: { paddingVertical: s(ROW) },
    row: { height: s(ROW), alignItems: 'center', justifyContent: 'center', paddingHorizontal: s(12) },
    name: { fontSize: s(36), lineHeight: s(50), color: appPalette.mutedCool },
    pickedName: { fontWeight: '500', color: appPalette.ink },
  });
