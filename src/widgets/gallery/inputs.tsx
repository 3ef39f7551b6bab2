import { useState } from 'react'
import { View } from 'react-native'
import { IcPerson } from '@/asset/icons/people'
import { tw } from '@/theme'
import { Button } from '../buttons/Button'
import { CodeScreen } from '../inputs/CodeScreen'
import { DefaultTextInput } from '../inputs/DefaultTextInput'
import { ErrorInput } from '../inputs/ErrorInput'
import { FormRow } from '../inputs/FormRow'
import { InputDateNew } from '../inputs/InputDateNew'
import { InputPercentageNew } from '../inputs/InputPercentageNew'
import { InputPriceNew } from '../inputs/InputPriceNew'
import { InputTextNew } from '../inputs/InputTextNew'
import { OTPInput } from '../inputs/OTPInput'
import { PasswordInput } from '../inputs/PasswordInput'
import { PhoneInput } from '../inputs/PhoneInput'
import { SelectBoxNew } from '../inputs/SelectBoxNew'
import { useForm } from '../inputs/useForm'
import { TextBox } from '../sheets/TextBox'
import { Typography } from '../text/Typography'
import { Sample } from './Sample'

function Form() {
  const [result, setResult] = useState('')
  const { field, submit, tell } = useForm({ name: '', email: '', phone: '', password: '' })
  const send = () =>
    submit((form) => {
      setResult(JSON.stringify(form))
      tell({ email: 'This address is known already' })
    })
  return (
    <View style={tw`gap-4`}>
      <DefaultTextInput
        {...field('name')}
        label="Name"
        title="Name"
        required
        alphabet
        maxLength={30}
        textInputProps={{ placeholder: 'Name' }}
      />
      <DefaultTextInput
        {...field('email')}
        label="Email"
        textInputProps={{ placeholder: 'wayan@example.com', keyboardType: 'email-address' }}
      />
      <PhoneInput {...field('phone')} label="Phone Number" />
      <PasswordInput
        {...field('password')}
        label="Password"
        required
        textInputProps={{ placeholder: 'Password', onSubmitEditing: send }}
      />
      <Button text="Save" onPress={send} />
      <Typography type="xSmall-Regular">{result}</Typography>
    </View>
  )
}

function Values() {
  const [price, setPrice] = useState(1500000)
  const [date, setDate] = useState<Date>()
  return (
    <View style={tw`gap-3`}>
      <InputPriceNew value={price} onChangeText={setPrice} />
      <InputPriceNew placeholder="Max. Discount" withLeftIcon={false} />
      <InputPercentageNew />
      <View style={tw`flex-row items-center gap-2`}>
        <InputDateNew containerStyle="flex-1" value={date} onChange={setDate} />
        <Typography>-</Typography>
        <InputDateNew containerStyle="flex-1" value="2026-12-24T18:30" />
      </View>
      <FormRow label="Experience" errorProps={['Required']}>
        <SelectBoxNew placeholder="Select experience" />
      </FormRow>
      <SelectBoxNew value="Adult" type="Small-Semibold" leftIcon={<IcPerson />} iconOrientation="none" />
      <SelectBoxNew placeholder="Select by ticket" disabled />
    </View>
  )
}

export const Inputs = () => (
  <>
    <Sample name="useForm, DefaultTextInput, PhoneInput, PasswordInput">
      <Form />
    </Sample>
    <Sample name="DefaultTextInput: messages of the screen, fixed value, locked, lines">
      <DefaultTextInput
        label="Username"
        initialValue="wayan"
        errorProps={['This username is taken', 'Try another one']}
        withMarginBottom
      />
      <DefaultTextInput label="Invitation Code" value="BALI2026" withMarginBottom />
      <DefaultTextInput
        label="Phone Number"
        initialValue="81234567890"
        textInputProps={{ editable: false }}
        withMarginBottom
      />
      <DefaultTextInput label="Address Detail" textInputProps={{ placeholder: 'Street', multiline: true }} />
    </Sample>
    <Sample name="CodeScreen">
      <View style={tw`h-[420px]`}>
        <CodeScreen
          title="OTP code sent!"
          description="Type 1234."
          ask={({ cb }) => cb({ code: 200 })}
          check={(code, { cb }) =>
            cb(code === '1234' ? { code: 200 } : { code: 400, error: { message: 'Wrong code' } })
          }
        />
      </View>
    </Sample>
    <Sample name="OTPInput">
      <OTPInput />
      <OTPInput isErr />
    </Sample>
    <Sample name="InputTextNew">
      <View style={tw`gap-3`}>
        <InputTextNew placeholder="Voucher name" maxLength={15} />
        <InputTextNew placeholder="Email" keyboardType="email-address" borderRadius={99} />
        <InputTextNew placeholder="Quota" keyboardType="number-pad" isError />
        <InputTextNew label="Business Name" errorProps={['This name is taken']} borderRadius={99} />
        <InputTextNew
          label="Provide your review"
          placeholder="Write your full review here"
          maxLength={150}
          multiline
          withMaximize
          minHeight={120}
        />
        <InputTextNew placeholder="Write a reason" multiline minHeight={166} borderRadius={16} withMaximize />
      </View>
    </Sample>
    <Sample name="TextBox, ErrorInput">
      <TextBox placeholder="Write a reply here" />
      <ErrorInput error={['Required']} />
    </Sample>
    <Sample name="InputPriceNew, InputPercentageNew, InputDateNew, SelectBoxNew">
      <Values />
    </Sample>
  </>
)
