/*
 * Starts a standalone root component that draws one fixed paragraph, without providers.
 */
import { Component } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';

@Component({ selector: 'kiv-root', template: '<p>Empty</p>' })
class EmptyPageComponent {}

void bootstrapApplication(EmptyPageComponent);
