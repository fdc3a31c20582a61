/** The host of the product's own films, where addresses without a host lead. The app sets it at its start. */
export const videoHost = { baseUrl: '' };
