// Without this, import() never loads a chunk.
import 'expo';
import './simulator/loading.css';

const address = new URLSearchParams(location.search);

// There is no host app in a browser: the simulator stands in for it and loads the layer.
if (address.has('root')) void import('./simulator/phone/start');
else if (address.has('gallery')) void import('./simulator/gallery/start');
else void import('./simulator/page/start');
