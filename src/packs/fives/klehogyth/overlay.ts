// Zantruvel in the turn order, and what the screen tells of him.
import { crisp } from '../../../art/canvas.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { coneSkill } from '../../../battle/stats.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { TUNING } from '../../../core/tuning.ts'
import { fivesUi } from '../overlay.ts'
import { VIOLET } from '../stage.ts'
import { ART, lordArt, lordAt, PALE } from './lord-figure.ts'
import { lordOf } from './spirit.ts'

const strikes = (lord: BattleUnit) =>
  gauge(
    'Удары Зантрувел',
    lord.flags.hits,
    TUNING.klMax,
    'Столько раз дух ударит в свой ход. Чем их больше, тем раньше он ходит.',
  )

onScreen('lord', {
  frame: VIOLET,
  spot(ui) {
    const { x, y, s } = lordAt(ui)
    return { x, y: y - 0.55 * s }
  },
  face(ui, c, u, x, y, size) {
    const sky = c.createLinearGradient(0, y, 0, y + size)
    sky.addColorStop(0, '#5a3aa8')
    sky.addColorStop(1, '#1a0e3a')
    c.fillStyle = sky
    c.fillRect(x, y, size, size)
    // The part of the picture that falls into the square.
    const k = (1.2 * size) / ART.h
    crisp(c, () => c.drawImage(lordArt(), 0, (0.05 * size) / k, ART.w, size / k, x + (size - ART.w * k) / 2, y, ART.w * k, size))
    const lord = ui.bt?.five?.lord
    c.fillStyle = 'rgba(4, 6, 20, 0.8)'
    c.fillRect(x, y, 16, 10)
    ui.text(`×${lord?.u === u ? lord.hits : u.flags.hits}`, x + 1, y, { size: 9, bold: true, col: PALE })
  },
  summary: ({ flags }) => `Ударов в свой ход: ${flags.hits ?? 0}`,
  states: (u) => [strikes(u)],
})

onScreen('klehogyth', {
  lastTags(u, battle) {
    const lord = lordOf(battle, u)
    return [!battle.over && lord && `Удары ${lord.flags.hits}`]
  },
  states(u, battle) {
    const lord = lordOf(battle, u)
    return [lord && strikes(lord), u.flags.somnus && { name: coneSkill(u), text: 'Следующий ход Зантрувел сильнее.' }]
  },
  events: {
    lord(ui, { u, on, hits = 0 }, bt) {
      const five = fivesUi(ui)
      const { lord } = five
      if (on) {
        five.lord = { u, hits, t: 0, a: 0, zap: 0, leaving: false }
        shout(bt, 'ВАРДОСТ', 'Клехогит призывает духа', VIOLET, 0.9)
        ui.sfx('warp')
      } else if (lord?.u !== u) return
      else if (on === false) lord.leaving = true
      else {
        if (hits > lord.hits) lord.zap = 0.4
        lord.hits = hits
      }
    },
  },
})
