/*
 * Carries the host's endpoint choice from the profile route down to the sections without passing
 * props through them.
 */
import { createContext, type PropsWithChildren, use } from 'react';

interface ProfileContextValue {
  /** Which of its endpoints the host preselects. */
  initialSelectedEndpointIndex?: number;
}

const ProfileContext = createContext<ProfileContextValue | undefined>(undefined);

export const ProfileContextProvider = ({ value, children }: PropsWithChildren<{ value: ProfileContextValue }>) => (
  <ProfileContext value={value}>{children}</ProfileContext>
);

export const useProfileContext = (): ProfileContextValue => {
  const value = use(ProfileContext);
  // Undefined means there is no provider above; a provider with an empty object passes this check.
  if (!value) throw new Error('useProfileContext must be used within a ProfileContextProvider');
  return value;
};
