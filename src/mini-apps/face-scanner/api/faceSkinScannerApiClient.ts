/** The client for the scanner's service, used by all of its tools. */
export * as faceSkinScannerApiClient from './operations';
