import { registerView } from '@app/registration/registerRoot';

registerView('KorvaneFormPopUp', () => require('./KorvaneFormPopUp').KorvaneFormPopUp);
