// The terminal's last view: who goes down, and the way in.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { PATHS as HERO_PATHS } from '../../../../core/elements.ts'
import { t } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { shortName } from '../../../../shell/field/hud-cards.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { levelOf } from '../../../../shell/widgets/team-places.ts'
import { PARTY } from '../../../../world/levels.ts'
import { PATHS } from '../../tables.ts'
import { quovFrameBox } from '../frames.ts'
import type { Terminal } from './terminal.ts'

const CARD = { x: 64, y: 100, w: 120, h: 180, step: 132 }

function drawHero({ ui, game }: Terminal, c: Context, key: string, i: number): void {
  const { y, w, h } = CARD
  const x = CARD.x + i * CARD.step
  const middle = x + w / 2
  const kit = game.kitOf(key)
  const { elem, path } = CHARS[kit]!
  const leader = i === 0
  quovFrameBox(ui, x, y, w, h, leader ? C.brass : undefined)
  ui.text(ui.clip(shortName(ui, key), w - 12, 12, true), middle, y + 8, {
    bold: true,
    align: 'center',
    col: leader ? C.gold : C.cream,
  })
  ui.portraitCard(c, lookOf(kit, game), x + 12, y + 26, 96, { soon: true, elem, border: leader ? C.brassHi : '#6a5a9a' })
  ui.text(levelOf(game.state.roster[key]!.lvl), x + 12, y + 128, { size: 11, col: C.sub })
  Gfx.pathIcon(c, path, x + w - 46, y + 126, 16, C.cream)
  Gfx.elemIcon(c, elem, x + w - 19, y + 134, 8)
  ui.text(HERO_PATHS[path].name, middle, y + 147, { size: 11, align: 'center', within: w - 12 })
  if (leader) ui.text('Лидер', middle, y + 162, { size: 10, bold: true, align: 'center', col: C.gold })
}

function drawNobody({ ui }: Terminal, i: number): void {
  const { y, w, h } = CARD
  const x = CARD.x + i * CARD.step
  quovFrameBox(ui, x, y, w, h, '#2c2444')
  ui.text('—', x + w / 2, y + h / 2 - 12, { size: 20, align: 'center', col: C.dim })
}

export function drawTeam(terminal: Terminal, c: Context): void {
  const { ui, game, world, path, bsel } = terminal
  const { gen, aeon, col } = PATHS[path]
  ui.text(`${world.name} · ${world.title}`, 320, 42, { size: 16, bold: true, serif: true, align: 'center', col: C.gold })
  const way = `${t(`Путь ${gen}`, `Path of ${gen}`)} · ${aeon}`
  const wayX = Math.round(320 - ui.measure(way, 12) / 2)
  Gfx.pathIcon(c, path, wayX - 12, 67, 18, col)
  ui.text(way, wayX + 10, 69, { col })

  const { party } = game.state
  for (let i = 0; i < PARTY; i++) {
    const key = party[i]
    if (key) drawHero(terminal, c, key, i)
    else drawNobody(terminal, i)
  }

  quovFrameBox(ui, 64, 292, 516, 56)
  const rule =
    'Здоровье и энергия переходят из боя в бой и восстанавливаются только в зонах отдыха. Поражение в бою завершает погружение без награды.'
  paragraph(ui, rule, 77, 301, 490, 3, { size: 11, col: '#f0e0ff' })
  ui.button(120, 366, 180, 30, 'Изменить состав', () => terminal.press(0), { icon: 'team', active: bsel === 0 })
  ui.button(340, 366, 180, 30, 'Начать погружение', () => terminal.press(1), { icon: 'warp', bold: true, active: bsel === 1 })
  ui.hints(
    [
      ['←→', 'Выбор'],
      ['Enter', 'Подтвердить'],
      ['Esc', 'Назад'],
    ],
    320,
    446,
    { align: 'center' },
  )
}
