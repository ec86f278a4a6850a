import { createContext } from 'react';
import type { ViewStyle } from 'react-native';

/** The moving band as a background. Empty outside a loader: there the shapes stand still. */
export const ShimmerContext = createContext<ViewStyle | undefined>(undefined);
