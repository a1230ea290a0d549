export * from './lines/mobiles-component.service';
export * from './mobile.routes';
export * from './products/mobile-products.component';
