// The console that shifts a container, with the field in view; and a messenger thread opened by a scene.
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { HGT, W } from '../../shell/constants.ts'
import { isDirection } from '../../shell/keys.ts'
import { UI } from '../../shell/ui.ts'
import { type CargoStop, laneAt, moveCargo } from '../../world/other-worlds/grethax/lanes.ts'
import type { PendingOf } from '../../world/script.ts'
import { openChats } from '../phone/messenger/screen/screen.ts'
import { JADE } from './colours.ts'

const STOPS: Readonly<Record<CargoStop, string>> = {
  limit: 'Огоньки пульта кончились: дальше контейнер не сдвинуть.',
  cargo: 'Путь занят другим контейнером.',
  player: 'На пути стоит отряд.',
  foe: 'На пути стоит враг.',
}

const BOX = { x: (W - 340) / 2, y: HGT - 16 - 62, w: 340, h: 62 }

const consoles = extend(UI, {
  openUi_lfdispatch(step: PendingOf<'ui'>): void {
    const game = this.game!
    const lane = String(step.lane)
    const { lanes, marks = {} } = game.map.def
    const { min, max } = lanes![lane]
    const mark = Object.values(marks).find((mark) => mark.type === 'dispatch' && mark.lane === lane)
    const title = (mark?.type === 'dispatch' && mark.title) || t('Пульт', 'Console')
    /** Why the container didn't move. */
    let note = ''

    const leave = (): void => {
      this.drop(screen)
      this.sfx('confirm')
      this.finishPending()
    }
    const move = (by: 1 | -1): void => {
      const answer = moveCargo(game, lane, by)
      note = answer === true ? '' : STOPS[answer]
      if (note) this.sfx('deny')
    }

    const screen = this.push({
      name: 'lfdispatch',
      draw: (c) => {
        const { x, y, w, h } = BOX
        this.win(x, y, w, h, { title })
        this.hit(x, y, w, h, () => {})
        const at = laneAt(game, lane)
        for (let i = min; i <= max; i++) {
          const left = x + 16 + 16 * (i - min)
          c.fillStyle = i === at ? JADE : '#3a4450'
          c.fillRect(left, y + 24, 12, 10)
          if (i !== at) this.hit(left - 2, y + 16, 16, 26, () => move(i < at ? -1 : 1))
        }
        const left = x + 24 + 16 * (max - min + 1)
        const lines = this.wrap(note || 'Стрелки двигают контейнер. Enter или Esc: выйти.', x + w - 38 - left, 10)
        lines.forEach((line, i) => {
          this.text(line, left, y + 32 - 7 * lines.length + 13 * i, { size: 10, col: '#e8e4d0' })
        })
        this.closeBtn(x + w - 32, y + 20, leave)
      },
      key: (key) => {
        if (key === 'ok' || key === 'back') leave()
        else if (isDirection(key)) move(key === 'up' || key === 'left' ? -1 : 1)
      },
    })
  },

  openUi_lfchat({ who }: PendingOf<'ui'>): void {
    const chat = openChats(this, who)
    if (chat) chat.onClose = () => this.finishPending()
    else this.finishPending()
  },
})

type Consoles = typeof consoles
declare module '../../shell/ui.ts' {
  interface UI extends Consoles {}
}
