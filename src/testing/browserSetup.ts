import '../app/theme.css';
import { setTestFlavour } from './backend';

document.documentElement.classList.add('md');
setTestFlavour();
