import MaskedView from '@react-native-masked-view/masked-view';
import type { ViewProps } from 'react-native';
import { FadeMask } from './FadeMask';

/** A view that fades out at both ends. */
export const FadedView = ({ children, ...props }: ViewProps) => (
  <MaskedView {...props} maskElement={<FadeMask />}>
    {children as React.ReactElement}
  </MaskedView>
);
