import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelectionInterception } from '../selection/interceptions';
import { QuestionDialog } from './QuestionDialog';

/** Asks before a sold-out product leaves the box: it can't be chosen again. */
export const SoldOutModal = () => {
  const { translateRaw } = useT9n('store');
  const { showSoldOut, resolve, reject } = useMealSelectionInterception(({ soldOut }) => soldOut);

  return (
    showSoldOut && (
      <QuestionDialog
        testID="sold-out-dialog"
        title={translateRaw('store.sold-out.pop-up.course.title')}
        description={translateRaw('store.sold-out.pop-up.course.description')}
        acceptButton={translateRaw('store.sold-out.pop-up.remove')}
        declineButton={translateRaw('store.sold-out.pop-up.keep')}
        onAccept={resolve}
        onDecline={reject}
      />
    )
  );
};
