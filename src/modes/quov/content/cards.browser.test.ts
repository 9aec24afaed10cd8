// Nothing of a blessing or curio is cut off where the player chooses it.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { setLang } from '../../../core/english/switch.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { BLESSINGS, CURIOS } from '../tables.ts'

const page = useUi()

test.each(['ru', 'en'])('every card holds its texts (%s)', (lang) => {
  const { ui } = page
  setLang(lang)
  const long = BLESSINGS.flatMap(({ id, name, text }) => {
    const lines = text.map((said) => ui.wrap(said, 166, 11).length)
    // In the list of the run's blessings a name has one line.
    return Math.max(...lines) > 9 || ui.wrap(name, 166, 13, true, true).length > 2 || ui.measure(name, 11) > 170
      ? [id, lines]
      : []
  })
  const curios = CURIOS.flatMap(({ id, text }) => (ui.wrap(text, 420).length > 3 ? [id] : []))
  expect([...long, ...curios]).toEqual([])
})
