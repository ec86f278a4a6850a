import { Platform, View, type ViewProps } from 'react-native';

// VoiceOver reads all children of a native view before it moves on. Without `collapsable`, React Native leaves out native
// views that only lay out their children.
const GroupAccessibilityChildrenViewIOS = (props: ViewProps) => <View {...props} collapsable={false} />;

/** Screen readers take the children as one group; each of them stays reachable. */
export const GroupAccessibilityChildrenView = Platform.OS === 'ios' ? GroupAccessibilityChildrenViewIOS : View;
