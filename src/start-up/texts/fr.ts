export { default as appShell } from '../../app-shell/texts/fr.json';
export { default as careCore } from '../../care-core/texts/fr.json';
export { default as careMobile } from '../../care-mobile/texts/fr.json';
export { default as careTelephony } from '../../care-telephony/texts/fr.json';
export { default as careUi } from '../../care-ui/texts/fr.json';
export { default as frontEndLibrary } from '../../front-end-library/texts/fr.json';
export { default as products } from '../../products/texts/fr.json';
