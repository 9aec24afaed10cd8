import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import type { Cost } from '../../types.ts'
import { yurmItemIcon, yurmItemLines } from './items.ts'
import { K } from './palette.ts'
import {
  yurmBoardBack,
  yurmCell,
  yurmCoin,
  yurmCostChip,
  yurmDiamond,
  yurmHeart,
  yurmHex,
  yurmRankMark,
  yurmSlot,
  yurmTicker,
} from './widgets.ts'

export default {
  'yurm-kit': rich((ui) => {
    ui.push({
      full: true,
      draw(c) {
        yurmBoardBack(ui, c)
        yurmTicker(ui, c, 0, ['СЕРИЯ ПОБЕД ПРИНОСИТ ДОПЛАТУ'])
        yurmDiamond(ui, 60, 80, 40, ui.t)
        yurmCell(ui, c, { id: 'dashas', star: 3 }, 120, 40, 64)
        yurmCell(ui, c, { id: 'hook', star: 2 }, 200, 40, 64, { border: '#ffffff', wrong: true })
        yurmCell(ui, c, { id: 'fogor', star: 4 }, 280, 40, 30)
        yurmSlot(ui, c, 320, 40, 64, '+')
        yurmSlot(ui, c, 390, 40, 30, '', true)
        for (const cost of [1, 2, 3, 4, 5] as Cost[]) yurmCostChip(ui, 430 + 16 * cost, 40, cost)
        yurmCoin(ui, 460, 80, 9)
        yurmCoin(ui, 480, 80, 5)
        yurmHex(ui, 510, 80, 14, K.gold, '350')
        yurmRankMark(ui, 4, 550, 80, 40)
        yurmHeart(c, 590, 80, 7)
        for (const [i, id] of ['knife', 'agBoots', 'gem', 'trash', 'em_glaiklor', 'red', 'key'].entries()) {
          yurmItemIcon(ui, c, { id, sp: i === 1 }, 120 + 40 * i, 130, 24, { rec: i === 0 })
          yurmItemIcon(ui, c, { id, sp: i === 1 }, 120 + 40 * i, 160, 13)
        }
        yurmItemLines({ id: 'meteor', sp: true }).forEach((line, i) => {
          ui.text(line, 120, 200 + 14 * i)
        })
      },
    })
  }, '1'),
} satisfies Looks
