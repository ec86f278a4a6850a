/*
 * Holds the typed text, checks it at each change and hands a valid link to its owner. The owner
 * controls `visible`, so dismissing and saving both only report to it, after the field has been
 * emptied for the next opening. Openings and dismissals are tracked here; the outcome of a save is
 * not.
 */
import { useScreenName } from '@app/navigation/useScreenName';
import { Button, createStylesConfig, Drawer, InputField, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { CookbookDrawerDismissEvent, CookbookDrawerOpenEvent } from '../analytics/cookbookEvents';
import { useTrackCookbookEvent } from '../analytics/useTrackCookbookEvent';
import { isWebAddress } from '../webAddress';

const stylesConfig = createStylesConfig({
  content: { gap: 'global.spacing.sm2' },
  // Large texts stay clear of the drawer's close button.
  title: { textAlign: 'center', marginHorizontal: 'global.spacing.md2' },
  error: { color: 'alias.color.negative.foreground.default' },
});

/**
 * Kept outside the component so that the drawer gets the same array at each render.
 */
const SIZES = ['auto'] as const;

interface Props {
  visible: boolean;
  /**
   * Called after the dismissal was tracked and the text cleared. The owner has to set `visible` to
   * false.
   */
  onDismiss: () => void;
  /** Called with the trimmed address. */
  onSave: (url: string) => void;
  /** Where the customer opened the drawer, for analytics. */
  entryPoint: string;
  testID?: string;
}

/** Takes the link of a recipe on another site. */
export const AddRecipeLinkDrawer = ({
  visible,
  onDismiss,
  onSave,
  entryPoint,
  testID = 'add-recipe-link-drawer',
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('social-recipe-bridge');
  const screenName = useScreenName();
  const track = useTrackCookbookEvent();
  const [text, setText] = useState('');
  // Starts with the first value of `visible`, so a drawer that is mounted open reports no opening:
  // only a change from false to true does.
  const wasVisible = useRef(visible);
  const link = text.trim();
  const isValid = isWebAddress(link);
  // An empty field is not an error yet. Spaces alone trim to an empty link, so they show no
  // message either.
  const isWrong = link !== '' && !isValid;

  const trackOpening = useEffectEvent(() => track(CookbookDrawerOpenEvent({ screenName, entryPoint })));
  // The ref is updated after the comparison; the other way round, no opening would ever be
  // noticed.
  useEffect(() => {
    if (visible && !wasVisible.current) trackOpening();
    wasVisible.current = visible;
  }, [visible]);

  // `hadInput` goes by the trimmed text, valid or not: a half-typed address counts as input,
  // spaces alone don't.
  const dismiss = () => {
    track(CookbookDrawerDismissEvent({ screenName, hadInput: link !== '' }));
    setText('');
    onDismiss();
  };
  // `link` is a constant of this render, so emptying the field first doesn't alter what is saved.
  // `onDismiss` isn't called here: closing the drawer is left to the owner's `onSave`.
  const save = () => {
    setText('');
    onSave(link);
  };

  return (
    <Drawer visible={visible} sizes={SIZES} type="modal" onDismiss={dismiss} testID={testID}>
      <Drawer.ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text type="headline-md" style={styles.title} testID="drawer-title">
          {translateRaw('social-recipe-bridge.drawer.header.title')}
        </Text>
        <InputField
          testID="recipe-link-input"
          label={translateRaw('social-recipe-bridge.drawer.input.label')}
          placeholder={translateRaw('social-recipe-bridge.drawer.input.placeholder')}
          value={text}
          onChangeText={setText}
          state={isWrong ? 'negative' : 'default'}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          accessibilityLabel={translateRaw('social-recipe-bridge.drawer.input.accessibility_label')}
          accessibilityHint={translateRaw('social-recipe-bridge.drawer.input.accessibility_hint')}
        />
        {isWrong && (
          <Text type="body-sm-regular" style={styles.error} testID="validation-error" accessibilityLiveRegion="polite">
            {translateRaw('social-recipe-bridge.drawer.error.validation_url')}
          </Text>
        )}
        <Button testID="save-button" disabled={!isValid} onPress={save}>
          {translateRaw('social-recipe-bridge.drawer.button.save_recipe_link')}
        </Button>
      </Drawer.ScrollView>
    </Drawer>
  );
};
