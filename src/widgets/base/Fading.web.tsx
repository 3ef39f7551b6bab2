export { TouchableOpacity as Fading } from 'react-native'
