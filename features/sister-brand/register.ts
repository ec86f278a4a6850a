import { registerView } from '@app/registration/registerRoot';
import { KorvaneFormPopUp } from './KorvaneFormPopUp';

registerView('KorvaneFormPopUp', () => KorvaneFormPopUp);
