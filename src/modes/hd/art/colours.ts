// The colours that the arena's painters share.

/** Red, green and blue by element, and of healing. */
export const HD_ELEM_RGB: Readonly<Record<string, string | undefined>> = {
  phys: '224,224,224',
  fire: '255,106,48',
  ice: '138,223,255',
  elec: '192,122,255',
  wind: '95,224,168',
  quant: '138,122,255',
  imag: '255,216,80',
  heal: '134,227,154',
}

/** The colour of an element at an opacity. */
export const rgb = (elem: string | undefined, alpha: number): string =>
  `rgba(${HD_ELEM_RGB[elem ?? 'phys'] ?? HD_ELEM_RGB.phys},${alpha.toFixed(3)})`

type RiftColours = readonly [glow: string, ring: string, sparkA: string, sparkB: string]

const VOMA: RiftColours = ['rgba(176,80,255,0.55)', 'rgba(200,120,255,0.9)', '#ffb0ff', '#b050ff']

/** By the threat that comes out of it. */
export const HD_RIFT_COL: Readonly<Record<string, RiftColours | undefined>> = {
  voma: VOMA,
  thyplazhu: ['rgba(120,170,255,0.55)', 'rgba(170,210,255,0.9)', '#e8f0ff', '#6a9aff'],
  automaton: ['rgba(255,120,60,0.55)', 'rgba(255,160,90,0.9)', '#ffe0a0', '#ff6a30'],
  winter: ['rgba(120,220,255,0.55)', 'rgba(190,240,255,0.9)', '#ffffff', '#8adfff'],
}

export const riftColours = (threat: string): RiftColours => HD_RIFT_COL[threat] ?? VOMA
