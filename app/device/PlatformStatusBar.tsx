import { useVantileTheme } from '@libs/design-system';
import { StatusBar, type StatusBarProps } from 'react-native';
import { PlatformIs } from './PlatformIs';

type Props = Pick<StatusBarProps, 'barStyle' | 'backgroundColor'>;

/** Android's status bar in the brand's colour. On iOS the header lies behind the status bar and colours it. */
export const PlatformStatusBar = ({ barStyle = 'light-content', backgroundColor }: Props) => {
  const { alias } = useVantileTheme();
  if (!PlatformIs.android()) return null;
  return <StatusBar barStyle={barStyle} backgroundColor={backgroundColor ?? alias.color.brand.background.default} />;
};
