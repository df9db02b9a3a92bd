// The typefaces are imported here, not in the style sheet: only so do their licences reach the build's list.
import '@fontsource-variable/noto-sans-devanagari';
import '@fontsource-variable/noto-sans-gujarati';
import '@fontsource-variable/urbanist/index.css';
import './theme.css';
