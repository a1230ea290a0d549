export { default as appShell } from '../../app-shell/texts/it.json';
export { default as careCore } from '../../care-core/texts/it.json';
export { default as careMobile } from '../../care-mobile/texts/it.json';
export { default as careTelephony } from '../../care-telephony/texts/it.json';
export { default as careUi } from '../../care-ui/texts/it.json';
export { default as frontEndLibrary } from '../../front-end-library/texts/it.json';
export { default as products } from '../../products/texts/it.json';
