import { createContext } from 'react';

/** Whether the day's reward is offered over the tabs, or may be in a moment. */
export const TabsCoveredContext = createContext(false);
