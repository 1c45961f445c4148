import { runExpo } from './support/expo';

// Writes the route types under .expo/types. Without them the compiler accepts any path.
runExpo(['customize', 'tsconfig.json']);
