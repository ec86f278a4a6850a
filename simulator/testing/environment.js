const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

/** Tests name weeks and their days. So it is this moment when each of their files begins, whenever they run. */
const START = Date.parse('2027-01-04T12:00:00Z');

module.exports = class extends ReactNativeEnvironment {
  constructor(...options) {
    super(...options);
    const ahead = START - Date.now();
    const now = () => Date.now() + ahead;

    const { global, fakeTimersModern } = this;
    global.Date.now = now;
    global.Date = new Proxy(global.Date, {
      construct: (RealDate, values, Class) => Reflect.construct(RealDate, values.length > 0 ? values : [now()], Class),
    });
    const { useFakeTimers } = fakeTimersModern;
    fakeTimersModern.useFakeTimers = (config) => useFakeTimers.call(fakeTimersModern, { now: now(), ...config });
  }
};
