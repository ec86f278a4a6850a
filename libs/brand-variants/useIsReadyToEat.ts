import { type Brand, BrandCategory } from '@bridge/brands';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { isInCategory } from './brandCategoryMap';

export const isReadyToEat = (brand: Brand | undefined): boolean =>
  brand !== undefined && isInCategory(brand, BrandCategory.RTE);

/** Whether the brand sells ready meals. Answers for every brand, also for those that belong to no category. */
export const useIsReadyToEat = (): boolean => isReadyToEat(AppConfigDataAccess.queries.useBrandState().data);
