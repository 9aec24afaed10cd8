// The damage sentence that the skill screens write for abilities without a text of their own.
import { addEnPatterns } from '../../../core/english/record.ts'
import { decimalPoints } from '../../../core/english/templates.ts'
import { tr } from '../../../core/english/translate.ts'

const TARGETS: Readonly<Record<string, string>> = {
  'выбранному противнику и соседним целям': 'a single enemy and adjacent targets',
  'выбранному противнику': 'a single enemy',
  'всем противникам': 'all enemies',
  'случайным противникам по цепочке': 'random enemies',
  'выбранному союзнику': 'a single ally',
  'всем союзникам в отряде': 'all allies',
  себе: 'self',
  цели: 'the target',
}

const SHARE = '(-?\\d+(?:[.,]\\d+)?%)'
const SENTENCE = new RegExp(
  `^Наносит (.+?) ((?:[а-яё]+(?:ый|ий|ой) )?урон), равный ${SHARE} от силы атаки(?: \\+ ${SHARE} от защиты)?` +
    `(?:, а соседним целям — ${SHARE} от силы атаки(?: \\+ ${SHARE} от защиты)?)?` +
    '(?: \\((\\d+) удара подряд\\))?(, игнорируя тип уязвимости при снижении стойкости)?\\.$',
)

addEnPatterns([
  [
    SENTENCE,
    (_, target, damage, attack, defence, adjacent, adjacentDefence, hits, anyWeakness) => {
      const parts = [`Deals ${tr(damage)} equal to ${attack} of ATK`]
      if (defence) parts.push(` + ${defence} of DEF`)
      parts.push(` to ${TARGETS[target.toLowerCase()] ?? tr(target)}`)
      if (adjacent) parts.push(`, and ${adjacent} of ATK`)
      if (adjacentDefence) parts.push(` + ${adjacentDefence} of DEF`)
      if (adjacent) parts.push(' to adjacent targets')
      if (hits) parts.push(` (${hits} hits)`)
      if (anyWeakness) parts.push(', ignoring Weakness Type when reducing Toughness')
      return `${decimalPoints(parts.join(''))}.`
    },
  ],
])
