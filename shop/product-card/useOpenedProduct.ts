import { onSignOut } from '@app/sign-out/onSignOut';
import type { ShoppableProductCardFragment } from '@graphql';
import { create } from 'zustand';

/** The product whose card was pressed last: its details need not open on an empty screen. */
export const useOpenedProduct = create<{ product?: ShoppableProductCardFragment }>(() => ({}));

onSignOut(() => useOpenedProduct.setState({ product: undefined }));
