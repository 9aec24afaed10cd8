// The duty shift: four turns of choosing one task out of three, which fill the fund and open the journal.
import type { Game } from '../../../../world/game.ts'
import { ROOM_CARDS, ROOM_LOGS, type RoomCardDef } from '../tables/index.ts'
import { cardGain, roomPartner } from './gains.ts'
import { roomQuestSync } from './progress.ts'
import { newShift, type RoomRecord, type RoomShift, roomOf } from './record.ts'

const HAND = 3
const EVENING_BONUS = 12000

function finish(room: RoomRecord, shift: RoomShift): void {
  shift.evalBonus = EVENING_BONUS
  shift.earned += EVENING_BONUS
  shift.rank = shift.earned >= 52000 ? 'SS' : shift.earned >= 48000 ? 'S' : 'A'
  shift.done = true
  room.fund += shift.earned
  room.shifts++
  // Once all stories are open, they are retold in turn.
  const story = room.logs < ROOM_LOGS.length ? room.logs++ : (room.shifts - 1) % ROOM_LOGS.length
  shift.logUnlocked = ROOM_LOGS[story].id
}

function drawRoomCards(game: Game): RoomCardDef[] {
  const deck = [...ROOM_CARDS]
  const hand: RoomCardDef[] = []
  while (hand.length < HAND && deck.length) hand.push(...deck.splice(Math.floor(game.rng() * deck.length), 1))
  return hand
}

/** Takes the place of whatever shift there was. */
export function startRoomDuty(game: Game, partner: string): RoomShift | null {
  if (game.foreign) return null
  const shift = newShift(roomPartner(partner).id, drawRoomCards(game))
  roomOf(game.state).shift = shift
  return shift
}

export function playRoomDutyCard(game: Game, index: number): RoomShift | null {
  if (game.foreign) return null
  const room = roomOf(game.state)
  const { shift } = room
  const card = shift?.hand[index] ?? shift?.hand[0]
  if (!shift || shift.done || !card) return null
  const { combo, gain } = cardGain(shift, card)
  shift.combo = combo
  shift.lastTag = card.tag
  shift.earned += gain
  shift.history.push({ id: card.id, name: card.name, gain })
  if (shift.turn < shift.maxTurns) {
    shift.turn++
    shift.hand = drawRoomCards(game)
  } else {
    finish(room, shift)
    roomQuestSync(game)
  }
  return shift
}
