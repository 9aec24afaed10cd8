// Before the first fight of a run the player is offered a higher speed.
import { W } from '../../../../shell/constants.ts'
import { storeOptions } from '../../../../shell/options.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yesNo } from '../../../../world/saves/checks.ts'
import { yurm } from '../../run/record.ts'
import { savedFields } from '../../run/stored.ts'

const FAST = 3
const BOX = { x: (W - 340) / 2, y: 166, w: 340, h: 132 }
const ANSWERS = ['Включить ×3', 'Оставить']

savedFields('record', { speedAsked: yesNo })

/** Offers the highest speed, once for each save, and goes on. */
export function offerSpeed(ui: UI, then: () => void): void {
  const record = ui.game && yurm(ui.game)
  if (!record || record.speedAsked || ui.options.battleSpeed >= FAST) return then()
  record.speedAsked = true
  const answer = (at: number): void => {
    ui.drop(offer)
    if (at === 0) {
      ui.options.battleSpeed = FAST
      storeOptions(ui.options)
    }
    ui.sfx(at === 0 ? 'confirm' : 'select')
    then()
  }
  const offer = ui.push({
    name: 'speed offer',
    asks: true,
    yurm: true as const,
    draw: () => {
      const middle = { align: 'center' } as const
      ui.win(BOX.x, BOX.y, BOX.w, BOX.h, { title: 'Скорость боя' })
      ui.text('Бои режима идут сами. Включить скорость ×3?', W / 2, BOX.y + 28, middle)
      ui.text('Её можно поменять кнопкой в бою.', W / 2, BOX.y + 48, { ...middle, size: 11, col: '#a8b4dc' })
      ANSWERS.forEach((label, i) => {
        ui.button(BOX.x + 20 + 154 * i, BOX.y + 84, 146, 28, label, () => answer(i), { active: i === offer.sel })
      })
    },
    key: (key) => {
      if (key === 'left' || key === 'right') {
        offer.sel = 1 - offer.sel
        ui.sfx('select')
      } else if (key === 'ok') answer(offer.sel)
      else if (key === 'back') answer(1)
    },
  })
}

declare module '../../types.ts' {
  interface YurmRecord {
    /** The higher speed was offered. */
    speedAsked?: boolean
  }
}
