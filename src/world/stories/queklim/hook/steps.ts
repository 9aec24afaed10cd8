// What the scenes of Todrem's quests share: the hero's title in the gang, and the ways in which a scene ends.
import type { ScriptStep } from '../../../script.ts'
import { quests } from './quests.ts'

export const HONORARY = 'почётн{ый|ая} Вуртан{|ка}' // no English
export const HONORARY_CAP = 'Почётн{ый|ая} Вуртан{|ка}' // no English

export function stepsOf(quest: keyof typeof quests) {
  const onTo = (step: string): ScriptStep[] => [{ quest, step }, { save: true }]
  /** One of a step's flags has been set: the last of them leads on. */
  const counted: ScriptStep[] = [{ quest, tick: true }, { save: true }]
  const paid: ScriptStep[] = [{ give: quests[quest].reward }, ...onTo('done')]
  return { onTo, counted, paid }
}
