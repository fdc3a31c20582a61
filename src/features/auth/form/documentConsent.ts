import type { AgreementSegment } from './ConsentText';

/** The consent line of a screen that was given none: it names the documents without opening them. */
export const documentConsent = (opening: string): AgreementSegment[] => [
  { text: opening },
  { text: '《用户协议》', highlight: true },
  { text: '、' },
  { text: '《AI工具使用服务条例》', highlight: true },
  { text: '及' },
  { text: '《隐私政策》', highlight: true },
];
