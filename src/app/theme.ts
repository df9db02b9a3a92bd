// The typeface is imported here, not in the style sheet: only then is its licence in the build's list.
import '@fontsource-variable/urbanist/index.css';
import './theme.css';
