import { expect, test } from 'vitest'
import { ENEMIES } from '../../core/content/foes.ts'
import { FOE_ART } from './art.ts'
import { PROPS } from './props.ts'
import { FOE_META, foeId } from './table.ts'

test('every foe has a picture', () => {
  const shown = [...Object.keys(FOE_META), ...Object.values(ENEMIES).map(foeId)]
  const missing = shown.filter((id) => !FOE_META[id] || Boolean(FOE_META[id].figure) === Boolean(FOE_ART[id]))
  const props = Object.values(FOE_META).flatMap(({ back, front }) => [back, front])
  expect([...missing, ...props.filter((prop) => prop && !PROPS[prop])]).toEqual([])
})

test.each([
  [{ id: 'beetle', shape: 'doomsday' }, 'beetle'],
  [{ id: 'newcomer', shape: 'krevotar' }, 'taizeth'],
  [{ id: 'toString', shape: 'constructor' }, 'reaver'],
  [undefined, 'reaver'],
])('%o is shown as %s', (foe, id) => {
  expect(foeId(foe)).toBe(id)
})
