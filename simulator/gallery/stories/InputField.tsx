/*
 * Shows InputField in use, with icons, with an error, read only, disabled and with a long label.
 * The promo code is the one story that keeps the typed text; the others pass fixed values or none.
 */
import { Icon, InputField } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

const PromoCode = () => {
  const [code, setCode] = useState('');
  // Hint, state and icon all follow from this exact, case-sensitive comparison. Typing GREENS
  // shows "6 / 12" and the positive state, while "greens" stays in the default state, as
  // autoCapitalize only steers the on-screen keyboard.
  const isKnown = code === 'GREENS';
  return (
    <InputField
      label="Promo code"
      placeholder="GREENS"
      hintText={isKnown ? 'Your discount is in the basket' : 'Try GREENS'}
      validationText={`${code.length} / 12`}
      maxLength={12}
      autoCapitalize="characters"
      value={code}
      onChangeText={setCode}
      state={isKnown ? 'positive' : 'default'}
      validationIcon={isKnown ? 'CircleCheckmarkOutline24' : undefined}
      testID="promo-code"
    />
  );
};

export const story: Story = {
  'in use': PromoCode,
  'with icons': () => (
    <InputField
      label="Search recipes"
      leadingIcon="ForkKnifeOutline24"
      trailingIcon={({ color }) => <Icon icon="CircleInfoOutline24" color={color} accessible={false} />}
    />
  ),
  // The value is fixed and has no change handler, so the error stays on show.
  wrong: () => (
    <InputField
      label="E-mail address"
      value="anna@example"
      state="negative"
      validationIcon="CircleInfoOutline24"
      negativeText="This address is not complete. Please check what stands after the @ sign and try again."
      validationText="Required"
    />
  ),
  'read only and disabled': () => (
    <>
      <InputField label="Customer number" value="4711" readOnly hintText="It never changes" />
      <InputField label="Gift card" disabled leadingIcon="StarOutline24" hintText="Available after your first box" />
    </>
  ),
  'a label that is too long': () => (
    <InputField label="Anything that the driver should know when your box arrives at the door" />
  ),
};
