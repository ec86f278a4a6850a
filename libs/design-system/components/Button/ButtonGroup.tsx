import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps } from './Button';

/** The title is the button's label and tells it from the others: no two may have the same. */
export interface ButtonDescription extends Omit<ButtonProps, 'children'> {
  title: string;
}

interface Props {
  buttons: readonly ButtonDescription[];
  style: StyleProp<ViewStyle>;
}

/** The buttons of a dialog or a nudge. Without any it takes no room, nor the gap around it. */
export const ButtonGroup = ({ buttons, style }: Props) =>
  buttons.length > 0 && (
    <View style={style}>
      {buttons.map(({ title, ...button }) => (
        <Button key={title} {...button}>
          {title}
        </Button>
      ))}
    </View>
  );
