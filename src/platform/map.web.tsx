import { divIcon, type LatLng, type Map as LeafletMap, type Marker, map, marker, tileLayer } from 'leaflet'
import { type ComponentRef, useEffect, useRef } from 'react'
import { View } from 'react-native'
import { translator } from '@/i18n'
import type { PinMapProps, Position } from './types'

const tiles = process.env.EXPO_PUBLIC_MAP_TILES

const icon = divIcon({
  className: '',
  html: `<svg data-testid="map-pin" viewBox="0 0 24 24" width="36" height="36">
    <path fill="#E5484D" stroke="#fff" d="M12 .5a7.5 7.5 0 0 0-7.5 7.5c0 6 7.5 15.5 7.5 15.5S19.5 14 19.5 8A7.5 7.5 0 0 0 12 .5z"/>
    <circle cx="12" cy="8" r="2.8" fill="#fff"/></svg>`,
  iconSize: [36, 36],
  iconAnchor: [18, 36],
})

/** How far an arrow key moves the pin, in pixels. */
const steps: Record<string, [x: number, y: number]> = {
  ArrowLeft: [-16, 0],
  ArrowRight: [16, 0],
  ArrowUp: [0, -16],
  ArrowDown: [0, 16],
}

const toPosition = ({ lat, lng }: LatLng): Position => ({ latitude: lat, longitude: lng })

/** The background, a grid. It stays visible if no server for the map's pictures is set. */
const ground = {
  backgroundColor: '#e8eef0',
  backgroundImage:
    'linear-gradient(#fff 2px, transparent 2px), linear-gradient(90deg, #fff 2px, transparent 2px)',
  backgroundSize: '64px 64px',
}

export const PinMap = ({ center, pin, onMove, style }: PinMapProps) => {
  const host = useRef<ComponentRef<typeof View>>(null)
  const view = useRef<LeafletMap>(undefined)
  const shownPin = useRef<Marker>(undefined)
  const move = useRef(onMove)
  move.current = onMove

  useEffect(() => {
    const created = map(host.current as unknown as HTMLElement, {
      attributionControl: !!tiles,
      zoomControl: false,
    })
    if (tiles) tileLayer(tiles).addTo(created)
    created.on('click', (event) => move.current(toPosition(event.latlng)))
    view.current = created
    return () => {
      created.remove()
      shownPin.current = undefined
    }
  }, [])

  useEffect(() => {
    view.current?.setView([center.latitude, center.longitude], 14)
  }, [center.latitude, center.longitude])

  useEffect(() => {
    if (!pin || !view.current) return
    const latLng: [number, number] = [pin.latitude, pin.longitude]
    if (shownPin.current) shownPin.current.setLatLng(latLng)
    else {
      const ground = view.current
      const title = translator.t('label_change_pin')
      const created = marker(latLng, { draggable: true, icon, title }).addTo(ground)
      const tell = () => move.current(toPosition(created.getLatLng()))
      created.on('dragend', tell)
      const element = created.getElement()
      element?.addEventListener('keydown', (event) => {
        const step = steps[event.key]
        if (!step) return
        event.preventDefault()
        const next = ground.latLngToContainerPoint(created.getLatLng()).add(step)
        created.setLatLng(ground.containerPointToLatLng(next))
        ground.panInside(created.getLatLng(), { padding: [48, 48] })
      })
      // Reported when the key is released, so that a long press requests only one address.
      element?.addEventListener('keyup', ({ key }) => steps[key] && tell())
      shownPin.current = created
    }
  }, [pin?.latitude, pin?.longitude])

  return (
    <>
      <link rel="stylesheet" href="/generated/leaflet.css" precedence="default" />
      <View ref={host} testID="map" style={[style, ground as object]} />
    </>
  )
}
