import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { IcOnline } from '@/asset/icons/places'
import { translator } from '@/i18n'
import { colors, fonts } from '@/theme'
import type { PictureValue } from '@/widgets/images/files'
import { ImageAlt } from '@/widgets/images/ImageAlt'

interface Props {
  source?: PictureValue
  online?: boolean
  /** The organizer's name. */
  powerby?: string
  style?: StyleProp<ViewStyle>
}

/** The picture of an experience, with the organizer's name and the "Online" badge on it. */
export const CardPicture = ({ source, online, powerby, style }: Props) => (
  <View style={[styles.frame, style]}>
    {!!source && <ImageAlt source={source} style={StyleSheet.absoluteFill} />}
    {online && <OnlineBadge style={styles.badge} />}
    <View style={styles.band}>
      <Text numberOfLines={1} style={styles.by}>
        {translator.t('by')}
      </Text>
      <Text numberOfLines={1} style={styles.organizer}>
        {powerby}
      </Text>
    </View>
  </View>
)

interface BadgeProps {
  label?: ReactNode
  style?: StyleProp<ViewStyle>
}

export const OnlineBadge = ({ label = 'Online', style }: BadgeProps) => (
  <View style={[styles.online, style]}>
    <IcOnline width={14} height={14} />
    <Text style={styles.onlineText}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: colors.iceBlue,
    backgroundColor: colors.iceBlue,
    justifyContent: 'flex-end',
  },
  badge: { position: 'absolute', top: 8, left: 8 },
  online: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 24,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  onlineText: { fontFamily: fonts.poppinsSemibold, fontSize: 11, lineHeight: 14, color: colors.blue50 },
  band: {
    paddingTop: 32,
    paddingBottom: 10,
    paddingHorizontal: 12,
    backgroundImage: 'linear-gradient(rgba(0,0,0,0), rgba(0,0,0,0.4) 50%, rgba(0,0,0,0.68))',
  } as ViewStyle,
  by: { fontFamily: fonts.poppinsRegular, fontSize: 11, lineHeight: 14, color: colors.white },
  organizer: { fontFamily: fonts.poppinsSemibold, fontSize: 12, lineHeight: 16, color: colors.white },
})
