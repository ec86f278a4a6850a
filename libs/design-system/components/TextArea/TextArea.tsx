import { memo } from 'react';
import { useFontScale } from '../../accessibility/accessibilityScale';
import { TextField, type TextFieldProps } from '../TextField/TextField';

interface Props extends TextFieldProps {
  /** The text input's, at the normal font size. */
  height?: number;
}

/** An input field of several lines and a fixed height. */
export const TextArea = memo(({ testID = 'text-area', height = 96, ...props }: Props) => (
  <TextField
    multiline
    textAlignVertical="top"
    {...props}
    tokens="textArea"
    testID={testID}
    height={height * useFontScale()}
  />
));
TextArea.displayName = 'TextArea';
