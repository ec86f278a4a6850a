import { Platform, View, type ViewProps } from 'react-native';

// iOS reads the children of a native view together before it moves on. A view that only lays out is taken out of the
// native tree, and its group with it, unless it is exempt.
const GroupAccessibilityChildrenViewIOS = (props: ViewProps) => <View {...props} collapsable={false} />;

/** Screen readers take the children as one group; each of them stays reachable. */
export const GroupAccessibilityChildrenView = Platform.OS === 'ios' ? GroupAccessibilityChildrenViewIOS : View;
