import { configSelector } from '../../selection/selectors';
import { useMealSelection } from '../../selection/useMealSelection';

const DEFAULT_SERVINGS = 2;

/** For how many people the plan's meals are. */
export const useNumberOfServings = (): number =>
  useMealSelection((state) => configSelector(state)?.numberOfServings) || DEFAULT_SERVINGS;
