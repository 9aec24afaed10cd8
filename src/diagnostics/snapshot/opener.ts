// Which operation opened a screen that has no name of its own.

/** How a stack names a call: `at UI.openBank (…)`, `at e.value [as openBank] (…)`, or `openBank@…`. */
const CALL = /^\s*at (?:async |new )?(?:[^\s(]*\.)?([^\s(.]+)(?: \[as ([^\s\]]+)\])? \(|^(?:[^@\s]*\.)?([^@\s./]+)@/
/** What leads from the player's hand to the operation, and from there to the stack. */
const ON_THE_WAY =
  /^(openerName|push|hit|key|click|fn|run|value|handle|handleKey|menuKey|runRow|wheel|draw|eval|<anonymous>|forEach|map|flatMap|filter|find|some|every|reduce)$/

export function openerName(stack = new Error().stack ?? ''): string {
  for (const line of stack.split('\n')) {
    const [, plain, alias, other] = CALL.exec(line) ?? []
    const name = alias ?? plain ?? other
    if (name && !ON_THE_WAY.test(name)) return name
  }
  return ''
}
