import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Points above the end that count as having reached it. */
const TOLERANCE = 20;

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - TOLERANCE;

/** Notices that the customer has seen the cart to its end, and doesn't forget it. */
export const useSendScrollEvent = () => {
  const [sendScrollEvent, setSendScrollEvent] = useState(false);
  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!sendScrollEvent && isAtEnd(nativeEvent)) setSendScrollEvent(true);
  };
  return { sendScrollEvent, handleScroll };
};
