/** Commands for the router: the products section has the list of the mailboxes and their hubs. */
export const VOXILO_LISTING_PAGE = ['/products', 'voxilo-listing'];
export const voxiloHubPage = (hash: string) => [...VOXILO_LISTING_PAGE, 'voxilo-hub', hash];
