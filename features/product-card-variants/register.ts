import { registerStack } from '@app/registration/registerRoot';
import { ProductCardVariantsStack } from './ProductCardVariantsStack';

registerStack('ProductCardVariants', () => ProductCardVariantsStack);
