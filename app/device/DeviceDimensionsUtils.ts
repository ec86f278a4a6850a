import { Dimensions } from 'react-native';

// Read once: turning the device or resizing the window doesn't change its class.
const { width } = Dimensions.get('window');

const isSmallDevice = () => width <= 375;
/** A width of 375 is small as well; where one value is chosen, small wins. */
const isMediumDevice = () => width >= 375 && width < 414;
const isLargeDevice = () => width >= 414;

export const DeviceDimensionsUtils = {
  isSmallDevice,
  isMediumDevice,
  isLargeDevice,
  getDeviceValue: <Value>(small: Value, medium: Value, large: Value): Value => {
    if (isSmallDevice()) return small;
    return isMediumDevice() ? medium : large;
  },
};
