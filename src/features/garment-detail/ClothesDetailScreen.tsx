import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { ScreenContainer } from '../../design/frame/ScreenContainer';
import { useBackKey } from '../../design/frame/useBackKey';
import { GradientView } from '../../design/gradient/GradientView';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { ActionMenu, type MenuActionKey } from './ActionMenu';
import { DetailBottomBar } from './DetailBottomBar';
import { DetailHeader } from './DetailHeader';
import { type DetailTabKey, DetailTabs } from './DetailTabs';
import { FieldCard } from './fields/FieldCard';
import { type DetailFieldItem, type FieldCommitPayload, type FieldKey, hasSheet } from './fields/fieldRules';
import { useKeepInView } from './fields/useKeepInView';
import { HeroCard } from './hero/HeroCard';
import type { StatusOption } from './hero/StatusPicker';
import type { CardPart } from './recommend/OutfitCard';
import { type RecommendMode, type RecommendModeKey, RecommendTab } from './recommend/RecommendTab';
import { type FieldDictionaries, FieldSheets } from './sheets/FieldSheets';

export type DetailActionKey = MenuActionKey | 'edit' | 'try-on' | 'free-match' | 'ai-dress';

interface ClothesDetailScreenProps {
  garmentId: number | null;
  title: string;
  mainImage: ImageSource | undefined;
  favorite: boolean;
  statusOptions: readonly StatusOption[];
  tagItems: readonly DetailFieldItem[];
  attributeItems: readonly DetailFieldItem[];
  /** What the rows' sheets offer, and the garment's category of either level. */
  dictionaries: FieldDictionaries;
  categoryId: number | undefined;
  recommendModes: readonly RecommendMode[];
  activeRecommendModeKey: RecommendModeKey;
  aiMatchingLoading: boolean;
  previousGarmentDisabled: boolean;
  nextGarmentDisabled: boolean;
  onBackPress: () => void;
  onActionPress: (key: DetailActionKey) => void;
  onStatusPress: (key: string) => void;
  onPreviousGarmentPress: () => void;
  onNextGarmentPress: () => void;
  onSheetOpen: () => void;
  onFieldCommit: (payload: FieldCommitPayload) => void;
  onRecommendModePress: (key: RecommendModeKey) => void;
  onRecommendCardPress: (key: string, part: CardPart) => void;
}

/** One thing is open at a time: a menu, or a row with its input or its sheet. */
type Opened = 'status menu' | 'action menu' | FieldKey;

/** Above the system's bar, in design units: the bottom bar and some air. */
const BOTTOM_CLEARANCE = 156;

/** The page of one garment. Each field is changed in its place and saved on its own. */
export function ClothesDetailScreen(props: ClothesDetailScreenProps) {
  const { garmentId, tagItems, attributeItems, onActionPress, onFieldCommit } = props;
  const { s, insets, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [tab, setTab] = useState<DetailTabKey>('detail');
  const [opened, setOpened] = useState<Opened>();
  const { scrollProps, keepInView } = useKeepInView(insets.bottom + s(BOTTOM_CLEARANCE));

  // An input commits its text as it closes.
  const dismissMenusAndEditing = () => setOpened(undefined);
  const close = (what: Opened) => setOpened((current) => (current === what ? undefined : current));
  const toggle = (what: Opened) => setOpened((current) => (current === what ? undefined : what));
  const dismissing =
    <Args extends unknown[]>(press: (...args: Args) => void) =>
    (...args: Args) => {
      dismissMenusAndEditing();
      press(...args);
    };

  const openRow = (key: FieldKey) => {
    setOpened(key);
    if (hasSheet(key)) props.onSheetOpen();
  };

  useBackKey(() => {
    dismissMenusAndEditing();
    return opened === 'status menu' || opened === 'action menu';
  });

  const openRowItem = [...tagItems, ...attributeItems].find(({ key }) => key === opened);
  const rows = {
    openKey: openRowItem?.key,
    onRowPress: openRow,
    onRowClose: close,
    onEditedRowChange: keepInView,
    onFieldCommit,
  };

  return (
    <GradientView colors={['#FAF8F6', appPalette.pageGrey]} style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <DetailHeader
          title={props.title}
          menuOpen={opened === 'action menu'}
          onBackPress={dismissing(props.onBackPress)}
          onMorePress={() => toggle('action menu')}
        />
        <ScreenContainer layoutWidth={layoutWidth}>
          <ScrollView
            {...scrollProps}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <HeroCard
              garmentId={garmentId}
              mainImage={props.mainImage}
              statusOptions={props.statusOptions}
              statusMenuOpen={opened === 'status menu'}
              previousDisabled={props.previousGarmentDisabled}
              nextDisabled={props.nextGarmentDisabled}
              onStatusPillPress={() => toggle('status menu')}
              onStatusPress={dismissing(props.onStatusPress)}
              onDismiss={dismissMenusAndEditing}
              onActionPress={dismissing(onActionPress)}
              onPreviousPress={dismissing(props.onPreviousGarmentPress)}
              onNextPress={dismissing(props.onNextGarmentPress)}
            />
            <DetailTabs activeKey={tab} onTabPress={dismissing(setTab)} />
            {tab === 'detail' ? (
              // The key keeps an edit with the garment that it was begun on.
              <>
                <FieldCard key={`tags of ${garmentId}`} {...rows} items={tagItems} style={styles.tags} />
                <FieldCard
                  key={`attributes of ${garmentId}`}
                  {...rows}
                  items={attributeItems}
                  style={styles.attributes}
                />
              </>
            ) : (
              <RecommendTab
                modes={props.recommendModes}
                activeKey={props.activeRecommendModeKey}
                onModePress={dismissing(props.onRecommendModePress)}
                onCardPress={props.onRecommendCardPress}
              />
            )}
          </ScrollView>
          <DetailBottomBar
            aiMatchingLoading={props.aiMatchingLoading}
            onActionPress={dismissing(onActionPress)}
          />
        </ScreenContainer>
        {opened === 'action menu' && (
          <ActionMenu
            favorite={props.favorite}
            onActionPress={dismissing(onActionPress)}
            onDismiss={dismissMenusAndEditing}
          />
        )}
      </KeyboardAvoidingView>
      <FieldSheets
        item={openRowItem}
        dictionaries={props.dictionaries}
        categoryId={props.categoryId}
        onConfirm={dismissing(onFieldCommit)}
        onClose={dismissMenusAndEditing}
      />
    </GradientView>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: { paddingHorizontal: s(32), paddingBottom: insets.bottom + s(BOTTOM_CLEARANCE) },
    tags: { marginTop: s(24) },
    attributes: { marginTop: s(18) },
  });
