// `main` in package.json names this one file for every platform. Metro picks the twin of the import.
import './start';
