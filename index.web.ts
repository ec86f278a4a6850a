// Without this, import() never loads a chunk.
import 'expo';
import './simulator/loading.css';

// Browsers ask for an icon that isn't there, unless the page has one.
const icon = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 16 16'><text y='13' font-size='14'>🍲</text></svg>";
document.head.append(
  Object.assign(document.createElement('link'), { rel: 'icon', href: `data:image/svg+xml,${icon}` }),
);

const address = new URLSearchParams(location.search);

// There is no host app in a browser: the simulator stands in for it and loads the layer.
if (address.has('root')) void import('./simulator/phone/start');
else if (address.has('gallery')) void import('./simulator/gallery/start');
else void import('./simulator/page/start');
