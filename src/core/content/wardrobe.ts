// What people and phones can wear: outfits of the heroes, costumes of the conductor, phone wallpapers.

export interface OutfitDef {
  /** Whose it is. */
  char: string
  name: string
  /** 5 when absent. */
  rar?: number
  /** In jade. */
  price: number
}

export const OUTFITS: Record<string, OutfitDef> = {}

export interface MascotOutfitDef {
  name: string
  /** 5 when absent. */
  rar?: number
}

export const HIDRESKAN_OUTFITS: Record<string, MascotOutfitDef> = {}

export interface PhoneSkin {
  name: string
  /** 1 to 5; 4 when absent. */
  rar?: number
  quote?: string
  /** How one gets it. */
  how?: string
  /** A wallpaper picture behind the phone's tiles. */
  wall?: string
  /** Top and bottom of the phone's body. */
  win: readonly [string, string]
  /** Top and bottom of a tile, then of the chosen tile. */
  tile: readonly [string, string, string, string]
  /** The line around a tile. */
  edge: string
  /** Top and bottom of the side rail. */
  rail: readonly [string, string]
}

export const PHONE_SKINS: Record<string, PhoneSkin> = {
  express: {
    name: 'Обычный вид',
    rar: 3,
    quote: 'Телефон, каким его выдают в поезде: без украшений, зато заряжен.',
    win: ['#161c4a', '#080b24'],
    tile: ['#1a1f4c', '#0e1230', '#3a3a78', '#262660'],
    edge: '#000',
    rail: ['#0c1036', '#04061a'],
  },
}
