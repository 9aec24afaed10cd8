// The chronicle of combo attacks: those that were used, and who would have to meet for the others.
import { lookOf } from '../../../../art/people/look-of.ts'
import { FUSIONS } from '../../../../core/content/fusions.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { inLang } from '../../../../core/language.ts'
import { C } from '../../../../shell/constants.ts'
import { inStandard } from '../../../../shell/widgets/text.ts'
import type { Game } from '../../../../world/game.ts'
import { type BankTab, centred, drawRule, MIDDLE, paragraph, rowIcon, TITLE } from './tab.ts'

const HOW_MANY: Readonly<Record<number, string | undefined>> = { 2: 'обоих', 3: 'всех троих', 4: 'всех четверых' }

const known = (game: Game, id: string): boolean => game.state.bank.fusions.includes(id)
const namesOf = (members: readonly string[]): string[] => members.map((id) => inLang(CHARS[id].name))

export const fusions: BankTab = {
  label: 'Слияния',
  icon: 'fusions',

  rows: (game, ui) =>
    Object.entries(FUSIONS).map(([id, { name, members }]) => {
      const names = namesOf(members).map((whole) => whole.split(' ')[0])
      return {
        ...(known(game, id) ? { label: name } : { label: '???', col: C.dim }),
        right: inStandard(() => ui.clip(names.join(' + '), known(game, id) ? 124 : 204, 11)),
        icon: rowIcon('fusions'),
      }
    }),

  stats(game) {
    const all = Object.keys(FUSIONS)
    return `Открыто: ${all.filter((id) => known(game, id)).length} / ${all.length}`
  },

  detail({ ui, sel }, c, game) {
    const id = Object.keys(FUSIONS)[sel]
    const { name, members, text } = FUSIONS[id]
    const open = known(game, id)
    const n = members.length
    const gap = n > 2 ? 10 : 28
    const size = Math.min(68, Math.floor((236 - gap * (n - 1)) / n))
    members.forEach((member, i) => {
      const x = Math.round(MIDDLE - (n * (size + gap) - gap) / 2) + i * (size + gap)
      ui.portraitCard(c, lookOf(member, game), x, 130 - size, size, { elem: CHARS[member].elem, soon: true })
    })
    centred(ui, open ? name : '??? - не открыто', 146, 16, { ...TITLE, col: open ? C.gold : C.dim })
    const party = `${inLang('Участники')}: ${namesOf(members).join(', ')}`
    centred(ui, party, ui.wrap(party, 240, 10).length > 1 ? 176 : 182, 11, { size: 10, col: C.sub })
    drawRule(c, 200)
    if (open) paragraph(ui, text, 212, C.cream)
    else paragraph(ui, `Возьмите ${HOW_MANY[n] ?? 'всех'} в команду, накопите им энергию и нажмите R в бою.`, 212, C.sub)
  },
}
