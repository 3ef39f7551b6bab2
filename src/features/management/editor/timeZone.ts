const middle =
  /\b(Bali|Nusa Tenggara|Sulawesi|Gorontalo|Kalimantan (Selatan|Timur|Utara)|(South|East|North) Kalimantan)\b/
const east = /\b(Maluku|Papua)\b/

/** The time that clocks show at a place, which is written with its province. A new one has no zone of the server yet. */
export const timeZoneOf = (place: string) => (east.test(place) ? 'WIT' : middle.test(place) ? 'WITA' : 'WIB')
