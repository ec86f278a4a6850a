import { registerStack } from '@app/registration/registerRoot';

registerStack('ProductCardVariants', () => require('./ProductCardVariantsStack').ProductCardVariantsStack);
