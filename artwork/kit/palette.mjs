// The app's own colours and the tints and shades that sit well beside them. From light to dark.

export const blue = {
  mist: '#E8F5FF',
  pale: '#C8E8FF',
  soft: '#8CCBF0',
  light: '#4FAEE0',
  main: '#0080C9',
  deep: '#0069A8',
  dark: '#005A8F',
  night: '#0B3C66',
}
export const yellow = {
  mist: '#FFF8E5',
  pale: '#FFE9B8',
  soft: '#FFD978',
  main: '#FFB600',
  deep: '#EE9C0C',
  dark: '#CF733A',
}
export const green = {
  mist: '#EDF2E4',
  pale: '#D3DFB6',
  soft: '#B3C77F',
  main: '#8BA451',
  deep: '#6F8A42',
  dark: '#4F6C3C',
  night: '#38533A',
}
export const red = {
  mist: '#FFEAEC',
  pale: '#F8C9BF',
  soft: '#E88A78',
  main: '#C34E46',
  deep: '#A33B3A',
  dark: '#7E2C33',
}
export const sand = { mist: '#FFF4E0', pale: '#FBE3BE', main: '#F2CE97', deep: '#DDB077', dark: '#B98652' }
export const wood = { light: '#C98F5A', main: '#A86F42', deep: '#83522F', dark: '#5F3B26' }
export const stone = { light: '#D9CBBB', main: '#BBA994', deep: '#96836F', dark: '#6E5E52' }
export const brick = { light: '#E49A6C', main: '#CF733A', deep: '#AE5830', dark: '#864126' }
export const dusk = {
  light: '#FFC59A',
  rose: '#F19A86',
  plum: '#8A5A83',
  violet: '#4F4A80',
  night: '#1D2C5A',
  dark: '#14204A',
}
export const ink = '#3B2A2A'
export const white = '#FFFFFF'
export const cream = '#FFF9EF'
/** The shaded side of white things. */
export const mist = '#DCE8F0'

/** More colours for clothes. */
export const linen = { main: white, deep: mist }
export const ivory = { main: cream, deep: sand.pale }
export const khaki = { main: sand.dark, deep: '#9A6B43' }
export const denim = { main: blue.dark, deep: blue.night }
export const rose = { main: red.soft, deep: '#D4705F' }
export const black = { main: '#3A3033', deep: '#2A2225' }

/** Skin with its shade and its blush. */
export const skins = {
  light: { main: '#F3C39C', shade: '#E0A57C', blush: '#EE9580' },
  warm: { main: '#DFA274', shade: '#C78657', blush: '#D9775F' },
  tan: { main: '#C58555', shade: '#A96B40', blush: '#BC5F49' },
  deep: { main: '#965D3B', shade: '#7B482C', blush: '#93432F' },
}

export const hair = { black: '#2E2527', brown: '#51342B', grey: '#A9A3A0' }
