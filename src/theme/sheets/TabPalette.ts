/** Colours of the pill-shaped tab bars and of the plain food cards. */
export const TabPalette = {
  THEME_COLOR: '#E44672',
  TAB_ACTIVE_TEXT: '#E44672',
  TAB_INACTIVE_TEXT: '#FFFFFF',
  LIGHT_GREY: '#D3D3D3',
  WHITE: '#FFFFFF',
  TRANSPARENT: 'transparent',
  GREY: '#808080',
  BLACK: '#000000',
  DIETPLAN: {
    LABEL_COLOR: '#000000',
    LABEL_COLOR_WHITE: '#D3D3D3',
    BOX_COLOR: '#FFFFFF',
    BOX_BORDER_COLOR: '#808080',
  },
} as const;

const channel = () => Math.floor(Math.random() * 256);

/** Any colour at all. Callers number their items; the number plays no part. */
export const randomColor = (_item?: unknown, alpha = 1): string =>
  `rgba(${[channel(), channel(), channel(), alpha].join(',')})`;
