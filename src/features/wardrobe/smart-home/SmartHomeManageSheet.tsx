import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { smartHomeAssets } from '../../../assets/figma/smart-home/smartHomeAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { SlideUpSheet } from '../../../widgets/dialogs/SlideUpSheet';
import { activeHome, type HomesEvent, type HomesState } from './homes';

interface SmartHomeManageSheetProps {
  state: HomesState;
  onChange: (event: HomesEvent) => void;
  onCtaPress: (() => void) | undefined;
}

/** Lists the homes, to select one, to add another or to edit the active one. */
export function SmartHomeManageSheet({ state, onChange, onCtaPress }: SmartHomeManageSheetProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const active = activeHome(state);
  return (
    <SlideUpSheet
      label="管理智联家居"
      visible={state.sheetOpen}
      distance={s(700)}
      style={styles.sheet}
      onBackdropPress={() => onChange({ type: 'close sheet' })}
    >
      <FigmaImage
        source={smartHomeAssets.manageSheetBackground}
        svgPreserveAspectRatio="none"
        style={pictureFill}
      />
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          管理智联家居
        </Text>
        <PressArea label="添加家居" style={styles.add} onPress={() => onChange({ type: 'add' })}>
          <FigmaImage source={smartHomeAssets.manageAddIcon} style={styles.fill} />
        </PressArea>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
        {state.homes.map((home) => {
          const isActive = home === active;
          return (
            <PressArea
              key={home.key}
              role="group"
              style={[styles.row, isActive && styles.activeRow]}
              onPress={() => onChange({ type: 'select', key: home.key })}
            >
              <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
                {home.label}
              </Text>
              {isActive && (
                <PressArea label="编辑家居" style={styles.edit} onPress={() => onChange({ type: 'edit' })}>
                  <FigmaImage source={smartHomeAssets.manageEditIcon} style={styles.fill} />
                </PressArea>
              )}
            </PressArea>
          );
        })}
      </ScrollView>
      <PressArea style={styles.cta} onPress={onCtaPress}>
        <Text style={styles.ctaLabel}>更多智能家居</Text>
      </PressArea>
    </SlideUpSheet>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      height: s(596) + insets.bottom,
      paddingTop: s(36),
      paddingBottom: insets.bottom + s(30),
      overflow: 'hidden',
      borderTopLeftRadius: s(40),
      borderTopRightRadius: s(40),
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginBottom: s(38),
      paddingHorizontal: s(40),
    },
    title: { fontSize: s(34), lineHeight: s(48), fontWeight: '700', color: appPalette.inkWarm },
    add: { width: s(52), height: s(52) },
    fill: { width: '100%', height: '100%' },
    list: { flex: 1 },
    row: { flexDirection: 'row', alignItems: 'center', height: s(102), paddingHorizontal: s(40) },
    activeRow: { backgroundColor: 'rgba(234,160,77,0.1)' },
    label: { flex: 1, fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.mutedWarm },
    activeLabel: { fontWeight: '700', color: appPalette.amber },
    edit: { width: s(42), height: s(42), marginLeft: s(20) },
    cta: {
      alignItems: 'center',
      alignSelf: 'center',
      justifyContent: 'center',
      width: s(274),
      height: s(62),
      marginTop: s(30),
      borderWidth: 1,
      borderColor: appPalette.hintWarm,
      borderRadius: s(31),
    },
    ctaLabel: { fontSize: s(24), lineHeight: s(34), color: appPalette.mutedWarm },
  });
