// The picture of the hero draft.

import { type Context, clipped } from '../../../../art/canvas.ts'
import { paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { bustCanvas } from '../../../../art/people/bust/bust-canvas.ts'
import { lookOf } from '../../../../art/people/look-of.ts'
import { rect, vgrad } from '../../../../art/shapes.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../../../core/elements.ts'
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { Hint } from '../../../../shell/widgets/marks.ts'
import { paragraph } from '../../../../shell/widgets/paragraph.ts'
import { heroStats } from '../../arena/stats.ts'
import { ARMOR_NAME, ATK_NAME, ATTR_COL, ATTR_NAME } from '../../tables/constants.ts'
import { HEROES } from '../../tables/heroes.ts'
import { THREATS } from '../../tables/threats.ts'
import type { HdDraftCard, HdRun } from '../../types.ts'
import { drawHdCard } from '../cards/card.ts'
import { infoAt } from '../cards/info.ts'
import { CARD, cardX, cardZones, drawFelt, drawPaper, drawRefreshes, drawWindow } from '../kit/deal.ts'
import { diffName, heroName } from '../kit/names.ts'
import { drawHdDraftSeats } from '../table/crew.ts'
import type { HdDraft } from './draft.ts'

const TOP = 62
const FACE = { y: 44, h: 94, size: 92 }
const INFO = { x: 0, y: 12, w: 340, h: 436 }

function drawHeader({ ui }: HdDraft, c: Context, { threats, diff }: HdRun): void {
  const [first, second] = threats.map((id) => THREATS[id])
  rect(c, 'rgba(6, 4, 16, 0.75)', 0, 6, W, 46)
  rect(c, '#c9a45c', 0, 6, W, 1)
  rect(c, '#c9a45c', 0, 51, W, 1)
  const boss = (id: string): string => inLang(ENEMIES[id]?.name ?? id)
  paintSoon(() => Gfx.foeIcon(c, { ...ENEMIES[first.small], id: first.small }, 14, 11, 36))
  const names = [first, second].map(({ name }) => inLang(name))
  const who = t(`Угрозы: ${names[0]}, затем ${names[1]}`, `Threats: ${names[0]}, then ${names[1]}`)
  ui.text(who, 60, 13, { size: 13, bold: true, serif: true, col: C.gold })
  const waves = `${t('Волны', 'Waves')} 1–10: ${boss(first.small)} · 11–20: ${boss(second.big)}`
  ui.text(waves, 60, 33, { size: 11, col: C.sub, within: 420 })
  ui.text('Сложность:', W - 14, 13, { size: 10, align: 'right', col: C.sub })
  ui.text(diffName(diff), W - 14, 27, { size: 13, bold: true, align: 'right' })
}

const reachOf = (melee: boolean): string => (melee ? t('Ближний', 'Melee') : t('Дальний', 'Ranged'))

function roleOf(hero: string, mode: HdRun['mode']): string {
  const { main, melee, armor, role } = HEROES[hero]
  if (!mode) return role
  const body = `${inLang(ARMOR_NAME[armor])}${armor === 'none' ? '' : inLang(' броня')}`
  return [inLang(ATTR_NAME[main]), melee ? t('ближний бой', 'melee') : t('дальний бой', 'ranged'), body].join(' · ')
}

function drawFace(screen: HdDraft, c: Context, hero: string, i: number, x: number, y: number): void {
  const { ui, reels } = screen
  const box = { x: x + 10, y, w: CARD.w - 20, h: FACE.h }
  const { elem } = CHARS[hero]
  const back = [
    [0, '#141a3c'],
    [1, ELEMENTS[elem].dark],
  ] as const
  vgrad(c, box.y, box.y + box.h, back, box.x, box.w)
  const face = (): void =>
    clipped(c, box, () => {
      const drop = Math.round(reels.falling(i) * box.h)
      Gfx.drawPortraitSoon(c, lookOf(hero, screen.game), box.x + (box.w - FACE.size) / 2, box.y + 3 - drop, FACE.size)
    })
  if (reels.falling(i)) moving(face)
  else face()
  ui.frameLine(box.x, box.y, box.w, box.h, '#05060f')
}

function drawAbilities({ ui }: HdDraft, c: Context, hero: string, x: number, y: number): void {
  const { skill, tech, ult } = CHARS[hero]
  const rows = [
    ['Q', skill.name],
    ['E', tech.name],
    ['T', 'Талант'],
    ['R', ult.name],
  ] as const
  rows.forEach(([key, name], i) => {
    const top = y + 18 * i
    ui.keycap(x, top, key)
    ui.text(name, x + 21, top, { size: 11, within: CARD.w - 46 })
  })
  rect(c, 'rgba(242, 220, 154, 0.2)', x, y - 6, CARD.w - 20, 1)
}

function drawHero(screen: HdDraft, c: Context, run: HdRun, { path, hero, left }: HdDraftCard, i: number, y: number): void {
  const { ui } = screen
  const x = cardX(i)
  const inner = x + 10
  const room = CARD.w - 20
  const lit = screen.sel === i
  const { elem } = CHARS[hero]
  const { main, melee, atk, armor } = HEROES[hero]
  // Whatever nobody has seen yet is spread over the next frames.
  paintSoon(() => Gfx.pathIcon(c, path, inner, y + 8, 30))
  ui.text(PATHS[path].name, inner + 38, y + 15, { size: 13, bold: true, serif: true, col: C.cream })
  drawFace(screen, c, hero, i, x, y + FACE.y)

  ui.text(ui.clip(heroName(hero, screen.game), room, 15, true, true), x + CARD.w / 2, y + 142, {
    size: 15,
    bold: true,
    serif: true,
    align: 'center',
    col: lit ? C.gold : C.cream,
  })
  paintSoon(() => Gfx.elemIcon(c, elem, inner + 7, y + 170, 7))
  const element = `${inLang(ELEMENTS[elem].name)} · `
  ui.text(element, inner + 19, y + 164, { size: 11 })
  const attr = inner + 19 + ui.measure(element, 11)
  ui.text(ATTR_NAME[main], attr, y + 164, { size: 11, bold: true, col: ATTR_COL[main] })
  const fight = [reachOf(melee), inLang(ATK_NAME[atk]), inLang(ARMOR_NAME[armor])].join(' · ')
  ui.text(fight, inner, y + 180, { size: 10, col: C.sub, within: room })
  const { spd, hpMax } = heroStats(hero, 1)
  ui.text(`${t('Скорость', 'Speed')} ${Math.round(spd)} · ${inLang('НР')} ${fmt(hpMax)}`, inner, y + 193, {
    size: 10,
    col: C.sub,
  })
  ui.wrap(roleOf(hero, run.mode), room, 11)
    .slice(0, 2)
    .forEach((line, row) => {
      ui.text(line, inner, y + 211 + 13 * row, { size: 11, col: C.cream })
    })

  if (run.mode) {
    const note = 'Оболочка: тело и числа без способностей. Навыки выпадут следом.'
    paragraph(ui, note, inner, y + 250, room, 99, { size: 11, col: C.cyan, step: 14 })
  } else drawAbilities(screen, c, hero, inner, y + 250)
  drawRefreshes(ui, c, left, x, y)
}

function drawCard(screen: HdDraft, c: Context, run: HdRun, card: HdDraftCard, i: number): void {
  const { ui, reels } = screen
  const lit = screen.sel === i
  const x = cardX(i)
  const y = TOP - (lit ? 4 : 0)
  drawPaper(ui, c, x, y, [lit ? '#2b2358' : '#1b1740', '#0a0820'], lit ? '#ffd471' : undefined)
  if (reels.landed(i)) drawHero(screen, c, run, card, i, y)
  else {
    // The back of the card.
    for (let edge = 12; edge < 92; edge += 16) {
      ui.frameLine(x + edge, y + edge, CARD.w - 2 * edge, CARD.h - 2 * edge, 'rgba(201, 164, 92, 0.1)')
    }
    const box = drawWindow(ui, c, x, y)
    moving(() => {
      reels.draw(c, i, ...box)
      // The faces are ready before the cards lie still.
      paintSoon(() => bustCanvas(lookOf(card.hero, screen.game), FACE.size))
    })
  }
  cardZones(screen, i, y)
}

export function paintDraft(screen: HdDraft, c: Context): void {
  const { ui, net } = screen
  drawFelt(ui, c, ['#1c1030', '#0d0a20', '#05040c'], '#6a4cff', 0.14)
  const run = screen.run()
  const { draft } = run ?? {}
  if (!run || !draft) return
  drawHeader(screen, c, run)
  draft.cards.forEach((card, i) => {
    drawCard(screen, c, run, card, i)
  })
  if (net) moving(() => drawHdDraftSeats(ui, c, net))
  const leave = !net ? 'Назад' : screen.armed ? 'Ещё раз: покинуть стол' : 'Покинуть'
  const hints: readonly Hint[] = [
    ['←→', 'Карточка'],
    ['R', 'Обновить'],
    ['Enter', 'Взять'],
    ['C', 'Карточка героя'],
    ['Esc', leave],
  ]
  ui.hints(hints, W / 2, 458, { align: 'center' })
  if (!screen.card) return
  const { x, y, w, h } = INFO
  ui.hit(0, 0, W, HGT, () => screen.key(undefined, 'KeyC'))
  ui.hit(x, y, w, h, () => {})
  drawHdCard(ui, c, infoAt(draft.cards[screen.sel].hero), screen.card, x, y, w, h)
}
