/** Where a picture lies whose address is only a path. */
export enum ImageProxy {
  cloudfront = 'cloudfront',
  website = 'website',
}
