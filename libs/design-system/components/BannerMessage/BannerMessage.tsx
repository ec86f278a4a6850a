/*
 * Picks the banner by `type`, where a missing one means static. The tag is taken off before the
 * other props are passed on, as neither banner declares it.
 */
import { NavigationalBanner, type NavigationalBannerProps } from './NavigationalBanner';
import { StaticBanner, type StaticBannerProps } from './StaticBanner';

type Props = ({ type?: 'static' } & StaticBannerProps) | ({ type: 'navigational' } & NavigationalBannerProps);

export const BannerMessage = (props: Props) => {
  if (props.type === 'navigational') {
    const { type, ...banner } = props;
    return <NavigationalBanner {...banner} />;
  }
  const { type, ...banner } = props;
  return <StaticBanner {...banner} />;
};
