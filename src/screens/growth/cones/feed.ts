// Spare cones as experience: choosing them, and the question before valuable ones go.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { CONES } from '../../../core/content/cones.ts'
import { fmt } from '../../../core/format.ts'
import { t } from '../../../core/language.ts'
import { C, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawCursor, drawGrid, type Grid, gridStep } from '../../../shell/widgets/grid.ts'
import { paragraph } from '../../../shell/widgets/paragraph.ts'
import { ask, refuse } from '../../../shell/widgets/question.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { ASC } from '../../../world/growth/asc-table.ts'
import { coneCredits, coneFeedExp, coneFeedRisky, coneFree, coneOf, coneToCap } from '../../../world/growth/cone-levels.ts'
import type { ConeScreen } from './cone-screen.ts'

const BOX = { x: 36, y: 44, w: 568, h: 396 }
const GRID: Grid = { x: BOX.x + 20, y: BOX.y + 26, w: BOX.w - 38, cols: 8, rows: 3, rowH: 102 }
const CARD = { w: 57, h: 80 }
const NAMED = 3

function drawFodder(ui: UI, c: Context, { id, sup, lvl = 1 }: ConeItem, x: number, y: number, chosen: boolean): void {
  const { w, h } = CARD
  Gfx.drawConeCard(c, id, x, y, w, h, { lvl, sup, supBadge: true })
  if (chosen) {
    c.fillStyle = 'rgba(24, 120, 62, 0.6)'
    c.fillRect(x, y, w, h)
    ui.text('✓', x + w / 2, y + 24, { size: 28, bold: true, align: 'center', col: '#e4ffe8' })
  }
  const exp = ASC.coneFodder[CONES[id].rarity]
  ui.text(`+${fmt(exp)}`, x + w / 2, y + h + 5, { size: 10, align: 'center', col: chosen ? C.ok : C.sub })
}

/** Changes only the choice of the cone screen: nothing is spent here. */
export function openConeFeed(ui: UI, host: ConeScreen, cone: ConeItem): void {
  const { game } = host
  const free = kept(ui, () => coneFree(game, cone))
  const summary = kept(ui, () => {
    const exp = coneFeedExp(game, host.feed)
    return `Выбрано: ${host.feed.length} · опыт +${fmt(exp)} · кредиты ×${fmt(coneCredits(exp))}`
  })
  const close = (): void => void ui.pop()
  const toggle = ({ uid }: ConeItem): void => {
    if (host.feed.includes(uid)) {
      host.feed = host.feed.filter((other) => other !== uid)
      ui.sfx('cancel')
    } else if (host.gain() >= coneToCap(game, cone)) refuse(ui, 'Опыта уже хватает до предела.')
    else {
      host.feed.push(uid)
      ui.sfx('select')
    }
  }
  const screen = ui.push({
    name: 'cone fodder',
    sc: { top: 0 },
    draw: (c) => {
      const { x, y, w, h } = BOX
      screen.sel = Math.max(0, Math.min(screen.sel, free().length - 1))
      ui.win(x, y, w, h, { title: 'Конусы на опыт', alpha: 1 })
      ui.closeBtn(x + w - 30, y - 10, close)
      drawGrid(ui, GRID, free(), screen, (fodder, index, left, top) => {
        drawFodder(ui, c, fodder, left, top, host.feed.includes(fodder.uid))
        if (index === screen.sel) drawCursor(ui, left, top, CARD.w, CARD.h)
        ui.hit(left, top, CARD.w, CARD.h + 16, () => {
          screen.sel = index
          toggle(fodder)
        })
      })
      ui.text(summary(), x + 20, y + h - 50, { bold: true })
      const warning = 'Вложенное в потраченный конус не возвращается. Надетые здесь не показаны.'
      paragraph(ui, warning, x + 20, y + h - 32, w - 140, 2, { size: 10, col: C.sub })
      ui.button(x + w - 114, y + h - 47, 96, 28, 'Готово', close, { active: true })
    },
    key: (key, code) => {
      const cones = free()
      const to = gridStep(key, screen.sel, GRID.cols, cones.length)
      if (key === 'back' || code === 'KeyC') close()
      else if (key === 'ok' && cones[screen.sel]) toggle(cones[screen.sel])
      else if (to !== undefined) {
        screen.sel = to
        ui.sfx('select')
      }
    },
  })
}

export function openConeFeedConfirm(ui: UI, host: ConeScreen, cone: ConeItem): void {
  const { game } = host
  const valuable = host.feed.filter((uid) => coneFeedRisky(game, [uid]))
  const names = valuable.slice(0, NAMED).map((uid) => CONES[coneOf(game, uid)!.id].name)
  const others = valuable.length > NAMED ? ` ${t('и ещё', 'and another')} ${valuable.length - NAMED}` : ''
  ask(ui, {
    name: 'valuable fodder',
    title: 'Потратить ценные конусы?',
    body: {
      w: 460,
      h: 134,
      draw: (_c, _x, y) => {
        const below = paragraph(ui, names.join(', ') + others, W / 2, y + 26, 424, 2, { size: 11, align: 'center' })
        ui.text('Они исчезнут. Вложенное в них не вернётся.', W / 2, below + 10, { size: 11, align: 'center', col: C.bad })
      },
    },
    answers: [
      ['Потратить', () => host.spend(cone)],
      ['Отмена', () => {}],
    ],
    choice: true,
    sel: 1,
    veil: 0.4,
  })
}
