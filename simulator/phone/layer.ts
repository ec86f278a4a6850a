// The development server drops a file's ending when it loads it late, and "/index" is then the browser's own entry.
import '../../index.ts';
