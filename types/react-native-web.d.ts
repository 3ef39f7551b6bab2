// The package declares no types.
declare module 'react-native-web/dist/modules/AssetRegistry' {
  export function getAssetByID(id: number): object
}
