// Loading and writing the save slots.
import { extend } from '../../core/extend.ts'
import { isEn } from '../../core/language.ts'
import { Game } from '../../world/game.ts'
import { isNewerState } from '../../world/saves/stored-state.ts'
import { UI } from '../ui.ts'
import { latestSlot, mirrorAllSaves, mirrorSave, NEWER_SAVE, readSlot, type Slot, writeSlot } from './store.ts'

/** How near an anchor has to be for saving by hand. */
const ANCHOR_REACH = 3

const slots = extend(UI, {
  mirrorAllSaves,
  latestSlot,

  /** Continues a stored game. A record that can't be played says so and leaves everything as it was. */
  loadGame(slot: Slot): boolean {
    const record = readSlot(slot)
    if (!record) return false
    const refuse = (why: string): boolean => {
      this.sfx('deny')
      this.toast(why)
      return false
    }
    if (isNewerState(record.state)) return refuse(NEWER_SAVE)
    let game: Game
    try {
      game = new Game({ state: record.state })
    } catch (error) {
      console.error(error)
      return refuse('Сохранение повреждено: игра не загружена')
    }
    this.game = game
    this.screens = []
    this.dlg = undefined
    this.enterField()
    this.toast(`Загружено: ${slot === 'auto' ? 'автосохранение' : `блок ${slot}`}`)
    return true
  },

  /** Stores the running game; false when there is nothing to store now or the store refuses. */
  writeSave(slot: Slot): boolean {
    return !this.game?.battle && this.storeGame(slot)
  },

  /** Stores the game before the page goes. One that is left in a fight on the field begins again in front of the enemy. */
  keepGame(): void {
    const { game } = this
    if (!game || this.mode === 'title') return
    const { battleCtx, guest, replay } = game
    const fight = (battleCtx?.ent || battleCtx?.fromScript) && !guest && !replay ? battleCtx : undefined
    // Every way on from a defeat begins with a rest.
    if (fight?.lost) game.rest()
    if (fight && game.battle) this.storeGame('auto')
    else this.autosave()
  },

  storeGame(slot: Slot): boolean {
    const { game } = this
    if (!game) return false
    const record = {
      date: new Date().toLocaleString(isEn() ? 'en-US' : 'ru-RU', { hourCycle: 'h23' }),
      summary: game.summary(),
      state: game.serialize(),
    }
    if (!writeSlot(slot, record)) return false
    mirrorSave(slot, record)
    return true
  },

  /** The saves that the game makes by itself. The player is told when the store begins to refuse them. */
  autosave(): void {
    const { game } = this
    const refused = !this.writeSave('auto') && !(game?.battle || game?.guest || game?.replay)
    if (refused && !this.autosaveRefused) this.toast('Автосохранение не записано: хранилище переполнено или недоступно')
    this.autosaveRefused = refused
  },

  /** One line about a slot. */
  slotNote(slot: Slot): string {
    const summary = readSlot(slot)?.summary
    return summary ? `${summary.name} · ур. ${summary.lvl} · ${summary.where.split(': ').at(-1)}` : ''
  },

  /** By hand one saves in safe places and near anchors. */
  canSaveHere(): boolean {
    const { game } = this
    if (!game?.map) return false
    const { x, y } = game.player
    return Boolean(
      game.map.def.safe ||
        game.map.ents.some((ent) => ent.kind === 'anchor' && Math.abs(ent.x - x) + Math.abs(ent.y - y) <= ANCHOR_REACH),
    )
  },
})

type Slots = typeof slots
declare module '../ui.ts' {
  interface UI extends Slots {
    /** The store refused the last autosave. */
    autosaveRefused?: boolean
  }
}
