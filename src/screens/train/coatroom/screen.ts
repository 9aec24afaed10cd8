// The coatroom, where the player helps the conductor choose what to wear.
import { hidreskanOutfitLook } from '../../../art/people/look-of.ts'
import { HIDRESKAN_OUTFITS } from '../../../core/content/wardrobe.ts'
import { extend } from '../../../core/extend.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import { garment } from './garments.ts'
import { Model } from './model.ts'
import { type Coatroom, drawPanel } from './panel.ts'
import { drawMirror, drawRoom } from './room.ts'

const RACK = { x: 68, y: 84, step: 52, hooks: 2 }
const HINTS: readonly Hint[] = [
  ['←→', 'Костюм'],
  ['↑↓', 'Переключатель'],
  ['Enter', 'Сменить'],
  ['Esc', 'Выйти'],
]

const coatroom = extend(UI, {
  /** `done` is called when it closes, or at once when it refuses a guest. */
  openCoatroom(done?: () => void): Screen | undefined {
    const { game } = this
    if (!game || game.foreign) {
      this.sfx('deny')
      this.toast('Наряд проводнику выбирает хозяин Экспресса.')
      done?.()
      return undefined
    }
    const ids = Object.keys(HIDRESKAN_OUTFITS)
    const model = new Model(game.hidreskanWorn())
    let wears = 0
    const room: Coatroom = {
      game,
      ids,
      sel: ids.indexOf(model.shown),
      row: 0,
      pick: (index) => {
        if (!ids[index] || index === room.sel) return
        room.sel = index
        this.sfx('select')
        model.turnTo(ids[index])
      },
      wear: () => {
        const id = ids[room.sel]
        const { how, wear } = HIDRESKAN_OUTFITS[id]
        const owned = game.hidreskanOwns(id)
        if (!owned) this.toast(how ?? 'Этого костюма пока нет в гардеробной.')
        if (!owned || game.hidreskanWorn() === id) return this.sfx('deny')
        game.hidreskanWear(id)
        this.sfx('sparkle')
        model.rejoice(game.fill(wear[wears % wear.length]), ++wears)
      },
      toggleScenes: () => {
        game.hidreskanSetScenes(!game.hidreskanState().scenes)
        this.sfx('select')
      },
    }
    return this.push({
      name: 'coatroom',
      full: true,
      onClose: () => done?.(),
      tick: (dt) => model.tick(dt),
      draw: (c) => {
        drawRoom(c)
        drawMirror(c, hidreskanOutfitLook(model.shown))
        const spare = ids.filter((id) => id !== model.shown && game.hidreskanOwns(id)).slice(0, RACK.hooks)
        for (const [i, id] of spare.entries())
          garment(c, hidreskanOutfitLook(id), RACK.x + RACK.step * (i - (spare.length - 1) / 2), RACK.y)
        model.draw(this, c)
        drawPanel(this, c, room)
        this.plate(12, 10, 'Гардеробная комната Хидрескан')
        this.closeBtn(608, 10, () => this.pop())
        this.hints(HINTS, 14, 462)
      },
      key: (key) => {
        const sideways = key === 'left' || key === 'right'
        if (key === 'back') this.pop()
        else if (key === 'up' || key === 'down') {
          const row = key === 'up' ? 0 : 1
          if (row !== room.row) this.sfx('select')
          room.row = row
        } else if (room.row === 1 && (sideways || key === 'ok')) room.toggleScenes()
        else if (sideways) room.pick(room.sel + (key === 'left' ? -1 : 1))
        else if (key === 'ok') room.wear()
      },
    })
  },

  openUi_coatroom(): void {
    this.openCoatroom(() => this.finishPending())
  },
})

type CoatroomOps = typeof coatroom
declare module '../../../shell/ui.ts' {
  interface UI extends CoatroomOps {}
}
