/**
 * Names the stack's two screens and types the parameters that each one takes.
 */
export enum ProgramsStackRoutes {
  ProgramsHome = 'ProgramsHome',
  ExternalLinkScreen = 'ExternalLinkScreen',
}

export type ProgramsStackParamsList = {
  [ProgramsStackRoutes.ProgramsHome]: object | undefined;
  [ProgramsStackRoutes.ExternalLinkScreen]: { url: string };
};
