import RNRestart from 'react-native-restart';

/** Loads the whole layer anew, as after a launch. */
export const restartApp = () => RNRestart.restart();
