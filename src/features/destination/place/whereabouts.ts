interface Place {
  state_name?: string
  /** Kilometres; absent while the traveller's position is not known. */
  distance?: number | string
}

export const whereabouts = ({ state_name, distance }: Place) =>
  [state_name, distance && `${distance} km`].filter(Boolean).join(' • ')
