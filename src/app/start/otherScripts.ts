// The typefaces of Hindi and Gujarati. They are twice as large as everything else that the start loads.
import '@fontsource-variable/noto-sans-devanagari';
import '@fontsource-variable/noto-sans-gujarati';
