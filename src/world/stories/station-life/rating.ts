// The Rating Gun: it looks at somebody and names a score.
import { CHARS } from '../../../core/content/heroes.ts'
import { isEn, t } from '../../../core/language.ts'
import { plural } from '../../../core/plural.ts'
import type { Game } from '../../game.ts'
import type { ScriptStep } from '../../script.ts'
import { RATE, RATE_END, type Score } from './verdicts.ts'

const UNKNOWN = 50

const points = (score: Score): string =>
  typeof score === 'number'
    ? `${score} ${t(plural(score, 'очко', 'очка', 'очков'), score === 1 ? 'point' : 'points')}!`
    : t(score ?? '', (score ?? '').replaceAll('очков', 'points'))

/** What follows when the gun is pointed at a member of the party. */
export function rateLines(game: Game, key: string): ScriptStep[] {
  const name = CHARS[key]?.name
  const [score, whom] = RATE[key] ?? [UNKNOWN, name ?? 'цель']
  game.state.flags[`rated_${key}`] = true
  if (score === null) {
    return ['|Пистолет долго смотрит и опускает глазок. «Оценить нельзя: не хватает первой половины».']
  }
  if (key === 'skofyblak') {
    return [
      '|Пистолет говорит чужим механическим голосом: «110 очков. Оценка обновлена. Не благодарите». Пахнет жвачкой.',
      { one: RATE_END },
    ]
  }
  const seen = isEn() ? (key.startsWith('grobrax') ? game.heroName() : (name ?? 'the target')) : whom
  const lines: ScriptStep[] = [
    t(
      `|Оценивающий пистолет взглянул на ${seen} и объявил: «${points(score)}»`,
      `|The Rating Gun looked at ${seen} and announced: "${points(score)}"`,
    ),
  ]
  if (key === 'bigroth') lines.push('|Позже, когда все отвернулись, он тихо добавил ещё 26 очков.')
  return [...lines, { one: RATE_END }]
}
