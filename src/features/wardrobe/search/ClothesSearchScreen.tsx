import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { iotAssets } from '../../../assets/figma/iot/iotAssets';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { FieldInput } from '../../../design/form/FieldInput';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { KeywordChips } from './KeywordChips';

export interface ClothesSearchScreenProps {
  searchValue: string;
  /** No text may stand twice in a list. */
  historyItems: readonly string[];
  suggestionItems: readonly string[];
  onChangeText: (text: string) => void;
  onSubmitEditing: (text: string) => void;
  onHistoryItemPress: (text: string) => void;
  onSuggestionItemPress: (text: string) => void;
  onClearHistoryPress: () => void;
  onCancelPress: () => void;
  onBackPress: () => void;
}

/** Asks what to look for among the garments. */
export function ClothesSearchScreen({
  searchValue,
  historyItems,
  suggestionItems,
  onChangeText,
  onSubmitEditing,
  onHistoryItemPress,
  onSuggestionItemPress,
  onClearHistoryPress,
  onCancelPress,
  onBackPress,
}: ClothesSearchScreenProps) {
  const { s, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <ScreenContainer layoutWidth={layoutWidth} style={styles.screen}>
      <View style={styles.bar}>
        <PressArea label="返回" margin={s(20)} style={styles.iconArea} onPress={onBackPress}>
          <FigmaImage source={sharedAssets.navBack} style={styles.backIcon} />
        </PressArea>
        <View style={styles.field}>
          <FigmaImage source={iotAssets.iconSearch} style={styles.searchIcon} />
          <FieldInput
            autoFocus
            value={searchValue}
            placeholder="搜索衣物"
            placeholderTextColor={appPalette.hintLight}
            returnKeyType="search"
            style={styles.input}
            onChangeText={onChangeText}
            // The last word may come with the key, before it is drawn.
            onSubmitEditing={({ nativeEvent }) => onSubmitEditing(nativeEvent.text)}
          />
        </View>
        <PressArea margin={12} onPress={onCancelPress}>
          <Text style={styles.cancel}>取消</Text>
        </PressArea>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.historyHeader}>
          <Text role="heading" style={styles.heading}>
            搜索历史
          </Text>
          {historyItems.length > 0 && (
            <PressArea
              label="清空搜索历史"
              margin={s(20)}
              style={styles.iconArea}
              onPress={onClearHistoryPress}
            >
              <FigmaImage source={iotAssets.iconDelete} style={styles.deleteIcon} />
            </PressArea>
          )}
        </View>
        <KeywordChips keywords={historyItems} onKeywordPress={onHistoryItemPress} />
        <Text role="heading" style={[styles.heading, styles.suggestionHeading]}>
          猜你可能想找
        </Text>
        <KeywordChips keywords={suggestionItems} onKeywordPress={onSuggestionItemPress} />
      </ScrollView>
    </ScreenContainer>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { backgroundColor: '#FDFDFD' },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(12),
      marginTop: insets.top + s(12),
      paddingHorizontal: s(24),
    },
    iconArea: { width: s(48), height: s(48), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    field: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: s(72),
      gap: s(12),
      paddingHorizontal: s(20),
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(20),
      backgroundColor: appPalette.white,
    },
    searchIcon: { width: s(30), height: s(30) },
    input: { fontWeight: '400', color: appPalette.ink },
    cancel: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.ink },
    content: { paddingTop: s(32), paddingBottom: insets.bottom + s(48), paddingHorizontal: s(24) },
    historyHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: s(48),
      marginBottom: s(12),
    },
    heading: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.ink },
    deleteIcon: { width: s(32), height: s(32) },
    suggestionHeading: { marginTop: s(40), marginBottom: s(12) },
  });
