import { fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { service } from '@/navigation/service'
import { Carousel } from './Carousel'
import { ImageViewerPanel } from './ImageViewerPanel'
import { PreviewItem } from './PreviewItem'

const navigate = jest.spyOn(service, 'navigate').mockImplementation(() => {})
const headers = { vodovuvodo: 'one' }

test('a page of a video opens the player, one of a picture does not', async () => {
  await render(
    <ImageViewerPanel
      imageUrls={[
        { url: 'https://api.test/still', type: 2, videoUrl: 'tip.mp4', props: { headers } },
        { url: 'https://api.test/photo', type: 'image', props: { headers } },
      ]}
    />,
  )
  await fireEvent.press(screen.getByRole('button'))
  expect(navigate).toHaveBeenCalledWith('video_player', { uri: { uri: 'tip.mp4', headers }, title: ' ' })
})

test('a preview is as high as its picture asks, and out of sight until that is known', async () => {
  await render(<PreviewItem thumbnail="https://api.test/still" desiredWidth={400} />)
  const size = () => StyleSheet.flatten(screen.root!.props.style)
  expect(size()).toMatchObject({ height: 0 })
  const picture = screen.root!.queryAll(({ props }) => !!props.source)[0]!
  await fireEvent(picture, 'load', { width: 1000, height: 500 })
  expect(size()).toMatchObject({ width: 360, height: 200 })
})

test('a carousel tells which slide it stops at, and a loop does not count its copies', async () => {
  const onSnapToItem = jest.fn()
  await render(
    <Carousel
      loop
      data={['a', 'b', 'c']}
      width={300}
      height={100}
      renderItem={(letter) => <Text>{letter}</Text>}
      onSnapToItem={onSnapToItem}
    />,
  )
  const strip = screen.root!
  for (const slide of [4, 5, 6, 3]) {
    await fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x: slide * 300 } } })
  }
  expect(onSnapToItem.mock.calls.flat()).toEqual([1, 2, 0])
})
