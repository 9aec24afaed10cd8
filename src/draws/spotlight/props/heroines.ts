// The convention's three heroines and the colours of the spotlight's film.
import type { Look } from '../../../art/people/look.ts'
import { lookOf as wornLook } from '../../../art/people/look-of.ts'
import type { Game } from '../../../world/game.ts'
import { guise } from '../../convention/guises.ts'
import { COL } from '../../convention/tromito.ts'

/** By rarity: beams and frames, and the flashes that are hotter than they. */
export const RCOL: Readonly<Record<number, string>> = { 3: '#6aa8ff', 4: '#c08aff', 5: '#ffd060' }
export const RHOT: Readonly<Record<number, string>> = { 3: '#e0eeff', 4: '#f4e4ff', 5: '#fff2c8' }

/** The heroines' own colours. */
export const HER = COL

export const heroine = (id: string): boolean => id in HER

/** Guests come as the player has dressed them, and the heroines in the guise of the dark or of the spotlight. */
export const lookOf = (id: string, game: Game | undefined, lit: boolean): Look =>
  heroine(id) ? guise(id, lit) : wornLook(id, game)
