/** Where the product's own films lie: addresses without a host lead there. The services name it. */
export const videoHost = { baseUrl: '' };
