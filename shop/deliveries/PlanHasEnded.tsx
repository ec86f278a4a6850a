import { ScreenState } from '@app/screen-state/ScreenState';
import { useT9n } from '@libs/i18n/useT9n';

/** For who has cancelled, where there would be something for a coming box. */
export const PlanHasEnded = () => {
  const { translateRaw } = useT9n('reactivation');
  return (
    <ScreenState
      title={translateRaw('homepage.header.inactive_plan_title')}
      message={translateRaw('homepage.header.inactive_plan_subtitle')}
    />
  );
};
