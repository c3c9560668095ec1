import { createContext } from 'react';

/** Whether the search's pages can be seen: not behind another screen, nor while tags are offered. */
export const InViewContext = createContext(false);
