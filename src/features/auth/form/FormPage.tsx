import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { GradientView } from '../../../design/gradient/GradientView';
import type { GradientEnd } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface FormPageProps {
  /** Where the page's light gradient runs to. */
  gradientTo: GradientEnd;
  header?: ReactNode;
  heading: ReactNode;
  /** Rests at the bottom of the screen, or below a form that is longer. */
  actions: ReactNode;
  /** The fields. */
  children: ReactNode;
}

/** A form over the whole screen that scrolls when the keyboard leaves too little room. */
export function FormPage({ gradientTo, header, heading, actions, children }: FormPageProps) {
  const styles = useStyles(createStyles);
  return (
    <GradientView colors={['#FFF3E4', '#FFFCF9 45%', appPalette.white]} to={gradientTo} style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          {header}
          <View style={styles.column}>
            <View>
              {heading}
              <View style={styles.fields}>{children}</View>
            </View>
            <View style={styles.actions}>{actions}</View>
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
    </GradientView>
  );
}

const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: { flexGrow: 1, paddingTop: insets.top, paddingBottom: insets.bottom + s(64) },
    column: { flexGrow: 1, justifyContent: 'space-between', alignItems: 'center', marginTop: s(80) },
    fields: { marginTop: s(40), gap: s(30) },
    actions: { alignItems: 'center', marginTop: s(60) },
  });
