/*
 * Gives every part of the parameter form the same look: a bold title with its control below.
 * ChoiceSection fills such a section with a dropdown. Neither keeps state, so the chosen value has
 * to come back in through the props.
 */
import { Dropdown, Text, useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { stylesConfig } from './CardVariants.styles';

interface SectionProps {
  title: string;
  children: ReactNode;
}

export const FormParameterSection = ({ title, children }: SectionProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.section}>
      <Text type="body-md-bold">{title}</Text>
      {children}
    </View>
  );
};

/**
 * Value stands for the literal values of the options, so onChange receives 'small' or 'large'
 * rather than any string. The cast in the dropdown's handler relies on the dropdown reporting only
 * values from its items.
 */
interface ChoiceProps<Value extends string> {
  title: string;
  options: readonly { title: string; value: Value }[];
  value: Value;
  onChange: (value: Value) => void;
}

/** A section in which one of several values is chosen. */
export const ChoiceSection = <Value extends string>({ title, options, value, onChange }: ChoiceProps<Value>) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <FormParameterSection title={title}>
      <View style={styles.control}>
        <Dropdown
          items={options}
          value={value}
          accessibilityLabel={title}
          onValueChange={(chosen) => onChange(chosen as Value)}
        />
      </View>
    </FormParameterSection>
  );
};
