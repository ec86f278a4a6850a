/** Which folder of the image service a picture's relative address belongs to. */
export enum ImageProxy {
  cloudfront = 'cloudfront',
  website = 'website',
}
