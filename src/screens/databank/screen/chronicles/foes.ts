// The chronicle of the foes that were met.
import { inTurn } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { ENEMIES, type EnemyDef } from '../../../../core/content/foes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { moving } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { Game } from '../../../../world/game.ts'
import type { FoeCount } from '../../../../world/state.ts'
import { familyOf, likedBy } from '../../model/foes.ts'
import { type BankTab, centred, drawRule, LEFT, MIDDLE, paragraph, RIGHT, TITLE } from './tab.ts'

const MOODS: Readonly<Record<string, string | undefined>> = {
  eager: 'интерес',
  happy: 'радость',
  scared: 'страх',
  angry: 'злость',
}
const RANKS = {
  boss: { name: 'Босс', col: C.gold, size: 120 },
  elite: { name: 'Элитный враг', col: '#cfa2ff', size: 116 },
  plain: { name: 'Обычный враг', col: C.sub, size: 110 },
}

const met = ({ state }: Game): EnemyDef[] => Object.values(ENEMIES).filter(({ id }) => state.bank.enemies[id])

function drawContact(ui: UI, foe: EnemyDef, { contacts }: FoeCount): void {
  const family = familyOf(foe)
  if (!family) {
    paragraph(ui, 'На контакт не идёт.', 280, C.bad)
    return
  }
  const outcomes = Object.entries(contacts).flatMap(([mood, n]) => (n > 0 ? `${inLang(MOODS[mood] ?? mood)} ×${n}` : []))
  paragraph(ui, `${inLang('Контакт')}: ${inLang(family.name)}`, 280, C.gold)
  if (!outcomes.length) {
    paragraph(ui, 'Настроения ещё не изучены.', 300, C.sub)
    return
  }
  paragraph(ui, `${inLang('Исходы')}: ${outcomes.join(', ')}`, 300, C.cream, 14)
  paragraph(ui, `${inLang('Подсказка')}: ${likedBy(family)}`, 336, C.ok, 14)
}

export const foes: BankTab = {
  label: 'Враги',
  icon: 'foes',
  empty: 'Встреченные в боях противники появятся здесь.',

  rows: (game) =>
    met(game).map((foe) => ({
      label: foe.name,
      right: `×${game.state.bank.enemies[foe.id].kills}`,
      icon: (c, x, y) => inTurn(foe, 'icon', () => Gfx.foeIcon(c, foe, x, y - 9, 18), true),
      iconW: 23,
    })),

  stats: (game) => `Изучено: ${met(game).length} / ${Object.keys(ENEMIES).length}`,

  detail({ ui, sel }, c, game) {
    const foe = met(game)[sel]
    const count = game.state.bank.enemies[foe.id]
    const rank = RANKS[foe.boss ? 'boss' : foe.elite ? 'elite' : 'plain']
    ui.platform(c, MIDDLE, 178, 60)
    inTurn(foe, 'figure', () => moving(() => Gfx.drawEnemy(c, foe, MIDDLE, 180, rank.size, { t: ui.t })), true)
    inTurn(foe, 'icon', () => Gfx.foeIcon(c, foe, LEFT, 56, 32), true)
    ui.text(rank.name, RIGHT, 64, { size: 10, align: 'right', col: rank.col })
    centred(ui, foe.name, 190, 14, { ...TITLE, size: 12, col: C.gold })
    drawRule(c, 222)
    ui.text('Уязвимости:', LEFT, 232, { size: 11, col: C.sub })
    for (const [i, element] of foe.weak.entries()) Gfx.elemIcon(c, element, 454 + 20 * i, 239, 7)
    ui.text(`Встречен: ${count.seen}`, LEFT, 256, { size: 11 })
    ui.text(`Побед: ${count.kills}`, RIGHT, 256, { size: 11, align: 'right' })
    drawContact(ui, foe, count)
  },
}
