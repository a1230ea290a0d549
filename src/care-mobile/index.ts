export * from './lines/mobiles-component.service';
export * from './products/mobile-products.component';
