import type { BrandTokens } from './VantileTheme';

/** The tokens of each component. What is written out here is the same for all brands. */
export const createComponentTokens = ({ color, spacing, shadow, borderWidth, borderRadius }: BrandTokens['alias']) => ({
  checkbox: {
    color: {
      border: {
        default: color.interactive.border.default,
        pressed: color.interactive.border.darkest,
        focused: color.interactive.border.focused,
        disabled: color.interactive.border.disabled,
      },
      unselected: {
        background: {
          default: color.elevation.background.base.default,
          focused: color.elevation.background.base.default,
          pressed: color.elevation.background.base.press,
          disabled: color.elevation.background.base.default,
        },
      },
      selected: {
        icon: '#ffffff',
        background: {
          default: color.interactive.background.default,
          pressed: color.interactive.background.darkest,
          disabled: color.interactive.background.disabled,
        },
      },
      label: { default: '#242424', disabled: '#c1c1c1' },
    },
    spacing: { gap: 8 },
    borderWidth: { unselected: { default: 1, disabled: 1, pressed: 1, focused: 2 }, selected: { focused: 2 } },
    borderRadius: { input: borderRadius.checkbox, focus: borderRadius.checkbox },
  },
  numberStepper: {
    color: {
      background: {
        default: color.interactiveAlt.optional.default,
        disabled: color.elevation.base,
        pressed: color.interactiveAlt.optional.pressed,
      },
      label: {
        border: color.interactive.border.default,
        foreground: '#242424',
        background: { default: color.pageBackground.default },
      },
      border: {
        default: color.interactive.border.default,
        focused: color.interactive.border.focused,
        disabled: color.interactive.border.disabled,
      },
      foreground: { default: color.interactive.foreground.default, disabled: color.interactive.foreground.disabled },
    },
    spacing: {
      gap: 0,
      lg: { padding: 16, valueInput: { paddingHorizontal: 16, paddingVertical: 12 } },
      sm: { padding: 12, valueInput: { paddingHorizontal: 16, paddingVertical: 8 } },
    },
    borderWidth: { default: 1, pressed: 1, disabled: 1 },
    borderRadius: {
      decrementButton: borderRadius.numberStepper,
      incrementButton: borderRadius.numberStepper,
      valueInput: 0,
    },
  },
  spinner: { color: { brand: color.interactive.foreground.darkest, neutral: '#ffffff' } },
  radioButton: {
    color: {
      border: {
        default: color.interactive.border.default,
        pressed: color.interactive.border.darkest,
        focused: color.interactive.border.focused,
        disabled: color.interactive.border.disabled,
      },
      unselected: {
        background: {
          default: color.elevation.background.base.default,
          pressed: color.elevation.background.base.press,
          focused: color.elevation.background.base.default,
          disabled: color.elevation.background.base.default,
        },
      },
      selected: {
        background: {
          default: color.interactive.background.default,
          pressed: color.interactive.background.darkest,
          disabled: color.interactive.background.disabled,
        },
      },
      label: { default: '#242424', disabled: '#c1c1c1' },
    },
    spacing: { gap: 8 },
    borderWidth: {
      unselected: { default: 1, disabled: 1, pressed: 1, focused: 2 },
      selected: { default: 1, pressed: 1, disabled: 1, focused: 2 },
    },
    borderRadius: { default: 999 },
  },
  ratingButton: { color: { selected: '#242424', unselected: '#656565' }, spacing: { gap: 0 } },
  divider: { color: { border: '#c1c1c1' }, borderWidth: { default: 1 } },
  switch: {
    color: {
      unselected: {
        thumb: { default: '#ffffff', disabled: '#ffffff' },
        track: { default: '#c1c1c1', disabled: '#c1c1c166' },
        label: { default: '#242424', disabled: '#c1c1c1' },
      },
      selected: {
        thumb: { default: '#ffffff', disabled: '#ffffff' },
        track: { default: color.interactive.background.default, disabled: color.interactive.background.disabled },
        label: { default: '#242424', disabled: '#c1c1c1' },
      },
    },
    spacing: { gap: 16 },
    borderRadius: { track: 8, thumb: 999 },
  },
  card: {
    color: {
      background: '#ffffff',
      static: {
        elevated: { background: { default: '#ffffff' } },
        outlined: { background: { default: color.pageBackground.default }, border: { default: '#c1c1c1' } },
        benefits: { background: { default: color.benefits.background.base.default } },
        rewards: { background: { default: color.rewards.background.base.default } },
        marketing: { background: { default: color.brand.background.default } },
        themeElevated: { background: { default: color.elevation.background.level1.default } },
      },
      navigational: {
        elevated: { background: { default: '#ffffff', pressed: '#ffffff', disabled: '#ffffff' } },
        outlined: {
          background: {
            default: color.pageBackground.default,
            pressed: color.pageBackground.default,
            disabled: color.pageBackground.default,
          },
          border: { default: '#c1c1c1', disabled: '#e0e0e0' },
        },
        benefits: {
          background: {
            default: color.benefits.background.base.default,
            disabled: color.benefits.background.base.default,
            pressed: color.benefits.background.base.press,
          },
        },
        rewards: {
          background: {
            default: color.rewards.background.base.default,
            pressed: color.rewards.background.base.press,
            disabled: color.rewards.background.base.default,
          },
        },
        marketing: {
          background: {
            default: color.brand.background.default,
            disabled: color.brand.background.disabled,
            pressed: color.brand.background.press,
          },
        },
        themeElevated: {
          background: {
            default: color.elevation.background.level1.default,
            disabled: color.elevation.background.level1.default,
            pressed: color.elevation.background.level1.press,
          },
        },
      },
      selectable: {
        elevated: {
          background: {
            default: color.elevation.background.level1.default,
            disabled: color.elevation.background.level1.default,
            selected: color.accent.default,
            selectedHover: color.accent.selectedHover,
          },
          border: {
            default: '#c1c1c1',
            disabled: '#e0e0e0',
            selected: color.interactive.border.default,
            selectedHover: color.interactive.border.default,
          },
        },
        outlined: {
          background: {
            default: color.pageBackground.default,
            disabled: color.pageBackground.default,
            selected: color.accent.default,
            selectedHover: color.accent.selectedHover,
          },
          border: {
            default: '#c1c1c1',
            selected: color.interactive.border.default,
            disabled: '#e0e0e0',
            selectedHover: color.interactive.border.darkest,
          },
        },
      },
      border: { focused: color.interactive.border.focused },
      outlined: { border: { default: '#c1c1c1', disabled: '#e0e0e0' } },
      selected: { border: color.interactive.border.default, icon: color.interactive.foreground.default },
    },
    shadow: {
      static: {
        elevated: {
          default: {
            shadowColor: 'rgb(0, 0, 0)',
            shadowOffset: { width: 0, height: 1 },
            shadowOpacity: 0.1,
            shadowRadius: 4,
            elevation: 4,
          },
        },
      },
      navigational: {
        elevated: {
          default: {
            shadowColor: 'rgb(0, 0, 0)',
            shadowOffset: { width: 0, height: 1 },
            shadowOpacity: 0.1,
            shadowRadius: 4,
            elevation: 4,
          },
        },
      },
      selectable: { elevated: { default: shadow.card.selectable.elevated.default } },
    },
    spacing: { none: 0, dense: 8, medium: 16, loose: 24 },
    borderWidth: {
      static: { default: 1 },
      navigational: { default: 1, focused: 2, disabled: 1 },
      selectable: { default: 1, focused: 2, selected: borderWidth.card.selectable.selected, disabled: 1 },
    },
    borderRadius: {
      default: borderRadius.card,
      shaped: {
        topLeft: borderRadius.cardShaped.topLeft,
        bottomLeft: borderRadius.cardShaped.bottomLeft,
        topRight: borderRadius.cardShaped.topRight,
        bottomRight: borderRadius.cardShaped.bottomRight,
      },
    },
  },
  badge: {
    color: {
      border: color.brand.border.separational,
      foreground: '#ffffff',
      positive: { background: '#007838' },
      negative: { background: '#b30000' },
      warning: { background: '#ce4500' },
      info: { background: '#00178c' },
      neutral: { background: '#242424' },
      reward: { background: color.reward.background.dark },
      accent: { background: color.accent.background.default },
    },
    spacing: {
      gap: 4,
      multiCharacter: { paddingHorizontal: 8, paddingVertical: 0 },
      singleCharacter: { paddingHorizontal: 4, paddingVertical: 0 },
    },
    borderWidth: { default: 2 },
    borderRadius: { default: 999 },
  },
  tooltip: {
    color: {
      dark: { background: '#242424', foreground: '#ffffff' },
      light: { background: '#ffffff', foreground: '#242424' },
    },
    spacing: { paddingHorizontal: 16, paddingVertical: 8 },
    borderRadius: { default: 4 },
  },
  button: {
    color: {
      brand: {
        primary: {
          background: {
            default: color.button.background.primary.default,
            pressed: color.button.background.primary.press,
            loading: color.button.background.primary.loading,
            disabled: color.button.background.primary.disabled,
          },
          border: { focused: color.interactive.button.border.focused },
          foreground: { default: '#ffffff' },
        },
        secondary: {
          border: {
            default: color.button.border.secondary.default,
            focused: color.interactive.button.border.focused,
            disabled: color.button.border.secondary.disabled,
          },
          background: {
            default: '#ffffff00',
            pressed: color.button.background.secondary.press,
            loading: color.button.background.secondary.loading,
            disabled: '#ffffff00',
          },
          foreground: {
            default: color.button.foreground.secondary.default,
            disabled: color.button.foreground.secondary.disabled,
          },
        },
        tertiary: {
          background: {
            default: '#ffffff00',
            pressed: color.button.background.tertiary.press,
            loading: color.button.background.tertiary.loading,
            disabled: '#ffffff00',
          },
          border: { focused: color.interactive.button.border.focused },
          foreground: {
            default: color.button.foreground.tertiary.default,
            disabled: color.button.foreground.tertiary.disabled,
          },
        },
      },
      negative: {
        primary: {
          background: { default: '#b30000', pressed: '#7c0000', loading: '#7c0000', disabled: '#ffccca' },
          border: { focused: '#7c0000' },
          foreground: { default: '#ffffff' },
        },
        secondary: {
          border: { default: '#b30000', focused: '#7c0000', disabled: '#ffccca' },
          background: { default: '#ffffff00', pressed: '#ffccca', loading: '#ffccca', disabled: '#ffffff00' },
          foreground: { default: '#b30000', disabled: '#ffccca' },
        },
        tertiary: {
          background: { default: '#ffffff00', pressed: '#ffccca', loading: '#ffccca', disabled: '#ffffff00' },
          border: { focused: '#7c0000' },
          foreground: { default: '#b30000', disabled: '#ffccca' },
        },
      },
      neutral: {
        primary: {
          background: { default: '#ffffff', pressed: '#c1c1c1', loading: '#c1c1c1', disabled: '#454545' },
          border: { focused: '#c1c1c1' },
          foreground: { default: '#242424', disabled: '#c1c1c1' },
        },
        secondary: {
          border: { default: '#ffffff', focused: '#656565', disabled: '#e0e0e0' },
          background: { pressed: '#656565', loading: '#656565' },
          foreground: { default: '#ffffff', disabled: '#c1c1c1' },
        },
        tertiary: {
          background: { pressed: '#656565', loading: '#656565' },
          border: { focused: '#656565' },
          foreground: { default: '#ffffff', disabled: '#c1c1c1' },
        },
      },
    },
    spacing: {
      gap: 8,
      sm: { paddingHorizontal: 24, paddingVertical: 8 },
      lg: { paddingHorizontal: 24, paddingVertical: 12 },
    },
    borderWidth: {
      primary: { focused: 2 },
      tertiary: { focused: 2 },
      secondary: { default: 1, pressed: 1, disabled: 1, loading: 1, focused: 2 },
    },
    borderRadius: { default: borderRadius.button },
  },
  paginationDots: {
    spacing: {
      gap: 8,
      sm: { paddingHorizontal: 0, paddingVertical: 16 },
      lg: { paddingHorizontal: 0, paddingVertical: 12 },
    },
    color: {
      border: { focused: color.interactive.border.focused },
      selected: {
        background: {
          default: color.interactive.background.default,
          pressed: color.interactive.background.default,
          disabled: color.interactive.background.disabled,
        },
        border: { default: '#ffffff00', pressed: color.interactive.border.darkest },
      },
      unselected: {
        background: '#ffffff00',
        border: {
          default: color.interactive.border.default,
          disabled: color.interactive.border.disabled,
          pressed: color.interactive.border.darkest,
        },
      },
    },
  },
  carousel: {
    spacing: {
      desktop: { gap: 24, padding: 0 },
      tablet: { gap: 24, padding: 0 },
      mobile: { gap: 8, paddingHorizontal: 16, paddingVertical: 4 },
    },
    uncontained: {
      spacing: {
        slider: { gapSm: 8, gapMd: 16, paddingHorizontal: 0, paddingVertical: 0 },
        leftAligned: { gap: 0, paddingHorizontal: 0, paddingVertical: 16 },
        centreAlign: { gap: 0, paddingHorizontal: 16, paddingVertical: 16 },
      },
    },
  },
  closeButton: {
    color: {
      foreground: { default: '#242424', pressed: '#242424', disabled: '#c1c1c1' },
      overAssets: {
        background: { default: '#ffffff00', pressed: '#656565', disabled: '#ffffff00' },
        foreground: { default: '#ffffff', disabled: '#c1c1c1' },
      },
      standAlone: {
        background: { default: '#ffffff00', pressed: color.button.background.secondary.press, disabled: '#ffffff00' },
      },
    },
    spacing: { paddingHorizontal: 8, paddingVertical: 8 },
    borderRadius: { default: 999 },
  },
  drawer: {
    color: { background: color.elevation.base, handle: '#e0e0e0' },
    spacing: {
      paddingHorizontal: 24,
      paddingVertical: 24,
      mobile: { gap: 16, paddingHorizontal: 24, paddingVertical: 24 },
      closeButton: { top: 16, right: 16 },
    },
    shadow: { default: shadow.drawer },
    borderRadius: {
      handle: 4,
      bottom: { topRight: 8, bottomRight: 0, bottomLeft: 0, topLeft: 8 },
      top: { topRight: 0, bottomRight: 8, bottomLeft: 8, topLeft: 0 },
      side: { topRight: 0, bottomRight: 0, bottomLeft: 0, topLeft: 0 },
    },
  },
  inputField: {
    color: {
      cursor: '#454545',
      border: {
        default: color.elevation.border.default,
        disabled: color.elevation.border.disabled,
        focused: color.focus.border.inputField,
        readOnly: color.elevation.border.default,
        negative: { default: '#b30000', focused: '#7c0000' },
        positive: { default: '#007838', focused: '#02451d' },
      },
      text: { default: '#242424', disabled: '#c1c1c1', readOnly: '#656565' },
      label: {
        inactive: { default: '#656565', disabled: '#c1c1c1' },
        active: {
          default: '#242424',
          disabled: '#c1c1c1',
          readOnly: '#656565',
          negative: { default: '#b30000' },
          positive: { default: '#007838' },
        },
      },
      hint: {
        default: '#242424',
        disabled: '#c1c1c1',
        readOnly: '#656565',
        negative: { default: '#b30000' },
        positive: { default: '#007838' },
      },
      icon: {
        default: '#242424',
        disabled: '#c1c1c1',
        readOnly: '#656565',
        negative: { default: '#b30000' },
        positive: { default: '#007838' },
      },
      ios: {
        label: { inactive: { default: '#242424', disabled: '#c1c1c1' } },
        placeholder: { default: '#656565', disabled: '#c1c1c1' },
      },
      background: { default: color.pageBackground.default },
    },
    spacing: { padding: 12, gapX: 12, gapY: 4, ios: { gap: 8 } },
    borderWidth: { default: 1, focused: 2 },
    borderRadius: { default: 4 },
  },
  iconButton: {
    color: {
      brand: {
        primary: {
          background: {
            default: color.button.background.primary.default,
            pressed: color.button.background.primary.press,
            disabled: color.button.background.primary.disabled,
          },
          border: { focused: color.interactive.button.border.focused },
          foreground: { default: '#ffffff' },
        },
        secondary: {
          border: {
            default: color.button.border.secondary.default,
            focused: color.interactive.button.border.focused,
            disabled: color.button.border.secondary.disabled,
          },
          background: { pressed: color.button.background.secondary.press, default: '#ffffff00', disabled: '#ffffff00' },
          foreground: {
            default: color.button.foreground.secondary.default,
            disabled: color.button.foreground.secondary.disabled,
          },
        },
        tertiary: {
          background: { default: '#ffffff00', disabled: '#ffffff00', pressed: color.button.background.tertiary.press },
          border: { focused: color.interactive.button.border.focused },
          foreground: {
            default: color.button.foreground.tertiary.default,
            disabled: color.button.foreground.tertiary.disabled,
          },
        },
      },
      negative: {
        primary: {
          background: { default: '#b30000', pressed: '#7c0000', disabled: '#ffccca' },
          border: { focused: '#7c0000' },
          foreground: { default: '#ffffff' },
        },
        secondary: {
          border: { default: '#b30000', focused: '#7c0000', disabled: '#ffccca' },
          background: { default: '#ffffff00', disabled: '#ffffff00', pressed: '#ffccca' },
          foreground: { default: '#b30000', disabled: '#ffccca' },
        },
        tertiary: {
          background: { default: '#ffffff00', disabled: '#ffffff00', pressed: '#ffccca' },
          border: { focused: '#7c0000' },
          foreground: { default: '#b30000', disabled: '#ffccca' },
        },
      },
      neutral: {
        primary: {
          background: { default: color.pageBackground.default, pressed: '#c1c1c1', disabled: '#454545' },
          border: { focused: '#c1c1c1' },
          foreground: { default: '#242424', disabled: '#c1c1c1' },
        },
        secondary: {
          border: { default: '#ffffff', focused: '#656565', disabled: '#e0e0e0' },
          background: { pressed: '#656565' },
          foreground: { default: '#ffffff', disabled: '#c1c1c1' },
        },
        tertiary: {
          background: { pressed: '#656565' },
          border: { focused: '#656565' },
          foreground: { default: '#ffffff', disabled: '#c1c1c1' },
        },
      },
    },
    spacing: { sm: { padding: 8 }, lg: { padding: 12 } },
    borderWidth: {
      primary: { focused: 2 },
      tertiary: { focused: 2 },
      secondary: { default: 1, pressed: 1, disabled: 1, focused: 2 },
    },
    borderRadius: { circle: 999, square: borderRadius.button },
  },
  iconButtonToggled: {
    color: {
      default: {
        background: {
          default: color.button.background.primary.default,
          pressed: color.button.background.primary.press,
          focused: color.button.background.primary.press,
          disabled: color.button.background.primary.disabled,
        },
        border: { focused: color.interactive.button.border.focused },
        foreground: { default: '#ffffff' },
      },
      selected: {
        background: { default: '#ffffff', pressed: '#c1c1c1', focused: '#ffffff', disabled: '#ffffff' },
        border: { focused: color.interactive.button.border.focused },
        foreground: { default: '#b30000', disabled: '#ffccca' },
      },
    },
    spacing: { gap: 0, paddingSm: 4, paddingMd: 8, paddingLg: 12 },
    borderWidth: { focused: 2 },
    borderRadius: { circle: 999, square: borderRadius.button, squareSm: 4 },
  },
  link: {
    color: {
      brand: {
        foreground: {
          default: color.interactive.foreground.default,
          pressed: color.interactive.foreground.darkest,
          disabled: color.interactive.foreground.disabled,
        },
        border: { focused: color.interactive.border.focused },
      },
      dark: {
        border: { focused: '#656565' },
        foreground: { default: '#242424', pressed: '#656565', disabled: '#c1c1c1' },
      },
      light: {
        border: { focused: '#c1c1c1' },
        foreground: { default: '#ffffff', pressed: '#656565', disabled: '#454545' },
      },
    },
    spacing: { padding: 0, gap: 8 },
    borderWidth: { focused: 2 },
    borderRadius: { focused: 4 },
  },
  tabGroup: {
    spacing: {
      padding: 16,
      gapX: 8,
      gapY: 4,
      mobile: { gapHorizontal: 8, gapVertical: 0, paddingTop: 12, paddingBottom: 16 },
    },
    color: {
      foreground: { unselected: { default: '#242424' }, selected: { default: color.interactive.foreground.default } },
      border: {
        focused: color.interactive.border.focused,
        selected: { default: color.interactive.border.default },
        unselected: { pressed: color.interactive.border.light, default: '#e0e0e0' },
      },
      background: { pressed: color.interactive.background.lighter, default: '#ffffff00' },
    },
    borderWidth: {
      focused: 2,
      separator: 1,
      inline: { bottom: { default: 4 } },
      stacked: { default: 0, left: { selected: 4 } },
    },
    borderRadius: { default: 0 },
  },
  accordion: {
    color: {
      background: { pressed: color.elevation.background.base.press, default: '#ffffff00' },
      border: { focused: color.interactive.border.focused },
      foreground: { default: '#242424' },
      icon: {
        default: color.interactive.foreground.default,
        background: { default: color.interactive.background.default },
        border: { default: color.interactive.border.default },
        filled: { default: '#ffffff' },
      },
    },
    spacing: {
      header: { padding: 8, gap: 8, nested: { padding: 4, gap: 12 } },
      panel: {
        paddingOpposite: 8,
        paddingChevron: 48,
        paddingVertical: 8,
        nested: { paddingOpposite: 4, paddingChevron: 40, paddingVertical: 4 },
      },
    },
    borderWidth: { focused: 2, icon: { outlined: 1 } },
    borderRadius: { default: 0 },
  },
  dropdown: {
    color: {
      border: {
        default: color.elevation.border.default,
        disabled: color.elevation.border.disabled,
        focused: color.focus.border.inputField,
        positive: { default: '#007838', focused: '#02451d' },
        negative: { default: '#b30000', focused: '#7c0000' },
      },
      label: {
        default: '#242424',
        inactive: '#656565',
        disabled: '#c1c1c1',
        positive: { default: '#007838' },
        negative: { default: '#b30000' },
      },
      foreground: {
        default: '#242424',
        disabled: '#c1c1c1',
        positive: { default: '#007838' },
        negative: { default: '#b30000' },
      },
      ios: { foreground: { default: '#242424', placeholder: '#656565', disabled: '#c1c1c1' } },
      menu: { background: { default: color.pageBackground.default } },
      item: {
        background: {
          default: '#ffffff00',
          pressed: color.elevation.background.base.press,
          selected: {
            default: color.selected.background.secondary.default,
            pressed: color.selected.background.secondary.press,
          },
        },
        foreground: { default: '#242424', selected: color.interactive.foreground.default, disabled: '#c1c1c1' },
        border: { focused: color.interactive.border.darkest },
        text: {
          default: '#242424',
          selected: color.interactive.foreground.darker,
          disabled: color.interactive.foreground.disabled,
        },
      },
      background: { default: color.pageBackground.default },
    },
    spacing: {
      menu: { padding: 0 },
      container: { padding: 12, contentGap: 12, paddingBottom: 4 },
      ios: { gapX: 8 },
      item: { gapX: 8, gapY: 4, paddingHorizontal: 8, sm: { paddingVertical: 8 }, lg: { paddingVertical: 16 } },
    },
    shadow: { select: { default: shadow.select } },
    borderWidth: { default: 1, focused: 2 },
    borderRadius: { menu: 4, default: 4, item: 0 },
  },
  progressTracker: {
    color: {
      foreground: {
        next: '#656565',
        completed: { default: color.interactive.foreground.default, pressed: color.interactive.foreground.darkest },
        current: { default: color.interactive.foreground.default, pressed: color.interactive.foreground.darkest },
      },
      bar: { complete: color.interactive.foreground.default, incomplete: '#656565' },
      number: {
        foreground: {
          next: '#656565',
          completed: { default: color.interactive.foreground.default, pressed: color.interactive.foreground.darkest },
          current: { default: color.interactive.foreground.default, pressed: color.interactive.foreground.darkest },
        },
        border: {
          next: '#656565',
          current: {
            default: color.interactive.border.default,
            pressed: color.interactive.border.darkest,
            focused: color.interactive.border.focused,
          },
          completed: {
            default: color.interactive.border.default,
            pressed: color.interactive.border.darkest,
            focused: color.interactive.border.focused,
          },
        },
        background: {
          next: color.pageBackground.default,
          completed: { default: color.pageBackground.default, pressed: color.pageBackground.default },
          current: { default: color.pageBackground.default, pressed: color.pageBackground.default },
        },
      },
    },
    spacing: {
      text: {
        desktop: { step: { gap: 8, padding: 0 }, group: { gap: 16, paddingHorizontal: 0, paddingVertical: 16 } },
        mobile: {
          step: { gap: 4, paddingHorizontal: 0, paddingVertical: 8 },
          group: { gap: 4, paddingHorizontal: 0, paddingVertical: 0 },
        },
      },
      number: { step: { gap: 4, padding: 0 }, group: { padding: 0, mobile: { number: 0, padding: { left: 16 } } } },
    },
    borderWidth: { number: 1 },
    borderRadius: { number: 16, bar: { mobile: 4, desktop: 0 } },
  },
  tag: {
    color: {
      interactive: {
        primary: {
          background: {
            default: color.interactiveAlt.surface.level1,
            pressed: color.interactiveAlt.surface.level3,
            disabled: color.interactiveAlt.surface.level1,
            selected: {
              default: color.selected.background.secondary.default,
              pressed: color.interactiveAlt.surface.level6,
            },
          },
          foreground: {
            default: '#242424',
            pressed: color.interactive.foreground.darkest,
            selected: color.interactive.foreground.darkest,
            disabled: '#c1c1c1',
          },
        },
        border: { focused: color.interactive.border.focused },
        secondary: {
          background: {
            default: '#ffffff00',
            pressed: '#e0e0e0',
            selected: { pressed: color.interactiveAlt.surface.level6 },
          },
          foreground: {
            default: '#656565',
            pressed: color.interactive.foreground.default,
            selected: color.interactive.foreground.default,
            disabled: '#c1c1c1',
          },
          border: {
            default: '#c1c1c1',
            pressed: color.interactive.border.default,
            selected: color.interactive.border.default,
            disabled: '#e0e0e0',
          },
        },
      },
      static: {
        primary: { background: { default: color.interactiveAlt.surface.level1 }, foreground: { default: '#242424' } },
        secondary: {
          background: { default: '#ffffff00' },
          foreground: { default: '#656565' },
          border: { default: '#c1c1c1' },
        },
      },
    },
    spacing: {
      xs: { gap: 4, paddingHorizontal: 4, paddingVertical: 0 },
      sm: { gap: 4, paddingHorizontal: 8, paddingVertical: 4 },
      md: {
        gap: 4,
        paddingHorizontal: spacing.tag.md.paddingHorizontal,
        paddingVertical: spacing.tag.md.paddingVertical,
      },
    },
    borderWidth: {
      focused: 2,
      primary: { default: 0, pressed: 0, selected: 0 },
      secondary: { default: 1, selected: 2 },
    },
    borderRadius: { rectangular: borderRadius.tag, pill: 999 },
  },
  inlineMessage: {
    color: {
      positive: { foreground: '#242424', background: '#cbf5e7' },
      negative: { foreground: '#242424', background: '#ffeae9' },
      info: { foreground: '#242424', background: color.messaging.info },
      neutral: { foreground: '#242424', background: color.messaging.neutral },
      reward: { foreground: '#242424', background: color.reward.background.light },
      warning: { foreground: '#242424', background: '#ffecd3' },
      benefits: { foreground: '#242424', background: color.benefits.background.base.default },
    },
    spacing: { gap: 4, assetGap: 8, paddingHorizontal: 16, paddingVertical: 4 },
    borderRadius: { default: borderRadius.inlineMessage },
  },
  bannerMessage: {
    color: {
      static: {
        filled: { background: color.elevation.background.level1.default, foreground: color.elevation.foreground.base },
        rewards: { background: color.rewards.background.base.default, foreground: color.elevation.foreground.base },
        benefits: { background: color.benefits.background.base.default, foreground: color.elevation.foreground.base },
      },
      navigational: {
        filled: {
          background: {
            default: color.elevation.background.level1.default,
            press: color.elevation.background.level1.press,
          },
          foreground: { default: color.elevation.foreground.base },
        },
        rewards: {
          background: { default: color.rewards.background.base.default, press: color.rewards.background.base.press },
          foreground: { default: color.elevation.foreground.base },
        },
        benefits: {
          background: { default: color.benefits.background.base.default, press: color.benefits.background.base.press },
          foreground: { default: color.elevation.foreground.base },
        },
      },
    },
    spacing: {
      gapNone: 0,
      gapDense: 8,
      paddingHorizontal: 8,
      paddingVertical: 8,
      text: { gap: 8, paddingHorizontal: 0, paddingVertical: 0 },
      linkHolder: { gap: 0, paddingHorizontal: 8, paddingVertical: 0 },
    },
    borderRadius: {
      default: borderRadius.bannerMessage,
      shaped: {
        topLeft: borderRadius.messageShaped.topLeft,
        bottomLeft: borderRadius.messageShaped.bottomLeft,
        bottomRight: borderRadius.messageShaped.bottomRight,
        topRight: borderRadius.messageShaped.topRight,
      },
    },
  },
  feedbackBar: {
    color: {
      positive: { foreground: '#242424', background: '#cbf5e7' },
      negative: { foreground: '#242424', background: '#ffeae9' },
      info: { foreground: '#242424', background: color.messaging.info },
      neutral: { foreground: '#242424', background: color.messaging.neutral },
      reward: { foreground: '#242424', background: color.reward.background.light },
      warning: { foreground: '#242424', background: '#ffecd3' },
      benefits: { foreground: '#242424', background: color.benefits.background.base.default },
    },
    spacing: { gapSm: 8, gapLg: 16, paddingHorizontal: 16, paddingVertical: 12 },
    shadow: { default: shadow.feedbackBar },
    borderRadius: { default: 0 },
  },
  calendarIcon: {
    color: {
      skipped: { foreground: '#b30000', background: '#ffeae9', crossout: { border: '#b30000' } },
      shifts: { foreground: '#a43700', background: '#ffecd3' },
      disabled: { foreground: '#c1c1c1', background: '#ffffff00', border: '#e0e0e0', crossout: { border: '#e0e0e0' } },
      brandActive: { foreground: color.interactive.foreground.default, background: color.elevation.alternative.light },
      neutralActive: { foreground: '#242424', background: '#f7f7f7' },
      pastDeliveries: { foreground: '#656565', border: '#656565', background: '#ffffff00' },
    },
    borderWidth: { outline: 1, crossout: 1 },
    borderRadius: { default: borderRadius.calendarIcon },
  },
  nudge: {
    color: { foreground: '#242424', background: color.elevation.background.level2.default },
    spacing: {
      web: { gapXs: 8, gapSm: 16, paddingHorizontal: 16, paddingVertical: 32 },
      mobile: {
        paddingClosebuttonTop: 0,
        paddingClosebuttonRight: 0,
        gapTextStack: 0,
        gapInlineCta: 8,
        gapHeaderToCta: 16,
        gapAssetToContent: 12,
        paddingHorizontal: 16,
        paddingVertical: 12,
      },
    },
    shadow: { default: shadow.nudge },
    borderRadius: { default: 4 },
  },
  textArea: {
    color: {
      cursor: '#454545',
      border: {
        default: color.elevation.border.default,
        disabled: color.elevation.border.disabled,
        focused: color.focus.border.inputField,
        readOnly: color.elevation.border.default,
        negative: { default: '#b30000', focused: '#7c0000' },
        positive: { default: '#007838', focused: '#02451d' },
      },
      text: { default: '#242424', disabled: '#c1c1c1', readOnly: '#656565' },
      label: {
        inactive: { default: '#656565', disabled: '#c1c1c1' },
        active: {
          default: '#242424',
          disabled: '#c1c1c1',
          readOnly: '#656565',
          negative: { default: '#b30000' },
          positive: { default: '#007838' },
        },
      },
      hint: {
        default: '#242424',
        disabled: '#c1c1c1',
        readOnly: '#656565',
        negative: { default: '#b30000' },
        positive: { default: '#007838' },
      },
      icon: {
        default: '#242424',
        disabled: '#c1c1c1',
        readOnly: '#656565',
        negative: { default: '#b30000' },
        positive: { default: '#007838' },
      },
      ios: {
        label: { default: '#242424', disabled: '#c1c1c1', readOnly: '#242424' },
        placeholder: { default: '#656565', disabled: '#c1c1c1' },
      },
      background: { default: color.pageBackground.default },
    },
    spacing: { padding: 12, gapY: 4, ios: { gap: 8 } },
    borderWidth: { default: 1, focused: 2 },
    borderRadius: { default: 4 },
  },
  segmentedButton: {
    color: {
      background: {
        default: '#ffffff00',
        disabled: '#ffffff',
        selected: color.interactive.background.default,
        pressed: color.interactive.background.lighter,
      },
      foreground: {
        default: color.interactive.foreground.default,
        disabled: color.interactive.foreground.disabled,
        selected: '#ffffff',
        pressed: color.interactive.foreground.darkest,
      },
      border: {
        default: color.interactive.border.default,
        focused: color.interactive.border.focused,
        disabled: color.interactive.border.disabled,
        selected: color.interactive.border.default,
      },
    },
    spacing: { sm: { paddingHorizontal: 16, paddingVertical: 4 }, lg: { paddingHorizontal: 16, paddingVertical: 8 } },
    borderWidth: { default: 1, pressed: 1, selected: 1, disabled: 1, focused: 2 },
    borderRadius: {
      first: { topLeft: borderRadius.button, topRight: 0, bottomRight: 0, bottomLeft: borderRadius.button },
      middle: { allCorners: 0 },
      last: { topLeft: 0, topRight: borderRadius.button, bottomRight: borderRadius.button, bottomLeft: 0 },
    },
  },
  dialog: {
    spacing: { padding: 16, gap1: 24, gap2: 16 },
    color: { foreground: { default: '#242424' }, background: { default: color.elevation.base } },
    shadow: { default: shadow.dialog },
    borderRadius: { default: borderRadius.dialog },
  },
  skeletonLoader: {
    color: { base: color.skeleton.base, highlight: color.skeleton.highlight },
    borderRadius: { none: 0, circle: 999, squareSm: 4, squareMd: 8, squareLg: 12 },
  },
  tagStatic: {
    color: {
      subtle: {
        background: {
          v0: color.tag.background.subtle.v0,
          v1: '#ffccca',
          v2: '#B5E7BA',
          v3: '#E3E3E3',
          v4: '#E6C4FB',
          v5: '#D4D4C9',
        },
        foreground: {
          v0: color.tag.foreground.subtle.v0,
          v1: color.tag.foreground.subtle.v1,
          v2: color.tag.foreground.subtle.v2,
          v3: color.tag.foreground.subtle.v3,
          v4: color.tag.foreground.subtle.v4,
          v5: color.tag.foreground.subtle.v5,
        },
      },
      strong: {
        background: {
          v0: color.tag.background.strong.v0,
          v1: '#db1d1d',
          v2: '#067A46',
          v3: color.tag.background.strong.v3,
          v4: '#7936A2',
          v5: color.tag.background.strong.v5,
        },
        foreground: {
          v0: color.tag.foreground.strong.v0,
          v1: '#ffffff',
          v2: '#ffffff',
          v3: '#ffffff',
          v4: '#ffffff',
          v5: '#ffffff',
        },
      },
      colored: {
        background: {
          v0: color.tag.background.colored.v0,
          v1: '#ffeae9',
          v2: '#B5E7BA',
          v3: color.tag.background.colored.v3,
          v4: '#F7E9FF',
          v5: '#F1F1EA',
        },
        foreground: {
          v0: color.tag.foreground.colored.v0,
          v1: '#b30000',
          v2: '#056D3F',
          v3: '#4B4B4B',
          v4: '#7936A2',
          v5: '#2F2F26',
        },
      },
    },
    spacing: {
      xs: { gap: 4, paddingHorizontal: 4, paddingVertical: 0 },
      sm: { gap: 4, paddingHorizontal: 8, paddingVertical: 4 },
      md: { gap: 4, paddingHorizontal: 8, paddingVertical: 4 },
      lg: { gap: 4, paddingHorizontal: 12, paddingVertical: 4 },
      xsIcon: { paddingHorizontal: 4, paddingVertical: 0 },
      smIcon: { paddingHorizontal: 4, paddingVertical: 4 },
      lgIcon: { paddingHorizontal: 8, paddingVertical: 8 },
      mdIcon: { paddingHorizontal: 6, paddingVertical: 6 },
    },
    borderRadius: { default: 4 },
  },
  tagFilter: {
    color: {
      base: {
        background: {
          default: color.elevation.background.base.default,
          pressed: color.elevation.background.level1.press,
          disabled: color.elevation.background.base.default,
          selected: {
            default: color.selected.background.primary.default,
            press: color.selected.background.primary.press,
          },
        },
        foreground: {
          default: color.button.foreground.secondary.default,
          pressed: color.button.foreground.secondary.default,
          disabled: color.button.foreground.secondary.disabled,
          selected: {
            default: color.selected.foreground.secondary.default,
            pressed: color.selected.foreground.secondary.default,
          },
        },
        border: {
          default: color.elevation.border.default,
          pressed: color.elevation.border.default,
          disabled: color.elevation.border.disabled,
          focus: color.focus.border.base,
        },
      },
      level1: {
        background: {
          default: color.elevation.background.level1.default,
          pressed: color.elevation.background.level1.press,
          disabled: color.elevation.background.level1.default,
          selected: {
            default: color.selected.background.primary.default,
            press: color.selected.background.primary.press,
          },
        },
        foreground: {
          default: color.button.foreground.secondary.default,
          pressed: color.button.foreground.secondary.default,
          disabled: color.button.foreground.secondary.disabled,
          selected: {
            default: color.selected.foreground.secondary.default,
            pressed: color.selected.foreground.secondary.default,
          },
        },
        border: {
          default: color.elevation.border.default,
          pressed: color.elevation.border.default,
          disabled: color.elevation.border.disabled,
          focus: color.focus.border.base,
          selected: {
            default: color.elevation.border.default,
            pressed: color.elevation.border.default,
            focus: color.focus.border.base,
          },
        },
      },
    },
    spacing: { md: { gap: 4, paddingHorizontal: 12, paddingVertical: 6 } },
    borderRadius: { default: borderRadius.tagFilter },
    borderWidth: { default: 1 },
  },
  tagAction: {
    color: {
      base: {
        background: {
          default: color.elevation.background.base.default,
          pressed: color.elevation.background.level1.press,
          disabled: color.elevation.background.base.default,
        },
        foreground: {
          default: color.button.foreground.secondary.default,
          pressed: color.button.foreground.secondary.default,
          disabled: color.button.foreground.secondary.disabled,
        },
        border: {
          default: color.elevation.border.default,
          pressed: color.elevation.border.default,
          disabled: color.elevation.border.disabled,
          focus: color.focus.border.base,
        },
      },
      level1: {
        background: {
          default: color.elevation.background.level1.default,
          pressed: color.elevation.background.level1.press,
          disabled: color.elevation.background.level1.default,
        },
        foreground: {
          default: color.button.foreground.secondary.default,
          pressed: color.button.foreground.secondary.default,
          disabled: color.button.foreground.secondary.disabled,
        },
        border: {
          default: color.elevation.border.default,
          pressed: color.elevation.border.default,
          disabled: color.elevation.border.disabled,
          focus: color.focus.border.base,
        },
      },
    },
    spacing: {
      md: { gap: 4, paddingHorizontal: 12, paddingVertical: 4 },
      mdIcon: { paddingHorizontal: 12, paddingVertical: 8 },
    },
    borderRadius: { default: borderRadius.tagAction },
    borderWidth: { default: 1 },
  },
});
