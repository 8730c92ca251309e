declare module '*.wasm' {
  /** The address of the file, which has a hash of its content. */
  const address: string;
  export default address;
}
