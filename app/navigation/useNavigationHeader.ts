import { useVantileTheme } from '@libs/design-system';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

interface Options {
  navigation: { setOptions: (options: NativeStackNavigationOptions) => void };
  /** Laid over the standard header; the members of its two styles one by one. */
  options?: NativeStackNavigationOptions;
}

/** Gives a screen the standard header, in the brand's look. */
export const useNavigationHeader = ({ navigation, options }: Options): void => {
  const { alias, global } = useVantileTheme();

  useLayoutEffect(() => {
    const { inverse } = alias.color.neutral.foreground;
    navigation.setOptions({
      headerShown: true,
      headerBackVisible: true,
      headerTitleAlign: 'left',
      headerBackButtonDisplayMode: 'minimal',
      headerTintColor: inverse,
      ...options,
      headerTitleStyle: {
        fontFamily: global.fontFamily.headline,
        fontSize: global.fontSize.headline.headlineMd,
        color: inverse,
        ...StyleSheet.flatten(options?.headerTitleStyle),
      },
      headerStyle: {
        backgroundColor: alias.color.brand.background.default,
        ...StyleSheet.flatten(options?.headerStyle),
      },
    });
  }, [navigation, options, alias, global]);
};
