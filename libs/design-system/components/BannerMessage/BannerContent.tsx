/*
 * Draws the part that both banners share: an optional leading drawing and the message beside it.
 * The banner passes down its look, its resolved styles and its test ID, so no defaults are chosen
 * here. `accessible` goes to the text alone, and both banners pass the opposite of their own
 * value, so the message is an element by itself just when the banner around it is not one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type IconName, icons } from '../../drawings/icons';
import type { BrandIconName } from '../../drawings/pictures';
import type { VantileStyles } from '../../theme/stylesConfig';
import { BrandIcon } from '../BrandIcon/BrandIcon';
import { Icon } from '../Icon/Icon';
import type { LinkProps } from '../Link/Link';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/typography';
import { type BannerLook, getForeground, type stylesConfig } from './Banner.styles';

/** What both kinds of banner take. */
export interface BannerProps {
  children: ReactNode;
  variant?: BannerLook['variant'];
  textStyle?: TextType;
  leadingIcon?: IconName | BrandIconName;
  linkText?: string;
  onPressLink?: LinkProps['onPress'];
  /** Whether screen readers take the banner as one element. By default, unless there is a further thing to press. */
  accessible?: boolean;
  testID?: string;
}

interface Props extends Pick<BannerProps, 'children' | 'leadingIcon'> {
  look: BannerLook;
  textStyle: TextType;
  styles: VantileStyles<keyof ReturnType<typeof stylesConfig>>;
  accessible: boolean;
  testID: string;
}

/**
 * Icons and logos come through one prop, so being a key of `icons` decides which component draws
 * the name. A name found there is drawn in the banner's foreground colour; a logo is given no
 * colour.
 */
const isIcon = (name: IconName | BrandIconName): name is IconName => name in icons;

export const BannerContent = ({ children, leadingIcon, look, textStyle, styles, accessible, testID }: Props) => {
  const iconID = `${testID}-leading-icon`;

  return (
    <View style={styles.contentContainer}>
      {leadingIcon && (
        <View style={styles.leadingIconContainer}>
          {isIcon(leadingIcon) ? (
            <Icon icon={leadingIcon} color={getForeground(look)} testID={iconID} />
          ) : (
            <BrandIcon brandIcon={leadingIcon} testID={iconID} />
          )}
        </View>
      )}
      <Text type={textStyle} style={styles.text} accessible={accessible}>
        {children}
      </Text>
    </View>
  );
};
