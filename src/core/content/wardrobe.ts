// What people and phones can wear: outfits of the heroes, costumes of the conductor, phone wallpapers.

export interface OutfitDef {
  name: string
  /** In jade. */
  price: number
}

export const OUTFITS: Record<string, OutfitDef> = {}

export interface MascotOutfitDef {
  name: string
}

export const HIDRESKAN_OUTFITS: Record<string, MascotOutfitDef> = {}

export interface PhoneSkin {
  name: string
}

export const PHONE_SKINS: Record<string, PhoneSkin> = {}
