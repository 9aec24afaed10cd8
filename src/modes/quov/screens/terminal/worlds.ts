// The terminal's first view: the worlds, what waits in the chosen one and what it pays.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { PLANAR_SETS, RELIC_SETS } from '../../../../core/content/relics.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { rewardCell, stamp } from '../../../../screens/phone/events/rewards.ts'
import { C } from '../../../../shell/constants.ts'
import { type Hint, lockGlyph } from '../../../../shell/widgets/marks.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { levelOf } from '../../../../shell/widgets/team-places.ts'
import { kaiskynShopState } from '../../bond/rules.ts'
import { KAISKYN_SCORE_STEP } from '../../bond/table.ts'
import { CLAIMS, quovClaims } from '../../end.ts'
import { TUN, worldOf } from '../../tables.ts'
import type { QuovWorldDef } from '../../types.ts'
import { quovFrameBox, quovSetCells } from '../frames.ts'
import { SIM } from '../palette.ts'
import type { Terminal, WorldRow } from './terminal.ts'

const CARD = { x: 16, y: 48, w: 232, h: 76, step: 84 }
const PANEL = { x: 262, y: 48, w: 362, h: 328 }
const TEXT = { x: PANEL.x + 16, w: 330 }

/** The boss stands deeper than the gate. */
const bossLevel = ({ lvl, plan }: QuovWorldDef): number => lvl + Math.floor((plan.length - 1) * 0.4) + 2

function drawCard(terminal: Terminal, c: Context, { w: world, open, first }: WorldRow, i: number): void {
  const { ui } = terminal
  const { x, w, h } = CARD
  const y = CARD.y + i * CARD.step
  const on = i === terminal.wsel
  rect(c, on ? 'rgba(96, 56, 150, 0.82)' : 'rgba(8, 4, 22, 0.82)', x, y, w, h)
  if (on) ui.frameLine(x, y, w, h, SIM.violet)
  rect(c, on ? SIM.violet : open ? '#4a3a7a' : '#241c3a', x, y, 3, h)

  const [cx, cy] = [x + 32, y + 38]
  c.beginPath()
  c.arc(cx, cy, 20, 0, Math.PI * 2)
  c.fillStyle = open ? '#1a0f3c' : '#0c0818'
  c.fill()
  c.strokeStyle = open ? SIM.violet : '#3a3050'
  c.lineWidth = 2
  c.stroke()
  ui.text(String(world.id), cx, cy - 13, { size: 22, bold: true, serif: true, align: 'center', col: open ? C.gold : C.dim })

  const left = x + 62
  const ornament = open && world.set
  ui.text(world.name, left, y + 10, { size: 10, col: C.sub })
  ui.text(levelOf(world.lvl), x + w - 10, y + 10, { size: 10, align: 'right', col: C.sub })
  ui.text(ui.clip(world.title, w - (ornament ? 104 : 72), 15, true, true), left, y + 25, {
    size: 15,
    bold: true,
    serif: true,
    col: !open ? C.dim : on ? C.gold : C.cream,
  })
  const status = (text: string, at: number, col: string): void =>
    ui.text(text, at, y + 52, { size: 10, col, within: x + w - 8 - at })
  if (!open) {
    lockGlyph(ui, left, y + 49, '#8a7aa8')
    status('Закрыт', left + 16, C.dim)
  } else if (first) status('Первая награда ×3', left, C.gold)
  else status(t(`Пройден · повтор за ${TUN.power} энергии`, `Cleared · repeat: ${TUN.power} Power`), left, C.ok)
  if (ornament) Gfx.itemIcon(c, 'relic:sphere', x + w - 32, y + 24, 24, ornament)
  ui.hit(x, y, w, h, () => terminal.pick('wsel', i))
}

function drawBoss(terminal: Terminal, c: Context, world: QuovWorldDef): void {
  const { ui } = terminal
  const y = PANEL.y + 78
  const foe = world.pools.boss[0]!.waves.at(-1)![0]!
  rect(c, 'rgba(0, 0, 0, 0.45)', PANEL.x + 8, y, PANEL.w - 16, 42)
  rect(c, '#6a2a4a', PANEL.x + 8, y, 2, 42)
  Gfx.foeIcon(c, ENEMIES[foe], TEXT.x + 2, y + 3, 36, { round: true })
  ui.text('Зона босса', TEXT.x + 48, y + 7, { size: 10, col: '#ff9a9a' })
  ui.text(ui.clip(world.bossName, 220, 13, true), TEXT.x + 48, y + 21, { size: 13, bold: true })
  ui.text(levelOf(bossLevel(world)), PANEL.x + PANEL.w - 18, y + 22, { size: 11, align: 'right', col: C.sub })
}

function ornaments({ set }: QuovWorldDef): readonly [name: string, effect: string] {
  if (set) {
    const { name, text = '' } = RELIC_SETS[set]!
    return [name, `${inLang('2 предмета')}: ${text}`]
  }
  const names = PLANAR_SETS.map((id) => RELIC_SETS[id]!.name)
  const all = `${names.slice(0, -1).join(', ')} ${t('или', 'or')} ${names.at(-1)}`
  return [
    'Случайный набор планарных украшений',
    t(`${all}. Сфера и вязь одного набора.`, `${all}. A sphere and a rope of one set.`),
  ]
}

function noteOf(claims: number, { w, open, first }: WorldRow): readonly [text: string, col: string] {
  if (!open) return [w.needText ?? 'Сначала пройдите учебный тест Кайскин.', C.bad]
  const cost = TUN.power
  if (first) {
    const free = t(
      `Первая награда бесплатна. Повторные стоят ${cost} энергии освоения.`,
      `The first reward is free. Later ones cost ${cost} Exploration Power.`,
    )
    return [free, C.sub]
  }
  if (claims >= CLAIMS) {
    const full = t(
      `Награда спишет ${cost} энергии освоения. Без неё награда пропадёт: у машины больше нет места.`,
      `The reward takes ${cost} Exploration Power. Without it the reward is lost: the machine has no more room.`,
    )
    return [full, C.bad]
  }
  const paid = t(
    `Награда спишет ${cost} энергии освоения. Без неё награда подождёт у машины.`,
    `The reward takes ${cost} Exploration Power. Without it the reward waits at the machine.`,
  )
  return [paid, C.sub]
}

function drawWorld(terminal: Terminal, c: Context, row: WorldRow): void {
  const { ui } = terminal
  const { w: world, open, first, rw } = row
  const { x, w } = TEXT
  quovFrameBox(ui, PANEL.x, PANEL.y, PANEL.w, PANEL.h)
  ui.text(`${world.name} · ${world.title}`, x, 58, { size: 15, bold: true, serif: true, col: C.gold })
  paragraph(ui, world.text, x, 80, w, 3, { size: 11 })
  drawBoss(terminal, c, world)

  ui.text(first ? 'Награда за первое прохождение' : 'Награда за прохождение', x, 176, { size: 11, bold: true, col: C.gold })
  rewardCell(ui, c, 'jade', rw.jade, x, 194, 46)
  rewardCell(ui, c, 'credits', rw.credits, x + 52, 194, 46)
  quovSetCells(ui, c, world, rw.sets, x + 104, 194, 46)
  if (open && first) stamp(ui, 566, 226, '×3')

  const [name, effect] = ornaments(world)
  ui.text(ui.clip(name, w, 12, true), x, 252, { bold: true, col: SIM.cyan })
  paragraph(ui, effect, x, 270, w, 3, { size: 11 })
  const [note, col] = noteOf(quovClaims(ui.game!).length, row)
  rect(c, SIM.line, x, 326, w, 1)
  paragraph(ui, note, x, 336, w, 2, { size: 11, col })
}

function drawFoot(terminal: Terminal, c: Context): void {
  const { ui, game } = terminal
  const claims = quovClaims(game)
  const bonds = fmt(game.state.inv.items.kaiskyn_bond ?? 0)
  const shop = (): void => terminal.shop()
  if (claims.length) {
    const worlds = claims.map(({ world }) => worldOf(world)?.name).join(', ')
    quovFrameBox(ui, 16, 388, 426, 40, C.gold)
    const waiting = `${t('Ждут награды', 'Rewards waiting')}: ${claims.length} (${worlds})`
    ui.text(waiting, 30, 401, { size: 11, bold: true, col: C.gold, within: 256 })
    ui.button(298, 396, 134, 24, t(`Забрать · ${TUN.power} эн.`, `Claim · ${TUN.power} Power`), () => terminal.claim(), {
      active: true,
      size: 11,
      spends: true,
    })
    quovFrameBox(ui, 450, 388, 174, 40)
    Gfx.itemIcon(c, 'kaiskyn_bond', 458, 396, 24)
    ui.text(bonds, 486, 401, { size: 12, bold: true, col: C.gold })
    ui.button(528, 396, 88, 24, inLang('Магазин · B'), shop, { size: 11 })
    return
  }
  const score = kaiskynShopState(game).score
  quovFrameBox(ui, 16, 388, 608, 40)
  Gfx.itemIcon(c, 'kaiskyn_bond', 26, 396, 24)
  ui.text(`${t('Облигации Кайскин', 'Kaiskyn Bonds')}: ${bonds}`, 58, 401, { size: 11, bold: true, col: C.gold })
  ui.text(`${inLang('Очки симуляции')}: ${fmt(score)} / ${fmt(KAISKYN_SCORE_STEP)}`, 240, 401, {
    size: 11,
    col: SIM.cyan,
  })
  ui.button(464, 396, 150, 24, inLang('Магазин Кайскин · B'), shop, { size: 11 })
}

export function drawWorlds(terminal: Terminal, c: Context): void {
  const { ui } = terminal
  const rows = terminal.worlds()
  rows.forEach((row, i) => {
    drawCard(terminal, c, row, i)
  })
  drawWorld(terminal, c, rows[terminal.wsel]!)
  drawFoot(terminal, c)
  const hints: Hint[] = [
    ['↑↓', 'Мир'],
    ['Enter', 'Выбрать Путь'],
    ['B', 'Магазин Кайскин'],
  ]
  if (quovClaims(terminal.game).length) hints.push(['C', 'Забрать награду'])
  ui.hints([...hints, ['Esc', 'Выйти']], 320, 446, { align: 'center' })
}
