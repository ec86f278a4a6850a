/*
 * Each story shows a button that opens a Drawer with different content and sizes. A shared wrapper
 * owns the visibility and passes its children on to the drawer. Filter choices and the nested
 * dialog keep their state in components of their own, apart from whether the drawer is open.
 */
import { Button, Checkbox, Dialog, Drawer, InfoTooltip, Text } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Story } from '../story';

const FILTERS = ['Vegetarian', 'Vegan', 'Quick', 'Low calorie', 'High protein', 'Spicy', 'Family', 'Gluten free'];

/**
 * The children arrive in props and reach Drawer through the spread. The props visible and
 * onDismiss follow the spread, so a story can't replace them.
 */
const Example = ({ open, ...props }: { open: string } & ComponentProps<typeof Drawer>) => {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <Button onPress={() => setVisible(true)} variant="secondary" size="sm">
        {open}
      </Button>
      <Drawer {...props} visible={visible} onDismiss={() => setVisible(false)} />
    </>
  );
};

/**
 * The choices live in this component, inside the drawer's content, so they outlast closing and
 * reopening only as long as Drawer keeps its children mounted.
 */
const Filters = () => {
  const [chosen, setChosen] = useState<string[]>([]);
  // A press adds or removes one name in a new array: [] becomes ['Vegan'], and a second press on
  // Vegan gives [] again. Names serve as keys and as identity, so they must be unique in FILTERS.
  return FILTERS.map((filter) => (
    <Checkbox
      key={filter}
      label={filter}
      checked={chosen.includes(filter)}
      onPress={() =>
        setChosen(chosen.includes(filter) ? chosen.filter((name) => name !== filter) : [...chosen, filter])
      }
    />
  ));
};

/**
 * The dialog has its own flag and is rendered inside the drawer's content. Answering "Yes" clears
 * that flag alone, so the wrapper's state still says that the drawer is open.
 */
const WithDialog = () => {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <Example open="Subscribe to an add-on">
      <Drawer.Content>
        <Text type="headline-md">Fresh juice, every week</Text>
        <InfoTooltip infoIconAccessibilityLabel="About the price" content="The price holds for the whole season." />
        <Button onPress={() => setIsAsking(true)}>Subscribe</Button>
        <Dialog
          visible={isAsking}
          onDismiss={() => setIsAsking(false)}
          title="Every week?"
          buttons={[{ title: 'Yes', onPress: () => setIsAsking(false) }]}
        />
      </Drawer.Content>
    </Example>
  );
};

/**
 * The long list builds "Recipe 1" to "Recipe 60"; the names are unique, so each can be its own
 * key.
 */
export const story: Story = {
  'as high as its content, keeping what was chosen': () => (
    <Example open="Choose filters">
      <Drawer.ScrollView>
        <Text type="headline-md">Filters</Text>
        <Filters />
      </Drawer.ScrollView>
    </Example>
  ),
  'a fixed height with a long list and a footer': () => (
    <Example
      open="Browse recipes"
      sizes={['70%', 'lg']}
      Footer={
        <View style={{ padding: 16 }}>
          <Button>Done</Button>
        </View>
      }
    >
      <Drawer.FlatList
        data={Array.from({ length: 60 }, (_, index) => `Recipe ${index + 1}`)}
        keyExtractor={(recipe: string) => recipe}
        renderItem={({ item }: { item: string }) => <Text style={{ paddingVertical: 8 }}>{item}</Text>}
      />
    </Example>
  ),
  'with a dialog and a tooltip above it': WithDialog,
  'undimmed, without a close button': () => (
    <Example open="Show a note" type="standard" hideCloseButton sizes={['auto']}>
      <Drawer.Content>
        <Text>Your box leaves on Thursday.</Text>
      </Drawer.Content>
    </Example>
  ),
};
