// The adventurer's card: who its holder is, what the people of Baitre taught, and which two skills go into battle.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect, vgrad } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { Game } from '../../world/game.ts'
import { exchangeCanLearn, exchangeCard, exchangeEquip, exchangePoints } from '../../world/regions/baitre/card.ts'
import { MIVVEL } from '../../world/regions/baitre/tables.ts'
import type { PendingOf } from '../../world/script.ts'
import { holdUp, ink, sheetOn } from './parts.ts'

const BOX = { x: W / 2 - 250, y: 40, w: 500, h: 388 }
const [LEATHER, BLUE] = ['#3a2414', '#2a5a9a']
const PAPER = sheetOn()
const SKILLS = Object.keys(MIVVEL.SKILLS)
const STATS = [
  ['Здоровье', 'hp'],
  ['Атака', 'atk'],
  ['Защита', 'def'],
  ['Скорость', 'spd'],
] as const

function drawPaper(ui: UI, c: Context): void {
  const { x, y, w, h } = BOX
  holdUp(ui, c, PAPER, x, y, w, h)
  for (const [i, tone] of [LEATHER, '#6a4426', LEATHER].entries())
    ui.frameLine(x - 1 - i, y - 1 - i, w + 2 + 2 * i, h + 2 + 2 * i, tone)
  vgrad(c, y, y + 34, [[0, '#e2cf9a'], [1, '#c8ae72']], x, w) // biome-ignore format: its head
  rect(c, LEATHER, x, y + 34, w, 1)
  ui.text('Карточка искателя приключений', W / 2, y + 9, ink(15, LEATHER, { bold: true, serif: true, align: 'center' }))
}

function drawHolder(ui: UI, c: Context, game: Game): void {
  const { x, y, w } = BOX
  const { roster } = game.state
  rect(c, BLUE, x + 16, y + 46, 96, 96)
  Gfx.drawPortraitSoon(c, lookOf(game.kitOf('grobrax'), game), x + 18, y + 48, 92)
  ui.text(game.heroName(), x + 128, y + 46, ink(16, LEATHER, { bold: true, serif: true }))
  const level = roster.grobrax.lvl
  ui.text(
    t(`Класс: искатель приключений · ур. ${level}`, `Class: adventurer · Lv. ${level}`),
    x + 128,
    y + 68,
    ink(11, '#5a4430'),
  )
  const stats = game.charStats('grobrax')
  const row = (label: string, value: string, left: number, top: number, col = LEATHER): void => {
    ui.text(label, left, top, ink(11, '#5a4430'))
    ui.text(value, left + 150, top, ink(11, col, { bold: true, align: 'right' }))
  }
  STATS.forEach(([label, key], i) => {
    row(label, String(Math.round(stats[key])), x + 128 + 170 * (i % 2), y + 90 + 18 * Math.floor(i / 2))
  })
  row('Удача', '???', x + 128, y + 126, '#8a2a2a')
  rect(c, 'rgba(58, 36, 20, 0.35)', x + 12, y + 154, w - 24, 1)
  ui.text(t('Очки навыков: ', 'Skill points: ') + exchangePoints(game), x + 16, y + 162, ink(12, LEATHER, { bold: true }))
  const inBattle = exchangeCard(game).equip.length
  ui.text(t(`В бою: ${inBattle} из 2`, `In battle: ${inBattle} of 2`), x + w - 16, y + 163, ink(11, LEATHER, { align: 'right' }))
}

/** What the card says of a skill, and how. */
function markOf(game: Game, id: string): [text: string, col: string, bold: boolean] {
  const { skills, equip } = exchangeCard(game)
  if (equip.includes(id)) return [t('В бой', 'In battle'), '#2a6a3a', true]
  if (skills.includes(id)) return ['Изучен', '#5a4430', false]
  return [t('Учит ', 'Taught by ') + MIVVEL.SKILLS[id].teacher, '#54422a', false]
}

function drawSkill(ui: UI, c: Context, game: Game, id: string, y: number, chosen: boolean): void {
  const { x, w } = BOX
  const { name, text, who } = MIVVEL.SKILLS[id]
  const learned = exchangeCard(game).skills.includes(id)
  rect(c, chosen ? 'rgba(42,90,154,0.2)' : 'rgba(90,60,20,0.07)', x + 12, y, w - 24, 52)
  if (chosen) rect(c, BLUE, x + 12, y, 3, 52)
  // Whoever teaches it looks on.
  rect(c, LEATHER, x + 21, y + 4, 44, 44)
  rect(c, learned ? '#7a9ac4' : '#a89a80', x + 22, y + 5, 42, 42)
  Gfx.drawPortraitSoon(c, lookOf(who), x + 22, y + 5, 42)
  if (!learned) rect(c, 'rgba(226, 211, 172, 0.5)', x + 22, y + 5, 42, 42)
  ui.text(name, x + 76, y + 6, ink(14, learned ? LEATHER : '#54422a', { bold: true, serif: true }))
  const [mark, col, bold] = markOf(game, id)
  ui.text(mark, x + w - 22, y + 8, ink(11, col, { bold, align: 'right' }))
  paragraph(ui, text, x + 76, y + 25, w - 100, 2, { ...ink(11, learned ? '#4a3624' : '#54422a'), step: 12 })
}

const card = extend(UI, {
  /** The lesson itself is given as the scene goes on. */
  openUi_kslearn({ skill = '' }: PendingOf<'ui'>): void {
    if (this.game && exchangeCanLearn(this.game, skill)) {
      this.toast(t('Навык на карточке: ', 'New skill on the card: ') + MIVVEL.SKILLS[skill].name)
      this.sfx('levelup')
    }
    this.finishPending()
  },

  openUi_kscard(): void {
    const game = this.game!
    const leave = (): void => {
      this.drop(screen)
      this.finishPending()
    }
    const select = (i: number): void => {
      screen.sel = i
      this.sfx('select')
    }
    const toggle = (): void => {
      const id = SKILLS[screen.sel]
      if (exchangeEquip(game, id)) return this.sfx('confirm')
      const { teacher } = MIVVEL.SKILLS[id]
      this.sfx('deny')
      if (exchangeCard(game).skills.includes(id)) this.toast('В бою можно держать два навыка.')
      else this.toast(t(`Этому навыку учит ${teacher}.`, `This skill is taught by ${teacher}.`))
    }

    const paint = (c: Context): void => {
      const { x, y, w } = BOX
      drawPaper(this, c)
      drawHolder(this, c, game)
      SKILLS.forEach((id, i) => {
        const top = y + 186 + 56 * i
        drawSkill(this, c, game, id, top, i === screen.sel)
        this.hit(x + 12, top, w - 24, 52, () => (i === screen.sel ? toggle() : select(i)))
      })
      this.closeBtn(x + w + 10, y, leave)
      const hints = [['↑↓', 'Навык'], ['Enter', 'В бой / убрать'], ['Esc', 'Закрыть']] as const // biome-ignore format: one row
      this.hints(hints, W / 2, HGT - 30, { align: 'center', col: C.cream })
    }
    const screen = this.push({
      name: 'adventurer card',
      still: true,
      draw: keptPage(this, paint),
      key: (key) => {
        if (key === 'back') leave()
        else if (key === 'ok') toggle()
        else if (key === 'up' || key === 'down') select((screen.sel + (key === 'up' ? SKILLS.length - 1 : 1)) % SKILLS.length)
      },
    })
  },
})

type Card = typeof card
declare module '../../shell/ui.ts' {
  interface UI extends Card {}
}
