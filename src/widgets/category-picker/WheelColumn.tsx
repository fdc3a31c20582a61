import { useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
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
import { PressArea } from '../../design/touch/PressArea';

const ROW = 90;

interface WheelColumnProps<Option> {
  label: string;
  options: readonly Option[];
  picked: Option | undefined;
  onPick: (option: Option) => void;
}

/**
 * A list that turns behind a band of one row. What lies in the band is picked, also while it turns, and the wheel
 * follows what is picked elsewhere.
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
  /** The row that the wheel has been sent to. What passes the band on the way isn't picked. */
  const targetId = useRef<number>(null);

  const inBand = () => options[clamp(Math.round(offset.current / s(ROW)), 0, options.length - 1)];

  const turnTo = (option: Option, animated: boolean) => {
    targetId.current = option === inBand() ? null : option.id;
    wheel.current?.scrollTo({ y: options.indexOf(option) * s(ROW), animated });
  };
  const showPicked = () => picked && turnTo(picked, false);
  const letGo = () => {
    targetId.current = null;
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of what is picked can come from elsewhere
  useLayoutEffect(() => {
    if (picked?.id !== (targetId.current ?? inBand()?.id)) showPicked();
  }, [picked?.id]);

  const pick = (option: Option) => {
    if (option !== picked) onPick(option);
  };

  const press = (option: Option) => {
    turnTo(option, true);
    pick(option);
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    const option = inBand();
    if (targetId.current !== null) {
      if (option?.id === targetId.current) letGo();
    } else if (option) pick(option);
  };

  return (
    <View style={styles.column}>
      <View style={styles.band} />
      <ScrollView
        ref={wheel}
        role="radiogroup"
        aria-label={label}
        snapToInterval={s(ROW)}
        decelerationRate="fast"
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        style={snapInBrowser}
        contentContainerStyle={styles.rows}
        onContentSizeChange={showPicked}
        onTouchStart={letGo}
        onScroll={follow}
      >
        {options.map((option) => (
          <PressArea
            key={option.id}
            role="radio"
            aria-checked={option === picked}
            style={[styles.row, rowSnapsInBrowser]}
            onPress={() => press(option)}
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
