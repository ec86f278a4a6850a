/*
 * Draws one section: a headline to press and, while `expanded` is true, a panel below it. It keeps
 * no open state of its own. A press only reports the wanted state, and the section changes once
 * its owner or group passes a new `expanded`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ChevronVariant } from './Chevron.styles';
import { ACCORDION } from './children';
import { Group } from './Group';
import { Headline } from './Headline';
import { Panel } from './Panel';

const stylesConfig = createStylesConfig({ container: { width: '100%', overflow: 'hidden' } });

export interface AccordionProps {
  headline: string;
  /** The panel's content. */
  children?: ReactNode;
  /** The owner, or the group around it, decides. */
  expanded?: boolean;
  chevronPlacement?: 'left' | 'right';
  chevronVariant?: ChevronVariant;
  leadingIcon?: IconName;
  /** Receives the state that a press asks for. */
  onStateChange?: (expanded: boolean) => void;
  /**
   * Inside a group this is overwritten by the group's own handler, so `onStateChange` is the
   * callback that still reaches the owner there.
   */
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * The container's style comes after this one, so a width or overflow given here is overridden.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Prefix for the parts: `step` yields `step-headline` and `step-panel`.
   */
  testID?: string;
  /** Set by the panel around it: 2 for a section inside a section. */
  depth?: number;
}

/**
 * Closing unmounts the panel, so any state held inside the children is lost and starts anew at the
 * next opening.
 */
export const Accordion = ({
  headline,
  children,
  expanded = false,
  chevronPlacement = 'left',
  chevronVariant = 'default',
  leadingIcon,
  onStateChange,
  onPress,
  accessibilityLabel = headline,
  accessibilityHint,
  style,
  testID = 'accordion',
  depth = 1,
}: AccordionProps) => {
  const styles = useVantileStyles(stylesConfig);

  // The owner hears of the wanted state before `onPress` runs, which in a group is what toggles
  // the section.
  const press = () => {
    onStateChange?.(!expanded);
    onPress?.();
  };

  return (
    <View testID={testID} style={[style, styles.container]}>
      <Headline
        headline={headline}
        chevronPlacement={chevronPlacement}
        chevronVariant={chevronVariant}
        leadingIcon={leadingIcon}
        expanded={expanded}
        onPress={press}
        depth={depth}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        testID={`${testID}-headline`}
      />
      {expanded && (
        <Panel testID={`${testID}-panel`} chevronPlacement={chevronPlacement} depth={depth}>
          {children}
        </Panel>
      )}
    </View>
  );
};

Accordion.displayName = ACCORDION;
Accordion.Group = Group;
