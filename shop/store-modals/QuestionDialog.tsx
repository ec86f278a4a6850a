import { Dialog } from '@libs/design-system';
import type { ReactElement } from 'react';

interface Props {
  title: string;
  description: string;
  /** Stands above the title. */
  asset?: ReactElement;
  acceptButton: string;
  declineButton: string;
  onAccept: () => void;
  onDecline: () => void;
  /** The dialog was closed without an answer: the same as declining, unless told otherwise. */
  onDismiss?: () => void;
  hasCloseButton?: boolean;
  /** Its parts carry it too, followed by "-title", "-primary-cta-button" and so on. */
  testID: string;
}

/** Asks the customer to agree, or not. It is shown for as long as it is mounted. */
export const QuestionDialog = ({
  title,
  description,
  asset,
  acceptButton,
  declineButton,
  onAccept,
  onDecline,
  onDismiss = onDecline,
  hasCloseButton = false,
  testID,
}: Props) => (
  <Dialog
    visible
    testID={testID}
    title={title}
    description={description}
    asset={asset}
    hideCloseButton={!hasCloseButton}
    onDismiss={onDismiss}
    buttons={[
      { title: acceptButton, onPress: onAccept, testID: `${testID}-primary-cta-button` },
      { title: declineButton, onPress: onDecline, testID: `${testID}-secondary-cta-button`, variant: 'secondary' },
    ]}
  />
);
