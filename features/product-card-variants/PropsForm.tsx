/*
 * Builds the form that edits the card parameters. The variant and the brand category can be set at
 * all times, and the variant decides which of three smaller forms follows. No part keeps a value
 * of its own: each control shows what is in the parameters and reports its change through
 * onChange, and the owner's next render brings the new value back.
 */
import { ShoppableProductState } from '@graphql';
import { NumberStepper, Switch } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import {
  availabilityOptions,
  brandCategoryOptions,
  type CardParameters,
  customizationAndPairingOptions,
  reasonOptions,
  sizeOptions,
  VARIANT_OPTIONS,
} from './cardParameters';
import { ChoiceSection, FormParameterSection } from './FormParameterSection';

interface Props {
  parameters: CardParameters;
  /**
   * Receives only the fields that changed. The owner has to merge them into the rest, not replace
   * the whole object.
   */
  onChange: (changed: Partial<CardParameters>) => void;
}

/**
 * The sections take the same props as the forms, so a form can pass its own on unchanged.
 */
const SizeSection = ({ parameters, onChange }: Props) => (
  <ChoiceSection title="Size" options={sizeOptions} value={parameters.size} onChange={(size) => onChange({ size })} />
);

const TotalPriceSection = ({ parameters, onChange }: Props) => (
  <FormParameterSection title="Show Total Price">
    <Switch
      selected={parameters.showTotalPrice}
      accessibilityLabel="Show Total Price"
      onValueChange={(showTotalPrice) => onChange({ showTotalPrice })}
    />
  </FormParameterSection>
);

const EditPropsForm = (props: Props) => {
  const { parameters, onChange } = props;
  const { quantity, availability } = parameters;
  // A disabled reason can be chosen only for an available product, and for the decrease only above
  // 0. With Available and 0 just the increase section shows; at 1 both do. Hiding a section
  // doesn't clear its parameter, so an earlier choice is there again when the section returns.
  const isAvailable = availability === ShoppableProductState.Available;
  // The stepper passes the new quantity and not a difference, which is why one function serves
  // both buttons.
  const setQuantity = (changed: number) => onChange({ quantity: changed });

  return (
    <TracingProvider moduleType="component" moduleName="edit_props_form" squad="product-details">
      <SizeSection {...props} />
      <FormParameterSection title="Quantity">
        <NumberStepper
          value={quantity}
          state={quantity === 0 ? 'collapsed' : 'expanded'}
          onPressIncrement={setQuantity}
          onPressDecrement={setQuantity}
          accessibilityLabel="Quantity"
        />
      </FormParameterSection>
      <TotalPriceSection {...props} />
      <ChoiceSection
        title="Availability"
        options={availabilityOptions}
        value={availability}
        onChange={(changed) => onChange({ availability: changed })}
      />
      {isAvailable && (
        <ChoiceSection
          title="Increase Disabled Reason"
          options={reasonOptions}
          value={parameters.increaseDisabledReason}
          onChange={(increaseDisabledReason) => onChange({ increaseDisabledReason })}
        />
      )}
      {isAvailable && quantity > 0 && (
        <ChoiceSection
          title="Decrease Disabled Reason"
          options={reasonOptions}
          value={parameters.decreaseDisabledReason}
          onChange={(decreaseDisabledReason) => onChange({ decreaseDisabledReason })}
        />
      )}
      <ChoiceSection
        title="Customization and Pairing"
        options={customizationAndPairingOptions}
        value={parameters.customizationAndPairing}
        onChange={(customizationAndPairing) => onChange({ customizationAndPairing })}
      />
    </TracingProvider>
  );
};

/**
 * A choice works with strings, so the boolean is turned into text and back. The comparison with
 * 'true' matters: Boolean('false') would be true.
 */
const LoadingPropsForm = (props: Props) => (
  <>
    <SizeSection {...props} />
    <ChoiceSection
      title="Should Animate"
      options={[
        { title: 'Yes', value: 'true' },
        { title: 'No', value: 'false' },
      ]}
      value={String(props.parameters.animate)}
      onChange={(value) => props.onChange({ animate: value === 'true' })}
    />
  </>
);

/**
 * Offers only the size and the total price. Values set in another variant's form stay in the
 * parameters and apply again after switching back.
 */
const SkippedPropsForm = (props: Props) => (
  <>
    <SizeSection {...props} />
    <TotalPriceSection {...props} />
  </>
);

/**
 * Needs one form for each variant, as PropsForm looks it up without a fallback.
 */
const forms = { EDIT: EditPropsForm, LOADING: LoadingPropsForm, SKIPPED: SkippedPropsForm };

export const PropsForm = (props: Props) => {
  const { parameters, onChange } = props;
  // The forms are defined at module level, so the lookup gives the same component while the
  // variant stays the same. A changed parameter then updates the form, and only another variant
  // mounts a new one.
  const VariantForm = forms[parameters.variant];

  return (
    <TracingProvider moduleType="screen" moduleName="props_form" squad="product-details">
      <ChoiceSection
        title="Variant"
        options={VARIANT_OPTIONS}
        value={parameters.variant}
        onChange={(variant) => onChange({ variant })}
      />
      <ChoiceSection
        title="Brand Category"
        options={brandCategoryOptions}
        value={parameters.brandCategory}
        onChange={(brandCategory) => onChange({ brandCategory })}
      />
      <VariantForm {...props} />
    </TracingProvider>
  );
};
