import { useState } from 'react';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { CustomizationSheet } from './CustomizationSheet';

/**
 * Lets a customer choose a product's variation and add-ons before it goes into the box. Cards open it with their
 * product.
 */
export const CustomizationDrawer = () => {
  const isOpen = useStorefrontStore(({ customizationId }) => customizationId !== '');
  // Most customers never open it, so nothing of it is loaded before.
  const [wasOpened, setWasOpened] = useState(false);
  if (isOpen && !wasOpened) setWasOpened(true);
  return wasOpened ? <CustomizationSheet /> : null;
};
