/*
 * Puts the menu at the empty path and the sections below settings, inside a common container with
 * an outlet. The section paths are the CustomerProfileAccordion values from which the menu builds
 * its links, so a new section needs an entry in both places. The code of each section is loaded
 * lazily.
 */
import { Routes } from '@angular/router';
import { CustomerProfileAccordion } from '@care-core';
import { MyProfileMenuComponent } from './my-profile-menu.component';
import { ProfileSettingsContainerComponent } from './profile-settings-container.component';

const sections: Routes = [
  {
    path: CustomerProfileAccordion.PERSONAL_DATA,
    data: { title: 'PROFILE.PERSONAL_DATA.TITLE', keepKey: true },
    // The router unwraps a default export, so the imported file has to export its routes as
    // default.
    loadChildren: () => import('../personal-data/personal-data.routes'),
  },
  {
    path: CustomerProfileAccordion.PAYMENT,
    data: { title: 'PROFILE.PAYMENT.TITLE', keepKey: true },
    loadChildren: () => import('../payment/payment.routes'),
  },
  {
    path: CustomerProfileAccordion.ADDRESSES,
    data: { title: 'PROFILE.ADDRESSES.TITLE', keepKey: true },
    loadChildren: () => import('../addresses/addresses.routes'),
  },
  {
    path: CustomerProfileAccordion.LOGIN_AND_PASSWORD,
    data: { title: 'PROFILE.LOGIN_AND_PASSWORD.TITLE', keepKey: true },
    loadChildren: () => import('../login-and-password/login-and-password.routes'),
  },
  {
    path: CustomerProfileAccordion.PERMISSIONS,
    data: { title: 'PROFILE.PERMISSIONS.TITLE', keepKey: true },
    loadChildren: () => import('../permissions/permissions.routes'),
  },
  {
    path: CustomerProfileAccordion.DATA_PROTECTION,
    data: { title: 'PROFILE.DATA_PROTECTION.TITLE', keepKey: true },
    loadChildren: () => import('../data-protection/data-protection.routes'),
  },
];

/**
 * The canMatch below counts the segments from settings onwards: settings with a section makes two
 * and matches, settings alone makes one and does not.
 */
export default [
  { path: '', data: { title: 'MY_PROFILE' }, component: MyProfileMenuComponent },
  {
    path: 'settings',
    // Without a section the router would show the empty container.
    canMatch: [(_, segments) => segments.length > 1],
    component: ProfileSettingsContainerComponent,
    children: sections,
  },
] satisfies Routes;
