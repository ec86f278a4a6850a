export enum ProductCardVariantsStackRoutes {
  CardVariants = 'CardVariants',
}

export type ProductCardVariantsStackParamsList = Record<ProductCardVariantsStackRoutes, object | undefined>;
