export type AlbumOutcome = 'native-bridge' | 'web-download' | 'web-open';

export interface PhotoAlbum {
  /**
   * Puts a picture from the network into an album of the phone; a browser downloads it, or opens it where it
   * can't. Rejects with a message for the person.
   */
  save(picture: { url: string; album: string; filename: string }): Promise<AlbumOutcome>;
}
