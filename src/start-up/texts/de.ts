export { default as appShell } from '../../app-shell/texts/de.json';
export { default as careCore } from '../../care-core/texts/de.json';
export { default as careMobile } from '../../care-mobile/texts/de.json';
export { default as careTelephony } from '../../care-telephony/texts/de.json';
export { default as careUi } from '../../care-ui/texts/de.json';
export { default as frontEndLibrary } from '../../front-end-library/texts/de.json';
export { default as products } from '../../products/texts/de.json';
