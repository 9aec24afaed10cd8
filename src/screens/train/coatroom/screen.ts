// The coatroom, where the player helps the conductor choose what to wear.
import { hidreskanOutfitLook } from '../../../art/people/look-of.ts'
import { HIDRESKAN_OUTFITS } from '../../../core/content/wardrobe.ts'
import { extend } from '../../../core/extend.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { garment } from './garments.ts'
import { Model } from './model.ts'
import { hidreskanOwns, hidreskanSetScenes, hidreskanState, hidreskanWear, hidreskanWorn } from './outfits.ts'
import { type Coatroom, drawPanel } from './panel.ts'
import { drawMirror, drawRoom } from './room.ts'

/**
 * The rack's middle, the distance between garments, and how many spare outfits hang there at most.
 */
const RACK = { x: 68, y: 84, step: 52, hooks: 2 }
const HINTS: readonly Hint[] = [
  ['←→', 'Костюм'],
  ['↑↓', 'Переключатель'],
  ['Enter', 'Сменить'],
  ['Esc', 'Выйти'],
]

/** `done` is called when it closes, or at once when it refuses a guest. */
function openCoatroom(ui: UI, done?: () => void): Screen | undefined {
  const { game } = ui
  // A refused guest gets `done` at once, because no screen is pushed whose closing could call it
  // later and the caller would be left waiting.
  if (!game || game.foreign) {
    ui.sfx('deny')
    ui.toast('Наряд проводнику выбирает хозяин Экспресса.')
    done?.()
    return undefined
  }
  const ids = Object.keys(HIDRESKAN_OUTFITS)
  const model = new Model(hidreskanWorn(game))
  // Counts changes of outfit during this visit. All outfits share it, so after one change the next
  // outfit begins with its second line.
  let wears = 0
  const room: Coatroom = {
    game,
    ids,
    sel: ids.indexOf(model.shown),
    row: 0,
    pick: (index) => {
      // Covers both ends of the list, since ids[-1] and ids[ids.length] are undefined; the
      // selection stops there instead of wrapping round.
      if (!ids[index] || index === room.sel) return
      room.sel = index
      ui.sfx('select')
      model.turnTo(ids[index])
    },
    wear: () => {
      const id = ids[room.sel]
      const { how, wear } = HIDRESKAN_OUTFITS[id]
      const owned = hidreskanOwns(game, id)
      if (!owned) ui.toast(how ?? 'Этого костюма пока нет в гардеробной.')
      // One refusal sound serves both cases, but a missing outfit has already been explained by
      // the toast, while a worn one needs no words.
      if (!owned || hidreskanWorn(game) === id) return ui.sfx('deny')
      hidreskanWear(game, id)
      ui.sfx('sparkle')
      // Arguments are evaluated from left to right, so the line is picked before the counter
      // grows: with three lines the first change uses wear[0] and passes 1, and the fourth uses
      // wear[0] again and passes 4.
      model.rejoice(game.fill(wear[wears % wear.length]), ++wears)
    },
    toggleScenes: () => {
      hidreskanSetScenes(game, !hidreskanState(game).scenes)
      ui.sfx('select')
    },
  }
  return ui.push({
    name: 'coatroom',
    full: true,
    // Both Esc and the close button pop the screen, so `done` is left to this hook rather than
    // called at either place.
    onClose: () => done?.(),
    tick: (dt) => model.tick(dt),
    draw: (c) => {
      drawRoom(c)
      drawMirror(c, hidreskanOutfitLook(model.shown))
      // Leaves out the outfit the model is showing, so it does not hang on the rack at the same
      // time. The first two owned ones in table order get the hooks.
      const spare = ids.filter((id) => id !== model.shown && hidreskanOwns(game, id)).slice(0, RACK.hooks)
      // Garments are centred on the rack: a single one hangs at 68, two at 42 and 94.
      for (const [i, id] of spare.entries())
        garment(c, hidreskanOutfitLook(id), RACK.x + RACK.step * (i - (spare.length - 1) / 2), RACK.y)
      model.draw(ui, c)
      drawPanel(ui, c, room)
      ui.plate(12, 10, 'Гардеробная комната Хидрескан')
      ui.closeBtn(608, 10, () => ui.pop())
      ui.hints(HINTS, 14, 462)
    },
    key: (key) => {
      const sideways = key === 'left' || key === 'right'
      if (key === 'back') ui.pop()
      else if (key === 'up' || key === 'down') {
        // Up and down name a row directly instead of stepping, so pressing up twice stays on the
        // cards, and the sound plays just when the row changes.
        const row = key === 'up' ? 0 : 1
        if (row !== room.row) ui.sfx('select')
        room.row = row
      } else if (room.row === 1 && (sideways || key === 'ok')) room.toggleScenes()
      else if (sideways) room.pick(room.sel + (key === 'left' ? -1 : 1))
      else if (key === 'ok') room.wear()
    },
  })
}

const coatroom = extend(UI, {
  // Passes finishPending as `done`, so that it runs both after a normal visit and after a refusal.
  openUi_coatroom(): void {
    openCoatroom(this, () => this.finishPending())
  },
})

/**
 * Derives the added method's type from the code above, and the merged interface lets callers see
 * it on UI without a second signature to maintain.
 */
type CoatroomOps = typeof coatroom
declare module '../../../shell/ui.ts' {
  interface UI extends CoatroomOps {}
}
