/*
 * Hands its props on to TextField and fixes the token set, which stands after the spread so that
 * no passed prop can replace it.
 */
import { memo } from 'react';
import type { FieldIcon } from '../TextField/FieldIconDrawing';
import { TextField, type TextFieldProps } from '../TextField/TextField';

interface Props extends TextFieldProps {
  leadingIcon?: FieldIcon;
  trailingIcon?: FieldIcon;
  validationIcon?: FieldIcon;
}

/** A field for one line of text. */
export const InputField = memo(({ testID = 'input-field', ...props }: Props) => (
  <TextField {...props} tokens="inputField" testID={testID} />
));
InputField.displayName = 'InputField';
