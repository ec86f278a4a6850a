import { createRoot } from 'react-dom/client';
import { Page } from './Page';
import './page.css';

document.title = 'Simulator';
document.documentElement.className = 'simulator-page';
createRoot(document.getElementById('root') as HTMLElement).render(<Page />);
