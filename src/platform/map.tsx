import { useEffect, useRef } from 'react'
import MapView, { Marker, PROVIDER_GOOGLE } from 'react-native-maps'
import type { PinMapProps } from './types'

export const PinMap = ({ center, pin, onMove, style }: PinMapProps) => {
  const map = useRef<MapView>(null)
  const { latitude, longitude } = center
  const isFirst = useRef(true)
  useEffect(() => {
    if (!isFirst.current)
      map.current?.animateCamera({ center: { latitude, longitude }, heading: 0, pitch: 0, altitude: 5 })
    isFirst.current = false
  }, [latitude, longitude])
  return (
    <MapView
      ref={map}
      provider={PROVIDER_GOOGLE}
      style={style}
      showsUserLocation
      initialRegion={{ ...center, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
      onPress={(event) => onMove(event.nativeEvent.coordinate)}
    >
      {pin && (
        <Marker draggable coordinate={pin} onDragEnd={(event) => onMove(event.nativeEvent.coordinate)} />
      )}
    </MapView>
  )
}
