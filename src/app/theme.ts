// The typeface is imported here, not in the style sheet: only so does its licence reach the build's list.
import '@fontsource-variable/urbanist/index.css';
import './theme.css';
