import type { DisabledReason } from '@graphql';
import { Tooltip } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { NavigationRouteContext } from '@react-navigation/native';
import { cloneElement, type ReactElement, useContext } from 'react';
import { Pressable } from 'react-native';
import { MARKET_CATEGORY } from '../navigation/storeLinks';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { TRANSLATION_GROUP, tooltipContent } from './tooltipContent';

interface Props {
  disabled: boolean;
  /** Why the server doesn't allow the change; nothing while it is only being saved. */
  reason?: DisabledReason | null;
  /** The namespace of the texts, for screens that have their own. */
  group?: string;
  /** Where in the control the disabled button is: the tooltip points there. */
  triggerAlignment?: 'start' | 'center' | 'end';
  /** Set for a stepper, where one button may work while the other is disabled. */
  hasWorkingControls?: boolean;
  fullWidth?: boolean;
  /** What the disabled control is called: TalkBack passes over a trigger without a name. */
  label?: string;
  children: ReactElement<{ accessibilityHint?: string }>;
}

/** From the control's edge to the middle of its button. */
const TRIGGER_OFFSET = { start: 18, center: 0, end: -18 };

/** The name of the add-on market's chosen subcategory: the limit on one kind of add-on names it. */
const useAddonKind = () => {
  // On other screens, the product may be of another kind than the one chosen in the store.
  const isInStorefront = useContext(NavigationRouteContext)?.name === StoreStackRoutes.Storefront;
  return useStorefrontStore(({ selectedCategory, selectedSubcategory }) =>
    isInStorefront && selectedCategory?.id === MARKET_CATEGORY ? selectedSubcategory?.name : undefined,
  );
};

/** Explains at a press why a control is disabled. */
export const DisabledTooltip = ({ disabled, children, ...explanation }: Props) =>
  disabled ? <Explanation {...explanation}>{children}</Explanation> : children;

const Explanation = ({
  reason,
  group = TRANSLATION_GROUP,
  triggerAlignment = 'end',
  hasWorkingControls,
  fullWidth,
  label,
  children,
}: Omit<Props, 'disabled'>) => {
  const { translateRaw } = useT9n(group);
  const content = tooltipContent(reason, { translateRaw, group, category: useAddonKind() });
  if (!content) return <Pressable role="button">{children}</Pressable>;

  return (
    <Tooltip
      testID="disabled-tooltip"
      variant="dark"
      content={content}
      // VoiceOver treats a stepper as one control, whose disabled button can't be pressed: the reason becomes its hint.
      trigger={hasWorkingControls ? cloneElement(children, { accessibilityHint: content }) : children}
      triggerAccessibilityLabel={label}
      hasWorkingControls={hasWorkingControls}
      fullWidth={fullWidth}
      triggerAlignment={triggerAlignment}
      triggerOffsetX={TRIGGER_OFFSET[triggerAlignment]}
    />
  );
};
