// With its ending: "index" alone is the browser's entry, which would load itself.
import '../../index.ts';
