// What a task of a shift brings: the same sum for the card that is shown and the card that is played.
import { ROOM_CARDS, ROOM_CREW, type RoomCardDef, type RoomCrewDef } from '../tables/index.ts'
import type { RoomShift, RoomShiftEntry } from './record.ts'

const COMBO_STEP = 1500

export interface CardGain {
  /** The partner's bonus, in percent. */
  percent: number
  /** The combo that the card makes, and what that adds. */
  combo: number
  comboGain: number
  gain: number
}

export const roomPartner = (id: string): RoomCrewDef => ROOM_CREW.find((row) => row.id === id) ?? ROOM_CREW[0]

/** The name of a task that was done, in the language of the moment. */
export const entryName = ({ id, name }: RoomShiftEntry): string => ROOM_CARDS.find((row) => row.id === id)?.name ?? name

export function cardGain(shift: RoomShift, card: RoomCardDef): CardGain {
  const { tag } = roomPartner(shift.partner)
  const percent = tag === 'all' ? 20 : tag === card.tag ? 30 : 0
  const combo = shift.lastTag === card.tag ? shift.combo + 1 : 0
  const comboGain = combo * COMBO_STEP
  return { percent, combo, comboGain, gain: Math.round((card.fund * (100 + percent)) / 100) + comboGain }
}
