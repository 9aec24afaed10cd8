// Fields that heroes add to every unit and to every battle. All get them as they are made, so all keep one shape.
import { addRules } from '../core/add-rules.ts'

/** A hero declares its fields here by merging, and says what they start as with the functions below. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface UnitFields {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by merging
export interface BattleFields {}

function fieldsOf<Fields>() {
  const makers: (() => Partial<Fields>)[] = []
  const taken = {}
  return {
    add(make: () => Partial<Fields>): void {
      addRules('field', taken, make())
      makers.push(make)
    },
    give<T extends object>(owner: T): T & Fields {
      for (const make of makers) Object.assign(owner, make())
      return owner as T & Fields
    },
  }
}

export const { add: unitFields, give: withUnitFields } = fieldsOf<UnitFields>()
export const { add: battleFields, give: withBattleFields } = fieldsOf<BattleFields>()

declare module './battle.ts' {
  interface Battle extends BattleFields {}
}
