/** The part of the package that the sandbox uses. */
declare module 'jimp-compact' {
  type Bitmap = { width: number; height: number; data: Uint8Array };
  class Jimp {
    constructor(bitmap: Bitmap);
    static read(file: Buffer): Promise<Jimp>;
    bitmap: Bitmap;
    quality(percent: number): this;
    getBufferAsync(type: 'image/jpeg'): Promise<Buffer>;
  }
  export default Jimp;
}
