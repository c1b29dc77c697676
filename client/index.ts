import { registerRootComponent } from 'expo';
import { AppEntryEntry } from '@/start/AppEntryEntry';

registerRootComponent(AppEntryEntry);
