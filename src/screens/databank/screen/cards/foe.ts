// A foe's card: its lore, its moves, and what it likes to hear.
import { Gfx } from '../../../../art/gfx.ts'
import { foeSkill } from '../../../../battle/screen/details/foe-skills.ts'
import { foeLore } from '../../../../core/content/foe-lore.ts'
import { ENEMIES, type EnemyDef } from '../../../../core/content/foes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { familyOf, likedBy } from '../../model/foes.ts'
import { type Body, TONE } from '../panels.ts'
import { type Card, drawPages, pageKey } from './card.ts'

const PAGES = ['Описание', 'Боевые данные', 'Контакт']

function lore(body: Body, { id, desc }: EnemyDef): void {
  body.paragraphs(foeLore(id) ?? desc ?? 'Противник, встреченный на пути Dadurovud ovarozodu.')
}

function moves(body: Body, foe: EnemyDef): void {
  for (const skill of foe.skills) {
    const { name, text } = foeSkill(skill, foe)
    body
      .heading(`• ${inLang(name)}`)
      .add(text, { indent: 8 })
      .gap()
  }
}

function contact(body: Body, foe: EnemyDef): void {
  const family = familyOf(foe)
  if (!family) {
    body.add('Противник не вступает в переговоры.', { col: C.bad })
    return
  }
  body.heading(`${inLang('Группа переговоров')}: ${inLang(family.name)}`)
  body.add(`${inLang('Одобряет подходы')}: ${likedBy(family)}`, { col: C.ok })
}

export const foeCard: Card = {
  body: { top: 92, h: 308, pitch: 14 },

  draw(s, c, { x, y, w }, { id }) {
    const { ui } = s
    const foe = ENEMIES[id]
    const rank = foe.boss ? 'Босс' : foe.elite ? 'Элитный противник' : 'Обычный противник'
    const wins = `Побед: ${s.game?.state.bank.enemies[id]?.kills ?? 0}`
    Gfx.foeIcon(c, foe, x, y + 12, 32)
    ui.text(ui.fitText(foe.name, 12, w - 42, true), x + 40, y + 11, { size: 12, bold: true, col: TONE.light })
    ui.text(`${inLang(rank)} · ${inLang(wins)}`, x + 40, y + 28, { size: 10, col: TONE.gold })
    for (const [i, element] of foe.weak.entries()) Gfx.elemIcon(c, element, x + 48 + 18 * i, y + 50, 7)
    drawPages(s, PAGES, x, y + 64, w)
  },

  write: (body, { subTab }, { id }) => [lore, moves, contact][subTab](body, ENEMIES[id]),

  key: (s, _item, key) => pageKey(s, key, PAGES.length),
}
