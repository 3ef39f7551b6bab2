import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

/** The least that an app can be: a text, and a tap that shows another. */
function Empty() {
  const [isOpen, open] = useState(false)
  return (
    <View>
      <Pressable role="button" onPress={() => open(true)}>
        <Text>First</Text>
      </Pressable>
      {isOpen && <Text>Second</Text>}
    </View>
  )
}

registerRootComponent(Empty)
