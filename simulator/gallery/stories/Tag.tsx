/*
 * Renders the design system's tag components side by side for the gallery. `story` pairs a label
 * with a function that draws one group, laid out by the shared `row` or `narrow` styles. Fixed
 * examples are plain functions, while `InteractiveTags` and `Filters` are components because their
 * selection lives in React state. The TalkBack test renders the entries together without props, so
 * an entry has to work with none.
 */
import { Tag, TagAction, TagFilter, TagStatic } from '@libs/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, alignItems: 'center' },
  narrow: { width: 140, gap: 8 },
});

/**
 * Both groups of tags read one `selected` name. Pressing Quick marks it in both, whereas pressing
 * Family leaves the second group with nothing marked, since that group has no such name. The
 * repeated keys don't clash, because each `map` yields its own child array.
 */
const InteractiveTags = () => {
  const [selected, setSelected] = useState('Vegan');
  return (
    <View style={styles.row}>
      {['Vegan', 'Quick', 'Family'].map((name) => (
        <Tag key={name} type="interactive" selected={name === selected} onPress={() => setSelected(name)}>
          {name}
        </Tag>
      ))}
      {['Vegan', 'Quick'].map((name) => (
        <Tag
          key={name}
          type="interactive"
          variant="secondary"
          radius="pill"
          selected={name === selected}
          onPress={() => setSelected(name)}
        >
          {name}
        </Tag>
      ))}
      <Tag type="interactive" disabled>
        Sold out
      </Tag>
    </View>
  );
};

const Filters = () => {
  // Belongs to the first filter alone and flips on each press. The other two filters hold no
  // state.
  const [selected, setSelected] = useState(true);
  return (
    <View style={styles.row}>
      <TagFilter selected={selected} onPress={() => setSelected(!selected)}>
        Calorie smart
      </TagFilter>
      <TagFilter variant="level1" trailingIcon="ChevronDownOutline16" onPress={() => {}}>
        Sort by
      </TagFilter>
      <TagFilter disabled>Spicy</TagFilter>
    </View>
  );
};

export const story: Story = {
  'Tag, static': () => (
    <View style={styles.row}>
      <Tag>Vegetarian</Tag>
      <Tag variant="secondary" size="sm" leadingIcon="CheckmarkFilled16">
        Gluten-free
      </Tag>
      <Tag size="xs" radius="pill" color="global.color.mint.800" backgroundColor="global.color.mint.100">
        New
      </Tag>
    </View>
  ),
  'Tag, interactive': () => <InteractiveTags />,
  // Three types times six variants give 18 tags. `flatMap` puts them into a single array, so the
  // key needs both parts: `v0` alone would occur three times.
  TagStatic: () => (
    <View style={styles.row}>
      {(['subtle', 'strong', 'colored'] as const).flatMap((type) =>
        (['v0', 'v1', 'v2', 'v3', 'v4', 'v5'] as const).map((variant) => (
          <TagStatic key={type + variant} type={type} variant={variant}>
            {`${type} ${variant}`}
          </TagStatic>
        )),
      )}
    </View>
  ),
  'TagStatic, sizes': () => (
    <View style={styles.row}>
      {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
        <TagStatic key={size} size={size} fontWeight="bold" leadingIcon="CheckmarkFilled16">
          {size}
        </TagStatic>
      ))}
      {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
        <TagStatic key={size} size={size} iconOnly="CheckmarkFilled16" accessibilityLabel="Chosen" />
      ))}
    </View>
  ),
  // The icon-only action has no text child, so its accessibility label supplies the name that a
  // screen reader can speak.
  TagAction: () => (
    <View style={styles.row}>
      <TagAction leadingIcon="CheckmarkFilled16">Share</TagAction>
      <TagAction variant="level1">Rate</TagAction>
      <TagAction iconOnly="CloseOutline16" accessibilityLabel="Remove" />
      <TagAction disabled>Share</TagAction>
    </View>
  ),
  TagFilter: () => <Filters />,
  'too long for their place': () => (
    <View style={styles.narrow}>
      <Tag leadingIcon="CheckmarkFilled16">Climate-friendly and quick</Tag>
      <TagStatic leadingIcon="CheckmarkFilled16">Climate-friendly and quick</TagStatic>
      <TagAction leadingIcon="CheckmarkFilled16">Climate-friendly and quick</TagAction>
    </View>
  ),
};
