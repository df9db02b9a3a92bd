// The typefaces of Hindi and Gujarati. They weigh twice as much as the start itself.
import '@fontsource-variable/noto-sans-devanagari';
import '@fontsource-variable/noto-sans-gujarati';
