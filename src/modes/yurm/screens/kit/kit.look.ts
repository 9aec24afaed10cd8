import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import type { Cost } from '../../types.ts'
import { yurmBoardBack } from './hall.ts'
import { yurmItemIcon, yurmItemLines } from './items.ts'
import { K } from './palette.ts'
import {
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
        ui.win(12, 36, 616, 150, { title: 'Герои и места' })
        yurmDiamond(ui, 70, 106, 44, ui.t)
        yurmCell(ui, c, { id: 'dashas', star: 3 }, 140, 66, 90)
        yurmCell(ui, c, { id: 'hook', star: 2 }, 244, 66, 90, { border: '#ffffff', wrong: true })
        yurmCell(ui, c, { id: 'fogor', star: 4 }, 348, 66, 42)
        yurmCell(ui, c, { id: 'fogor', star: 4 }, 348, 126, 30)
        yurmSlot(ui, c, 420, 66, 90, '+')
        yurmSlot(ui, c, 524, 66, 42, '', true)
        ui.win(12, 206, 616, 84, { title: 'Цены и ранги' })
        for (const cost of [1, 2, 3, 4, 5] as Cost[]) yurmCostChip(ui, 20 + 24 * cost, 244, cost)
        yurmCoin(ui, 210, 250, 14)
        yurmCoin(ui, 246, 250, 7)
        yurmHex(ui, 310, 250, 22, K.gold, '350')
        yurmRankMark(ui, 4, 400, 250, 60)
        yurmHeart(c, 490, 250, 12)
        ui.win(12, 310, 616, 156, { title: 'Предметы' })
        for (const [i, id] of ['knife', 'agBoots', 'gem', 'trash', 'em_glaiklor', 'red', 'key'].entries()) {
          yurmItemIcon(ui, c, { id, sp: i === 1 }, 36 + 84 * i, 336, 40, { rec: i === 0 })
          yurmItemIcon(ui, c, { id, sp: i === 1 }, 84 + 84 * i, 356, 20)
        }
        yurmItemLines({ id: 'meteor', sp: true }).forEach((line, i) => {
          ui.text(line, 36, 396 + 17 * i, { size: 13 })
        })
      },
    })
  }, '1'),
} satisfies Looks
