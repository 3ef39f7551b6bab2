const radians = Math.PI / 180
const earthDiameter = 12_742_000

/** The distance between two positions in whole metres. */
export function getDistanceLocation(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
) {
  const haversine = (degrees: number) => (1 - Math.cos(degrees * radians)) / 2
  const part =
    haversine(latitude2 - latitude1) +
    Math.cos(latitude1 * radians) * Math.cos(latitude2 * radians) * haversine(longitude2 - longitude1)
  // Rounding can lift opposite ends of the earth above 1, where there is no arcsine.
  return Math.round(earthDiameter * Math.asin(Math.sqrt(Math.min(1, part))))
}

/** A link to a place on the map, given by its address, or by latitude and longitude with a comma between. */
export const mapSearch = (place: string) =>
  `https://www.google.com/maps/search/?api=1&query=${encodeURIComponent(place)}`
