import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface AuthBrandHeaderProps {
  logo: ImageSource;
  /** In design units. */
  logoSize?: number;
  title: string;
  subtitle: string;
  align?: 'left' | 'center';
  titleColor?: string;
  subtitleColor?: string;
  style?: StyleProp<ViewStyle>;
  onLogoPress?: () => void;
}

/** The top of a sign-in form: logo, title and a line below it. */
export function AuthBrandHeader({
  logo,
  logoSize = 84,
  title,
  subtitle,
  align = 'left',
  titleColor = appPalette.inkWarm,
  subtitleColor = appPalette.hint,
  style,
  onLogoPress,
}: AuthBrandHeaderProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const picture = (
    <FigmaImage
      source={logo}
      resizeMode="contain"
      style={[styles.logo, { width: s(logoSize), height: s(logoSize) }]}
    />
  );

  return (
    <View style={[align === 'center' ? styles.centred : styles.left, style]}>
      {onLogoPress ? (
        <PressArea label="Vombrelle" onPress={onLogoPress}>
          {picture}
        </PressArea>
      ) : (
        picture
      )}
      <Text role="heading" style={[styles.title, { color: titleColor }]}>
        {title}
      </Text>
      {subtitle ? <Text style={[styles.subtitle, { color: subtitleColor }]}>{subtitle}</Text> : null}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    left: { alignItems: 'flex-start' },
    centred: { alignItems: 'center' },
    logo: { marginBottom: s(23), borderRadius: s(20) },
    // Both lines are higher than their letters, whose feet would be cut off.
    title: { fontSize: s(44), lineHeight: s(58), fontWeight: '700' },
    subtitle: { marginTop: s(8), fontSize: s(28), lineHeight: s(38), fontWeight: '500' },
  });
