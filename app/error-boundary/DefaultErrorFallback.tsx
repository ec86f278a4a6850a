import { ProductionErrorFallback } from './ProductionErrorFallback';

interface Props {
  error: unknown;
  errorInfo: { componentStack: string };
  resetError: () => void;
}

/** What went wrong is in the trace, not on the customer's screen. */
export const DefaultErrorFallback = ({ resetError }: Props) => (
  <ProductionErrorFallback scope="default-error" resetError={resetError} />
);
