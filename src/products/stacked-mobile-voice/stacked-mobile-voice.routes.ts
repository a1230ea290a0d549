import { Routes } from '@angular/router';
import { StackedMobileVoicePageComponent } from './stacked-mobile-voice-page.component';

export default [{ path: '', component: StackedMobileVoicePageComponent }] satisfies Routes;
