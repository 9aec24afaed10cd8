// Colours are `#rrggbb` texts: mixing them, and the inks that the painters share.

/** Outlines are blended toward it. */
export const INK = '#150e1c'
export const LASH = '#24161f'
export const MOUTH = '#b44c58'

export function rgb(colour: string): [red: number, green: number, blue: number] {
  const value = Number.parseInt(colour.slice(1, 7), 16)
  return [value >> 16, (value >> 8) & 255, value & 255]
}

/** Three channels, fractions allowed, as a colour. */
export function toHex(red: number, green: number, blue: number): string {
  const value = (Math.round(red) << 16) | (Math.round(green) << 8) | Math.round(blue)
  return `#${value.toString(16).padStart(6, '0')}`
}

/** `from` blended toward `to` by the share `t`. */
export function mix(from: string, to: string, t: number): string {
  const [red, green, blue] = rgb(from)
  const [toRed, toGreen, toBlue] = rgb(to)
  return toHex(red + (toRed - red) * t, green + (toGreen - green) * t, blue + (toBlue - blue) * t)
}

/** A shade toward a deep violet. */
export const dark = (colour: string, t: number): string => mix(colour, '#2a1c40', t)

/** A highlight toward a warm white. */
export const light = (colour: string, t: number): string => mix(colour, '#fff8ec', t)
