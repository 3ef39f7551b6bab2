import { View } from 'react-native'
import { IcPlusCircle, IcSearch } from '@/asset/icons/actions'
import { colors, tw } from '@/theme'
import { Button } from '../buttons/Button'
import { ButtonNew } from '../buttons/ButtonNew'
import { ButtonWithIcon } from '../buttons/ButtonWithIcon'
import { RoundButton } from '../buttons/RoundButton'
import { TextButton } from '../buttons/TextButton'
import { HeartButton } from '../hearts/HeartButton'
import { Sample } from './Sample'

export const Buttons = () => (
  <>
    <Sample name="Button">
      <Button text="Continue" />
      <Button text="Continue" disabled marginTop={12} />
      <Button text="Continue" isLoading marginTop={12} />
      <Button text="Change date" onlyBorder marginTop={12} />
      <Button text="Change date" onlyBorder disabled marginTop={12} />
      <Button text="Search" leftIcon={<IcSearch stroke={colors.white} />} marginTop={12} />
    </Sample>
    <Sample name="ButtonNew">
      <View style={tw`gap-3`}>
        <ButtonNew>Save</ButtonNew>
        <ButtonNew disabled>Save</ButtonNew>
        <ButtonNew mode="ghost" leftIcon={<IcPlusCircle />}>
          Add a destination that has quite a long name to it
        </ButtonNew>
        <ButtonNew mode="link">Skip</ButtonNew>
        <ButtonNew full={false}>As wide as its label</ButtonNew>
      </View>
    </Sample>
    <Sample name="RoundButton, HeartButton">
      <View style={tw`flex-row rounded-3 bg-blue p-4`}>
        <RoundButton icon={<IcSearch stroke={colors.blue50} />} label="Search" onPress={() => {}} />
        <HeartButton name="Ubud" isSaved={false} onPress={() => {}} />
        <HeartButton name="Ubud" isSaved onPress={() => {}} />
      </View>
    </Sample>
    <Sample name="TextButton">
      <TextButton text="Resend OTP" />
      <TextButton text="Resend OTP" iconRefresh />
      <TextButton text="Resend OTP in" subText="00 : 42" disabled textStyle={{ color: colors.black40 }} />
    </Sample>
    <Sample name="ButtonWithIcon">
      <View style={tw`flex-row items-center gap-3`}>
        <ButtonWithIcon text="Add Review" leftIcon iconSource={<IcPlusCircle />} />
        <ButtonWithIcon text="Refresh" rightIcon iconRightProps={{ name: 'ios-refresh', size: 16 }} />
      </View>
    </Sample>
  </>
)
