import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Gives the list inside it a role, and takes its place in the layout. On Android a list with a role of its own counts
 * as a plain view: TalkBack doesn't scroll it, and ends at the last row in sight.
 */
export function ScrollGroup({
  style,
  ...group
}: Pick<ViewProps, 'role' | 'aria-label' | 'style' | 'children'>) {
  return <View style={[styles.asList, style]} {...group} />;
}

const styles = StyleSheet.create({ asList: { flexGrow: 1, flexShrink: 1 } });
