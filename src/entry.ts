import 'expo-router/entry';

import { handleChannelIOPush } from '@/engagement/customerChat/channelPush';
import { messaging } from '@/platform/messaging';

// A message may start the app without a screen, and then no route is loaded. The system shows it.
messaging.onMessageBehind(handleChannelIOPush);
