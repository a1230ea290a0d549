/** The page that the root outlet shows; it scrolls by itself. */
export const getPageElement = () => document.querySelector('router-outlet + *');
