import { createModuleLinking } from '@app/links/createModuleLinking';
import { TestPlaygroundStackRoutes } from './routes';

/** How the stack follows "test-playground". */
export const linkingConfig = createModuleLinking({
  screens: { [TestPlaygroundStackRoutes.SignIn]: 'test-playground' },
});
