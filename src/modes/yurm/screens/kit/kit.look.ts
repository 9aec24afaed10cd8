import type { Looks } from '../../../../look.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import type { Cost } from '../../types.ts'
import { K } from './palette.ts'

export default {
  'yurm-kit': rich((ui) => {
    ui.push({
      full: true,
      draw(c) {
        ui.yurmBoardBack(c)
        ui.yurmTicker(c, 0, ['СЕРИЯ ПОБЕД ПРИНОСИТ ДОПЛАТУ'])
        ui.yurmDiamond(60, 80, 40, ui.t)
        ui.yurmCell(c, { id: 'dashas', star: 3 }, 120, 40, 64)
        ui.yurmCell(c, { id: 'hook', star: 2 }, 200, 40, 64, { border: '#ffffff', wrong: true })
        ui.yurmCell(c, { id: 'fogor', star: 4 }, 280, 40, 30)
        ui.yurmSlot(c, 320, 40, 64, '+')
        ui.yurmSlot(c, 390, 40, 30, '', true)
        for (const cost of [1, 2, 3, 4, 5] as Cost[]) ui.yurmCostChip(430 + 16 * cost, 40, cost)
        ui.yurmCoin(460, 80, 9)
        ui.yurmCoin(480, 80, 5)
        ui.yurmHex(510, 80, 14, K.gold, '350')
        ui.yurmRankMark(4, 550, 80, 40)
        ui.yurmHeart(c, 590, 80, 7)
        for (const [i, id] of ['knife', 'agBoots', 'gem', 'trash', 'em_glaiklor', 'red', 'key'].entries()) {
          ui.yurmItemIcon(c, { id, sp: i === 1 }, 120 + 40 * i, 130, 24, { rec: i === 0 })
          ui.yurmItemIcon(c, { id, sp: i === 1 }, 120 + 40 * i, 160, 13)
        }
        ui.yurmItemLines({ id: 'meteor', sp: true }).forEach((line, i) => {
          ui.text(line, 120, 200 + 14 * i)
        })
      },
    })
  }, '1'),
} satisfies Looks
