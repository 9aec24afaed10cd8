// A reward for every rank that was ever reached.
import type { Context } from '../../../../art/canvas.ts'
import { rect } from '../../../../art/shapes.ts'
import { fmt } from '../../../../core/format.ts'
import { C, W } from '../../../../shell/constants.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import type { UI } from '../../../../shell/ui.ts'
import { yurmClaimSay, yurmRewardText } from '../../../claims.ts'
import { yurmClaimRank } from '../../meta/claims.ts'
import { yurmMeta, yurmRankBest } from '../../meta/record.ts'
import { META } from '../../meta/table.ts'
import { RANKS } from '../../tables/ranks.ts'
import { K } from '../kit/palette.ts'
import { yurmBoardBack, yurmRankMark } from '../kit/widgets.ts'
import { claimButton, claimState } from './reward.ts'

const BOX = { x: 16, y: 56, w: 608, h: 376 }
const ROW = { x: BOX.x + 10, y: BOX.y + 36, w: BOX.w - 20, h: 34, step: 36 }

function drawRank(ui: UI, c: Context, tier: number, lit: boolean, claim: () => void): void {
  const game = ui.game!
  const { x, w, h } = ROW
  const y = ROW.y + ROW.step * tier
  const open = tier <= yurmRankBest(game).tier
  const { pts, ...goods } = META.rank[tier]
  if (lit) {
    rect(c, 'rgba(255, 212, 113, 0.16)', x, y, w, h)
    rect(c, K.gold, x, y, 2, h)
  }
  c.globalAlpha = open ? 1 : 0.35
  yurmRankMark(ui, tier, x + 24, y + h / 2, 26)
  c.globalAlpha = 1
  ui.text(ui.clip(RANKS[tier].name, 164, 12, true), x + 48, y + 10, { bold: true, col: open ? C.cream : C.dim })
  const text = `${fmt(pts)} очков продвижения, ${yurmRewardText(goods)}`
  ui.text(text, x + 218, y + 11, { size: 10, col: open ? C.cream : C.dim, within: 264 })
  const state = claimState(yurmMeta(game).rankGot.includes(tier), open)
  claimButton(ui, x + w - 96, y + 6, 90, 22, { state, closed: 'Закрыто', lit, claim })
}

export function openYurmRankRewards(ui: UI): OpenScreen {
  const claim = (): void => yurmClaimSay(ui, yurmClaimRank(ui.game!, screen.sel))
  const screen: OpenScreen = ui.push<Screen>({
    name: 'auto-chess rank rewards',
    full: true,
    yurm: true,
    draw: keptPage(ui, (c) => {
      const { x, y, w, h } = BOX
      yurmBoardBack(ui, c)
      ui.plate(16, 14, 'Награды за ранг', { plateSize: 14 })
      ui.win(x, y, w, h)
      ui.text('Ранг', ROW.x + 48, y + 14, { size: 11, col: C.sub })
      ui.text('Награда', ROW.x + 218, y + 14, { size: 11, col: C.sub })
      META.rank.forEach((_, tier) => {
        // A click anywhere in the row selects it; the button lies on top.
        ui.hit(ROW.x, ROW.y + ROW.step * tier, ROW.w, ROW.h, () => {
          screen.sel = tier
          ui.sfx('select')
        })
        drawRank(ui, c, tier, tier === screen.sel, () => {
          screen.sel = tier
          claim()
        })
      })
      const hints = [
        ['↑↓', 'Ранг'],
        ['Enter', 'Забрать'],
        ['Esc', 'Назад'],
      ] as const
      ui.hints(hints, W / 2, 458, { align: 'center' })
    }),
    key: (key) => {
      if (ui.listNav(screen, key, META.rank.length)) return
      if (key === 'ok') claim()
      else if (key === 'back') ui.pop()
    },
  })
  return screen
}
