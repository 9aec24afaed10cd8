// What a save keeps as the player reads it: the default names of the hero and the objective.
import { getLang } from '../language.ts'
import { englishObjective, ensureObjMap, registerObjective, russianObjective } from './objectives.ts'
import { hasCyrillic, tr } from './translate.ts'

const NAMES: readonly (readonly [ru: string, en: string])[] = [
  ['Дитрон', 'Dytron'],
  ['Дифин', 'Dyfyn'],
  ['Гробракс', 'Grobrax'],
]

/** A default name in Russian; any other as it is. */
export const heroInRussian = (name: string): string => NAMES.find(([, en]) => en === name)?.[0] ?? name

/** A default name in the current language; any other as it is. */
export function heroInLang(name: string): string {
  const pair = NAMES.find((names) => names.includes(name))
  return pair ? pair[getLang() === 'en' ? 1 : 0] : name
}

/** Puts the texts of a state into the current language. */
export function syncSaveLang(state: { name: string; obj: string }): void {
  const english = getLang() === 'en'
  state.name = heroInLang(state.name)
  // A state of the same language needs no pairs.
  if (!state.obj || hasCyrillic(state.obj) !== english) return
  ensureObjMap()
  if (!english) state.obj = russianObjective(state.obj) ?? state.obj
  else {
    if (englishObjective(state.obj) === undefined) registerObjective(state.obj)
    state.obj = englishObjective(state.obj) ?? tr(state.obj)
  }
}
