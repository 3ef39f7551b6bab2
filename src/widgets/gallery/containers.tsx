import { useState } from 'react'
import { View } from 'react-native'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ContainerFlatListWrap } from '../containers/ContainerFlatListWrap'
import { ContainerScrollViewWrap } from '../containers/ContainerScrollViewWrap'
import { FooterBar } from '../containers/FooterBar'
import { FormScreen } from '../inputs/FormScreen'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

const rows = Array.from({ length: 200 }, (_, index) => ({ id: index, name: `Row ${index + 1}` }))

/** Shows the spinner for a second when the sample is pulled down. */
function useRefreshing() {
  const [isLoading, setLoading] = useState(false)
  const onRefresh = () => {
    setLoading(true)
    setTimeout(() => setLoading(false), 1000)
  }
  return { isLoading, onRefresh }
}

export function Containers() {
  const refreshing = useRefreshing()
  const header = <Typography containerStyle="px-4 py-2">Fixed above</Typography>
  return (
    <>
      <Sample name="ContainerScrollViewWrap">
        <View style={tw`h-72`}>
          <ContainerScrollViewWrap
            {...refreshing}
            ListHeaderComponent={header}
            ListFooterComponent={<Button text="Fixed below" style={tw`m-4`} />}
          >
            {rows.slice(0, 20).map(({ id, name }) => (
              <Typography key={id} containerStyle="py-2">
                {name}
              </Typography>
            ))}
          </ContainerScrollViewWrap>
        </View>
      </Sample>
      <Sample name="ContainerFlatListWrap">
        <View style={tw`h-72`}>
          <ContainerFlatListWrap
            {...refreshing}
            data={rows}
            keyExtractor="id"
            renderItem={({ item }) => <Typography containerStyle="py-2">{item.name}</Typography>}
          />
        </View>
      </Sample>
      <Sample name="FormScreen">
        <View style={tw`h-72`}>
          <FormScreen
            title="One way on"
            description="The fields scroll below this."
            button={{ text: 'Next' }}
          />
        </View>
      </Sample>
      <Sample name="FooterBar">
        <FooterBar wraps>
          <Typography containerStyle="grow">Rp 100.000</Typography>
          <Button text="Order" />
        </FooterBar>
      </Sample>
    </>
  )
}
