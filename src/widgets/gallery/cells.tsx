import { useState } from 'react'
import { View } from 'react-native'
import { IcInfo } from '@/asset/icons/states'
import { tw } from '@/theme'
import { BalanceCell } from '../cells/BalanceCell'
import { CheckBoxCell } from '../cells/CheckBoxCell'
import { ChoiceRow } from '../cells/ChoiceRow'
import { DayCell } from '../cells/DayCell'
import { LabelFilterCell } from '../cells/LabelFilterCell'
import { LabelIconCell } from '../cells/LabelIconCell'
import { LabelPlaceCell } from '../cells/LabelPlaceCell'
import { MenuRow } from '../cells/MenuRow'
import { OptionFilterCell } from '../cells/OptionFilterCell'
import { RadioButtonOptionCell } from '../cells/RadioButtonOptionCell'
import { SearchFilterCell } from '../cells/SearchFilterCell'
import { SubCategoryCell } from '../cells/SubCategoryCell'
import { TicketPart, TicketPerforation } from '../cells/TicketCard'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

const chips = tw`flex-row flex-wrap gap-2`

export function Cells() {
  const [chosen, choose] = useState(0)
  return (
    <>
      <Sample name="SearchFilterCell">
        <View style={chips}>
          {['Nature', 'Beach', 'Food and Drink'].map((label, index) => (
            <SearchFilterCell
              key={label}
              label={label}
              selected={index === chosen}
              onPress={() => choose(index)}
            />
          ))}
          <SearchFilterCell label="Trending" disabled />
        </View>
      </Sample>
      <Sample name="OptionFilterCell">
        <View style={chips}>
          <OptionFilterCell label="Highest rating" selected />
          <OptionFilterCell label="Nearest distance" />
        </View>
      </Sample>
      <Sample name="DayCell">
        <View style={chips}>
          <DayCell title="M" />
          <DayCell title="T" active />
          <DayCell title="W" selected />
          <DayCell title="T" disabled />
          <DayCell title="F" selected disabled />
        </View>
      </Sample>
      <Sample name="SubCategoryCell, CheckBoxCell, RadioButtonOptionCell">
        <SubCategoryCell title="Waterfall" active />
        <SubCategoryCell title="A place whose name is so long that it needs a second line of text" />
        <CheckBoxCell title="08:00 - 10:00" desc="Monday, Tuesday, Wednesday" active />
        <CheckBoxCell title="I provide nothing" />
        <RadioButtonOptionCell label="Cooking class" active />
        <RadioButtonOptionCell label="Workshop" />
      </Sample>
      <Sample name="MenuRow">
        <MenuRow
          icon={<IcInfo />}
          title="Edit business information"
          desc="Name, photo, contact and business certification"
          onPress={() => choose(0)}
        />
        <MenuRow title="Log out" color="red" end={null} onPress={() => choose(0)} />
      </Sample>
      <Sample name="BalanceCell">
        <BalanceCell amount="Rp1.250.000" />
      </Sample>
      <Sample name="ChoiceRow">
        <ChoiceRow role="radio" isMarkFirst active label="The traveller asked for it" />
        <ChoiceRow role="radio" label="All order status" />
      </Sample>
      <Sample name="LabelFilterCell, LabelPlaceCell, LabelIconCell">
        <LabelFilterCell label="Sort by" />
        <LabelFilterCell label="Security guarantee" onPress={() => choose(0)} />
        <LabelPlaceCell title="Name" />
        <LabelPlaceCell title="Website" optional textRight="Max. 3" />
        <LabelIconCell title="Facilities" icon={<IcInfo />} />
        <LabelIconCell title="Preparation" />
      </Sample>
      <Sample name="TicketPart, TicketPerforation">
        <TicketPart end="top">
          <Typography>Coffee cupping in Ubud</Typography>
        </TicketPart>
        <TicketPerforation />
        <TicketPart end="bottom">
          <Typography type="xSmall-Regular">2 tickets issued</Typography>
        </TicketPart>
        <View style={tw`h-4`} />
        <TicketPart end="top" ground="blue50" edge="blue50">
          <Typography color="white">Rp 25.000,-</Typography>
        </TicketPart>
        <TicketPerforation ground="blue50" next="white" />
        <TicketPart end="bottom">
          <Typography type="xSmall-Regular">Valid until 31 December 2026</Typography>
        </TicketPart>
      </Sample>
    </>
  )
}
