// The ways into the room's screens: from the events page and from the scenes.
import { extend } from '../../../../core/extend.ts'
import { t } from '../../../../core/language.ts'
import { UI } from '../../../../shell/ui.ts'
import type { PendingOf } from '../../../../world/script.ts'
import { roomStars } from '../rules/furnishing.ts'
import { roomQuestSync } from '../rules/progress.ts'
import { EarlyAccess } from './early.ts'
import { RoomEvent } from './event.ts'
import { ALL_STARS, say } from './parts.ts'
import { Stands } from './stands.ts'

export function openRoomEarly(ui: UI): void {
  if (ui.game) ui.push(new EarlyAccess(ui, ui.game))
}

/** On that page, else on the hub. A guest only learns how far the host has got. */
export function openRoomEvent(ui: UI, mode?: string, done?: () => void): RoomEvent | null {
  const { game } = ui
  if (!game) return null
  if (game.foreign) {
    const stars = `${roomStars(game)}/${ALL_STARS}★`
    say(ui, 'select', t(`Комната Гробракс обустроена на ${stars}.`, `Grobrax's room is furnished to ${stars}.`))
    done?.()
    return null
  }
  roomQuestSync(game)
  return ui.push(new RoomEvent(ui, game, mode, done))
}

/** Stands count from 0. */
export function openRoomStand(ui: UI, stand = 0, done?: () => void): Stands | null {
  return ui.game ? ui.push(new Stands(ui, ui.game, stand, done)) : null
}

const doors = extend(UI, {
  openUi_roomevent({ mode }: PendingOf<'ui'>): void {
    openRoomEvent(this, mode, () => this.finishPending())
  },

  openUi_roomstand({ stand = 1 }: PendingOf<'ui'>): void {
    openRoomStand(this, stand - 1, () => this.finishPending())
  },
})

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
declare module '../../../../world/script.ts' {
  interface UiFields {
    mode?: string
    stand?: number
  }
}
