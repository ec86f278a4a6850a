// The bundler puts this file in the place of Apollo Client's check, which walks through each query four times before it is
// sent. Ours are checked when they are written, and once more in Jest, where the library is whole.
export const checkDocument = () => undefined;
