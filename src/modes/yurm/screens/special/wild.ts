// The wild card: the directions for which she counts.
import type { Context } from '../../../../art/canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect } from '../../../../art/shapes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { kept } from '../../../../shell/kept.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import type { UI } from '../../../../shell/ui.ts'
import { sizeFor } from '../../../../shell/widgets/text.ts'
import { yurmBonds } from '../../run/bonds.ts'
import { yurmRun } from '../../run/record.ts'
import { yurmSetWild } from '../../special/actions.ts'
import { yurmSpecial, yurmWildCost, yurmWildMax } from '../../special/state.ts'
import { DIR_BONDS, SPECIAL } from '../../special/table.ts'
import { bondOf } from '../../tables/bonds.ts'
import type { YurmRun } from '../../types.ts'
import { unitName } from '../board/names.ts'
import { K } from '../kit/palette.ts'
import { yurmSpecialSay } from './refusals.ts'

const IN_ROW = 3
const ROWS = Math.ceil(DIR_BONDS.length / IN_ROW)
const CELL = { w: 134, h: 28, across: 142, down: 34 }
const BOX = { x: 92, w: 456, h: 130 + CELL.down * ROWS }
const TOP = Math.round((HGT - BOX.h) / 2)
const GRID = { x: BOX.x + 19, y: TOP + 84 }

function drawHead(ui: UI, c: Context, run: YurmRun): void {
  const game = ui.game!
  const { owner } = SPECIAL.wildcard
  ui.portraitCard(c, lookOf(owner, game), BOX.x + 19, TOP + 22, 48, { soon: true, elem: CHARS[owner].elem })
  const name = unitName(game, owner)
  const two = yurmWildMax(run) > 1
  const line = t(
    `${name} считается членом ${two ? 'двух выбранных связей' : 'выбранной связи'}.`,
    `${inLang(name)} counts for ${two ? 'the two chosen bonds' : 'the chosen bond'}.`,
  )
  ui.text(line, BOX.x + 80, TOP + 28, { size: 12 })
  const cost = yurmWildCost(run)
  const price = t(`Смена в этом узле: ${cost} мон.`, `A change at this node: ${cost} ${cost === 1 ? 'coin' : 'coins'}`)
  ui.text(cost ? price : 'Первая смена в узле бесплатна.', BOX.x + 80, TOP + 48, { size: 11, col: cost ? K.gold : C.ok })
}

export function openYurmWild(ui: UI): OpenScreen {
  const game = ui.game!
  const bonds = kept(ui, () => {
    const run = yurmRun(game)
    return run ? yurmBonds(run) : {}
  })
  const pick = (): void => {
    const refusal = yurmSetWild(game, DIR_BONDS[screen.sel])
    if (refusal) yurmSpecialSay(ui, refusal)
    else ui.sfx('confirm')
  }
  const screen: OpenScreen = ui.push<Screen>({
    name: 'auto-chess wild card',
    asks: true,
    yurm: true,
    still: true,
    tick: () => {
      if (!yurmRun(game)) ui.drop(screen)
    },
    draw: (c) => {
      const run = yurmRun(game)
      if (!run) return
      ui.hit(0, 0, W, HGT, () => {})
      shadeStage(ui, c, 0.5)
      ui.win(BOX.x, TOP, BOX.w, BOX.h, { title: 'Дикая карта', border: K.gold, alpha: 1 })
      drawHead(ui, c, run)
      const most = yurmWildMax(run)
      const chosen = most ? yurmSpecial(run).wild.slice(-most) : []
      const state = bonds()
      const { w, h, across, down } = CELL
      DIR_BONDS.forEach((bond, i) => {
        const [x, y] = [GRID.x + across * (i % IN_ROW), GRID.y + down * Math.floor(i / IN_ROW)]
        const on = chosen.includes(bond)
        rect(c, on ? '#4a3410' : '#141c4a', x, y, w, h)
        ui.frameLine(x, y, w, h, i === screen.sel ? '#ffffff' : on ? K.gold : '#3c4884')
        if (i === screen.sel) ui.frameLine(x - 1, y - 1, w + 2, h + 2, '#ffffff')
        const { name, col } = bondOf(bond)!
        const room = on ? 108 : w - 12
        const size = sizeFor(ui, name, room, 11)
        ui.text(name, x + 7, y + 2, { size, bold: true, col, within: room })
        const { n = 0, next } = state[bond] ?? {}
        ui.text(`${n}${next ? ` / ${next}` : ''}`, x + 7, y + 15, { size: 9, col: C.sub })
        if (on) ui.diamond(x + w - 10, y + h / 2, 4, K.gold, '#1a1206')
        ui.hit(x, y, w, h, () => {
          screen.sel = i
          pick()
        })
      })
      ui.button(W / 2 - 60, TOP + BOX.h - 36, 120, 24, 'Закрыть', () => ui.pop(), { size: 11 })
    },
    key: (key) => {
      const { length } = DIR_BONDS
      const by = { left: -1, right: 1, up: -IN_ROW, down: IN_ROW, ok: 0, back: 0 }[key ?? 'ok']
      if (key === 'ok') pick()
      else if (key === 'back') ui.pop()
      else if (by) {
        screen.sel = (screen.sel + by + length) % length
        ui.sfx('select')
      }
    },
  })
  return screen
}
