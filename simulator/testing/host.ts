import { createHost } from '../host/createHost';
import { installHost } from '../host/modules';

/** The host that every test file starts with; signed out, at the brand Tovalo in the US. */
export const host = createHost();

installHost(host);
