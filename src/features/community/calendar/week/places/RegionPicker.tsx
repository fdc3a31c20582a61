import { memo, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { communityAssets } from '../../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../../design/image/FigmaImage';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { PressArea } from '../../../../../design/touch/PressArea';
import type { CalendarOutfitLocation } from '../../../../../services/api/calendar';
import { SlideUpSheet } from '../../../../../widgets/dialogs/SlideUpSheet';
import { SheetCloseButton } from '../SheetCloseButton';
import { SHEET_BACKDROP } from '../sheetBackdrop';
import { AreaColumn } from './AreaColumn';
import { LocationNotice, type PlaceNotice } from './LocationNotice';
import { createRegionPicks } from './regionPicks';

interface RegionPickerProps {
  visible: boolean;
  /** Drawn here while the picker covers the screen. */
  notice: PlaceNotice | '';
  onNotice: (notice: PlaceNotice) => void;
  onSaved: (location: CalendarOutfitLocation) => void;
  onClose: () => void;
}

const TITLE = '请选择所在地区';

/** Picks province, city and district, and saves them as a location. Its picks stay while it is closed. */
export const RegionPicker = memo(function RegionPicker({
  visible,
  notice,
  onNotice,
  onSaved,
  onClose,
}: RegionPickerProps) {
  const { height } = useScreenScale();
  const styles = useStyles(createStyles);
  const [picks] = useState(createRegionPicks);
  const { provinces, province, cities, city, districts, district, saving } = useStore(picks.store);

  useEffect(() => {
    if (visible) picks.loadProvinces();
  }, [visible, picks]);

  async function handleConfirmPress() {
    const outcome = await picks.confirmRegion();
    if (outcome?.saved) onSaved(outcome.saved);
    else if (outcome?.notice) onNotice(outcome.notice);
    else if (outcome) onClose();
  }

  return (
    <SlideUpSheet
      label={TITLE}
      visible={visible}
      distance={height * 0.7}
      backdropColor={SHEET_BACKDROP}
      style={styles.sheet}
      onBackdropPress={onClose}
    >
      <View style={styles.titleRow}>
        <FigmaImage source={communityAssets.communityLogLocationIcon} style={styles.titleIcon} />
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        <SheetCloseButton onPress={onClose} />
      </View>
      <View style={styles.tabs}>
        <Text style={styles.tab}>请选择</Text>
        <View style={styles.indicator} />
      </View>
      <View style={styles.columns}>
        <AreaColumn level="province" areas={provinces} selected={province} onAreaPress={picks.pickProvince} />
        {province && <AreaColumn level="city" areas={cities} selected={city} onAreaPress={picks.pickCity} />}
        {city && (
          <AreaColumn
            level="district"
            areas={districts}
            selected={district}
            onAreaPress={picks.pickDistrict}
          />
        )}
      </View>
      <PressArea
        disabled={saving}
        style={[styles.confirm, saving && styles.dimmed]}
        onPress={handleConfirmPress}
      >
        <Text style={styles.confirmLabel}>{saving ? '保存中...' : '确认'}</Text>
      </PressArea>
      <LocationNotice notice={notice} />
    </SlideUpSheet>
  );
});

const createStyles = ({ s, height, insets }: ScreenScale) =>
  StyleSheet.create({
    sheet: {
      maxHeight: height * 0.665,
      paddingTop: s(28),
      paddingBottom: insets.bottom + s(28),
      paddingHorizontal: s(24),
    },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: s(12), paddingLeft: s(10) },
    titleIcon: { width: s(34), height: s(34) },
    title: { flex: 1, fontSize: s(32), lineHeight: s(44), fontWeight: '600', color: appPalette.ink },
    tabs: {
      marginTop: s(20),
      paddingLeft: s(14),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: appPalette.hairline,
    },
    tab: { fontSize: s(28), lineHeight: s(56), fontWeight: '500', color: appPalette.violet },
    indicator: {
      width: s(44),
      height: s(6),
      marginLeft: s(20),
      borderRadius: s(3),
      backgroundColor: appPalette.violet,
    },
    columns: { flexShrink: 1, flexDirection: 'row', height: s(560) },
    confirm: {
      alignItems: 'center',
      justifyContent: 'center',
      height: s(78),
      marginTop: s(20),
      borderRadius: s(39),
      backgroundColor: appPalette.ink,
    },
    dimmed: { opacity: 0.5 },
    confirmLabel: { fontSize: s(30), lineHeight: s(42), fontWeight: '500', color: appPalette.white },
  });
