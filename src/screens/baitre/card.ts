// The adventurer's card: who its holder is, what the people of Baitre taught, and which two skills go into battle.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { lookOf } from '../../art/people/look-of.ts'
import { rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { keptPage } from '../../shell/kept-page.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import { paragraph } from '../../shell/widgets/paragraph.ts'
import type { Game } from '../../world/game.ts'
import { exchangeCanLearn, exchangeCard, exchangeEquip, exchangePoints } from '../../world/other-worlds/baitre/card.ts'
import { MIVVEL } from '../../world/other-worlds/baitre/tables.ts'
import type { PendingOf } from '../../world/script.ts'
import { ink } from './parts.ts'

/**
 * The paper's frame in canvas units, centred across the screen. The drawing functions and the
 * click areas all measure from it, so moving the card takes a change here alone.
 */
const BOX = { x: W / 2 - 250, y: 40, w: 500, h: 388 }
const [LEATHER, PAPER, BLUE] = ['#3a2414', '#efe2c0', '#2a5a9a']
/**
 * The order of the table's keys is the order of the rows, and the selected index points into this
 * list.
 */
const SKILLS = Object.keys(MIVVEL.SKILLS)
const STATS = [
  ['Здоровье', 'hp'],
  ['Атака', 'atk'],
  ['Защита', 'def'],
  ['Скорость', 'spd'],
] as const

function drawPaper(ui: UI, c: Context): void {
  const { x, y, w, h } = BOX
  ui.fullBg(c)
  shadeStage(ui, c, 0.75, '2, 3, 12')
  rect(c, LEATHER, x - 4, y - 4, w + 8, h + 8)
  rect(c, PAPER, x, y, w, h)
  rect(c, '#d8c494', x, y, w, 34)
  ui.text('Карточка искателя приключений', W / 2, y + 9, ink(15, LEATHER, { bold: true, serif: true, align: 'center' }))
}

function drawHolder(ui: UI, c: Context, game: Game): void {
  const { x, y, w } = BOX
  const { roster } = game.state
  rect(c, BLUE, x + 16, y + 46, 96, 96)
  Gfx.drawPortrait(c, lookOf(game.kitOf('grobrax'), game), x + 18, y + 48, 92)
  ui.text(game.heroName(), x + 128, y + 46, ink(16, LEATHER, { bold: true, serif: true }))
  // The card belongs to grobrax, who has to be in the roster, or reading the level throws.
  const level = roster.grobrax.lvl
  ui.text(
    t(`Класс: искатель приключений · ур. ${level}`, `Class: adventurer · Lv. ${level}`),
    x + 128,
    y + 68,
    ink(11, '#5a4430'),
  )
  const stats = game.charStats('grobrax')
  const row = (label: string, value: string, left: number, top: number, style = ink(11, LEATHER)): void => {
    ui.text(label, left, top, ink(11, '#5a4430'))
    ui.text(value, left + 150, top, { ...style, align: 'right' })
  }
  STATS.forEach(([label, key], i) => {
    // Fills two columns row by row: speed, at i = 3, lands in the right column of the second row,
    // at x + 298 and y + 108.
    row(label, String(Math.round(stats[key])), x + 128 + 170 * (i % 2), y + 90 + 18 * Math.floor(i / 2))
  })
  // Luck has no number behind it and is drawn as question marks, outside the STATS loop.
  row('Удача', '???', x + 128, y + 126, ink(11, '#8a2a2a', { bold: true }))
  rect(c, 'rgba(58, 36, 20, 0.35)', x + 12, y + 154, w - 24, 1)
  ui.text(inLang('Очки навыков: ') + exchangePoints(game), x + 16, y + 162, ink(12, LEATHER, { bold: true }))
  const inBattle = exchangeCard(game).equip.length
  ui.text(`В бою: ${inBattle} из 2`, x + w - 16, y + 163, ink(11, LEATHER, { align: 'right' }))
}

/** What the card says of a skill, and how. */
function markOf(game: Game, id: string): [text: string, col: string, bold: boolean] {
  const { skills, equip } = exchangeCard(game)
  // Places in battle are checked before learning. A skill in battle is also a learned one, so the
  // other order would hide its mark behind 'Изучен'.
  if (equip.includes(id)) return [t('В бой', 'In battle'), '#2a6a3a', true]
  if (skills.includes(id)) return ['Изучен', '#5a4430', false]
  return [t('Учит ', 'Taught by ') + MIVVEL.SKILLS[id].teacher, '#7a6a4a', false]
}

function drawSkill(ui: UI, c: Context, game: Game, id: string, y: number, chosen: boolean): void {
  const { x, w } = BOX
  const { name, text } = MIVVEL.SKILLS[id]
  const learned = exchangeCard(game).skills.includes(id)
  rect(c, chosen ? 'rgba(42,90,154,0.18)' : 'rgba(0,0,0,0.04)', x + 12, y, w - 24, 50)
  if (chosen) rect(c, BLUE, x + 12, y, 3, 50)
  ui.text(name, x + 24, y + 5, ink(13, learned ? LEATHER : '#8a7a5a', { bold: true }))
  const [mark, col, bold] = markOf(game, id)
  ui.text(mark, x + w - 22, y + 6, ink(11, col, { bold, align: 'right' }))
  paragraph(ui, text, x + 24, y + 23, 440, 2, { ...ink(10, learned ? '#5a4430' : '#7a6a4a'), step: 12 })
}

const card = extend(UI, {
  /** The lesson itself is given as the scene goes on. */
  openUi_kslearn({ skill = '' }: PendingOf<'ui'>): void {
    // Asked before finishPending, because the lesson is given as the scene goes on, and the answer
    // could differ afterwards.
    if (this.game && exchangeCanLearn(this.game, skill)) {
      this.toast(t('Навык на карточке: ', 'New skill on the card: ') + MIVVEL.SKILLS[skill].name)
      this.sfx('levelup')
    }
    // Stands outside the condition: a player without a free point still has to get past this step,
    // or the scene would stay waiting.
    this.finishPending()
  },

  openUi_kscard(): void {
    const game = this.game!
    // The closures here use `screen`, which is declared further down, so none of them may run
    // before push has returned.
    const leave = (): void => {
      this.drop(screen)
      this.finishPending()
    }
    const select = (i: number): void => {
      screen.sel = i
      this.sfx('select')
    }
    // Puts the selected skill into battle or takes it out, and explains a refusal. A learned skill
    // can be refused because both places are full, while an unlearned one names its teacher.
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
        // A click on another row just moves the selection, and one on the selected row acts like
        // Enter. Rows are 50 high and 56 apart, so the areas leave a gap of 6 and do not overlap.
        this.hit(x + 12, top, w - 24, 50, () => (i === screen.sel ? toggle() : select(i)))
      })
      this.closeBtn(this.right - 32, 10, leave)
      const hints = [['↑↓', 'Навык'], ['Enter', 'В бой / убрать'], ['Esc', 'Закрыть']] as const // biome-ignore format: one row
      this.hints(hints, W / 2, HGT - 30, { align: 'center', col: C.cream })
    }
    const screen = this.push({
      name: 'adventurer card',
      full: true,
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
/**
 * Tells the compiler that UI has both methods. The type is taken from the object itself, so the
 * signatures cannot drift apart.
 */
declare module '../../shell/ui.ts' {
  interface UI extends Card {}
}
