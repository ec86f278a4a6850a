import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { useMutation } from '@tanstack/react-query';

const { updateCountry, updateArtificialDelay } = AppConfigDataAccess.events;

export const useMutateCountry = () => useMutation({ mutationFn: updateCountry });

export const useMutateArtificialDelay = () => useMutation({ mutationFn: updateArtificialDelay });
