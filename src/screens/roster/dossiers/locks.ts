// What stands in the place of a piece of a dossier that is still locked.
import { CHARS } from '../../../core/content/heroes.ts'
import { inLang, t, tr } from '../../../core/language.ts'
import type { Game } from '../../../world/game.ts'
import { type InfoNeed, STORY_NUM } from './info.ts'

/** The sentence that tells what is missing, in the current language; nothing when the piece is open. */
export function infoLock(game: Game, key: string, { lvl, eid, char, flag }: InfoNeed = {}): string | undefined {
  const { roster } = game.state
  const missing: string[] = []
  if (lvl && (roster[key]?.lvl ?? 0) < lvl) missing.push(inLang(`на ур. ${lvl}`))
  if (eid && (roster[key]?.eid ?? 0) < eid)
    missing.push(t(`с Эйдолоном ${STORY_NUM[eid - 1]}`, `at Eidolon ${STORY_NUM[eid - 1]}`))
  if (char && !roster[char]) {
    const name = CHARS[char]?.name ?? char
    missing.push(t(`когда ${name} будет в отряде`, `when ${tr(name)} joins the party`))
  }
  if (flag && !game.cond(flag)) missing.push(inLang('позже по сюжету'))
  return missing.length ? `${t('Откроется', 'Unlocks')} ${missing.join(', ')}.` : undefined
}
