export { default as appShell } from '../../app-shell/texts/en.json';
export { default as careCore } from '../../care-core/texts/en.json';
export { default as careMobile } from '../../care-mobile/texts/en.json';
export { default as careTelephony } from '../../care-telephony/texts/en.json';
export { default as careUi } from '../../care-ui/texts/en.json';
export { default as frontEndLibrary } from '../../front-end-library/texts/en.json';
export { default as products } from '../../products/texts/en.json';
