/*
 * Asks for consent to the use of personal data, with links to the two documents and a button for
 * each answer. The same Card can be mounted twice: unseen while the question is expected, and
 * inside PromptWindow for the real display. Both copies get the same handlers, and visible and
 * expected are independent of each other. The caller acts on the answer and hides the prompt.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '../../../design/gradient/GradientView';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import { PressArea } from '../../../design/touch/PressArea';
import { ConsentText } from '../../../widgets/consent/ConsentText';
import { PromptWindow } from './PromptWindow';

/**
 * The order here is the order on the card, where the numbers come from the index: the first entry
 * shows as 1. Labels are the React keys and must differ.
 */
const dataUses = [
  { label: '你的形象照片', use: '用于AI生成专属试穿效果' },
  { label: '手机号', use: '用于登录和账号安全' },
  { label: '位置信息', use: '用于天气穿搭推荐' },
];

interface CardProps {
  onAgreePress: () => void;
  onDisagreePress: () => void;
  /**
   * The two document links report a press and change nothing in the prompt itself.
   */
  onPrivacyPolicyPress: () => void;
  onUserAgreementPress: () => void;
}

interface WarmTipModalProps extends CardProps {
  visible: boolean;
  /** It may be asked for soon. Setting so much text takes long the first time, so that is done ahead, unseen. */
  expected: boolean;
}

/** The privacy consent that a new install asks for. */
export function WarmTipModal({ visible, expected, ...card }: WarmTipModalProps) {
  // The unseen copy must not get in the way: it takes no touches, is hidden from screen readers
  // and lies outside the layout flow. Closing the window by the back key or Escape counts as
  // disagreeing.
  return (
    <>
      {expected && (
        <View aria-hidden pointerEvents="none" style={styles.unseen}>
          <Card {...card} />
        </View>
      )}
      <PromptWindow label="温馨提示" visible={visible} onRequestClose={card.onDisagreePress}>
        <Card {...card} />
      </PromptWindow>
    </>
  );
}

function Card({ onAgreePress, onDisagreePress, onPrivacyPolicyPress, onUserAgreementPress }: CardProps) {
  // The title, texts and list scroll, while the two buttons stand outside the scroll view and stay
  // in reach however long the text is. The fade between them takes no touches, so a drag that
  // starts on it still reaches the text.
  return (
    <View style={styles.card}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          温馨提示
        </Text>
        <Text style={styles.text}>
          欢迎你，新朋友{'\n'}为了给你提供精准的AI穿搭推荐和真人试穿效果，我们需要获取以下信息：
        </Text>
        {dataUses.map(({ label, use }, index) => (
          <View key={label} style={styles.item}>
            <Text style={styles.number}>{index + 1}.</Text>
            <View style={styles.itemTexts}>
              <Text style={styles.itemLabel}>{label}</Text>
              <Text style={styles.itemUse}>{use}</Text>
            </View>
          </View>
        ))}
        <ConsentText
          style={styles.text}
          highlightColor={appPalette.accentSoft}
          segments={[
            { text: '我们承诺：你的照片仅用于AI穿搭生成，不会用于其他用途。详细信息请查看' },
            { text: '《隐私政策》', highlight: true, onPress: onPrivacyPolicyPress },
            { text: ' 和 ' },
            { text: '《用户协议》', highlight: true, onPress: onUserAgreementPress },
            { text: '。' },
          ]}
        />
        <Text style={styles.text}>我们会采用安全技术保护您的个人信息，未经同意不会向第三方共享。</Text>
      </ScrollView>
      <GradientView
        pointerEvents="none"
        colors={['rgba(255,255,255,0)', appPalette.white]}
        style={styles.fade}
      />
      <PressArea style={styles.agree} onPress={onAgreePress}>
        <Text style={styles.agreeLabel}>我已阅读并同意</Text>
      </PressArea>
      <PressArea style={styles.disagree} onPress={onDisagreePress}>
        <Text style={styles.disagreeLabel}>不同意</Text>
      </PressArea>
    </View>
  );
}

/**
 * The card grows with its text up to 80% of the height around it, and then the text scrolls. The
 * fade is 24 high with a margin of -24, so it takes no room and covers the last 24 of the scroll
 * view. The content's bottom padding is 24 as well, which leaves the last line clear of the fade
 * once scrolled to the end. Change these three numbers together.
 */
const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, opacity: 0, visibility: 'hidden' } as object,
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '80%',
    borderRadius: 24,
    paddingHorizontal: 24,
    paddingBottom: 12,
    backgroundColor: appPalette.white,
  },
  content: { paddingTop: 26, paddingBottom: 24 },
  // Lets a long text run out softly above the buttons.
  fade: { height: 24, marginTop: -24 },
  title: { fontSize: 19, lineHeight: 26, fontWeight: '700', textAlign: 'center', color: appPalette.inkWarm },
  text: { marginTop: 14, fontSize: 14, lineHeight: 22, color: appPalette.mutedWarm },
  item: { flexDirection: 'row', marginTop: 12 },
  number: { width: 20, fontSize: 14, lineHeight: 22, fontWeight: '700', color: appPalette.accentSoft },
  itemTexts: { flex: 1 },
  itemLabel: { fontSize: 14, lineHeight: 22, fontWeight: '700', color: appPalette.inkWarm },
  itemUse: { fontSize: 13, lineHeight: 20, color: appPalette.mutedWarm },
  agree: {
    ...linearGradient('right', [appPalette.amberLight, appPalette.amber]),
    minHeight: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  agreeLabel: { fontSize: 16, lineHeight: 22, fontWeight: '700', color: appPalette.white },
  disagree: { minHeight: 44, marginTop: 4, alignItems: 'center', justifyContent: 'center' },
  disagreeLabel: { fontSize: 14, lineHeight: 20, color: appPalette.mutedWarm },
});
