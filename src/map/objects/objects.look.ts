import { Gfx } from '../../art/gfx.ts'
import type { Looks } from '../../look.ts'
import type { ObjectState } from './objects.ts'

const OBJECTS: readonly (readonly [kind: string, ...states: ObjectState[]])[] = [
  ['chest', {}, { open: true }],
  ['anchor', {}, { on: true }],
  ['destr', {}],
  ['lever', {}, { on: true }],
  ['gate', {}],
  ['drift', {}],
  ['magflow', {}, { on: true }],
  ['domain', {}, { art: 'crimson' }, { art: 'shadow' }, { art: 'cavern' }],
  ['portrait', ...['kaiskyn', 'dryblaife', 'gredas', 'shaglys', 'plodrix', 'logas'].map((art) => ({ art }))],
  ['creation', ...['tart', 'bean', 'plum', 'rice'].map((art) => ({ art }))],
  ['puppets', {}],
  ['crt', {}],
  ['tent', {}],
  ['crate', {}, { art: 'smell' }],
  ['stash', {}],
  ['junk', {}],
  ['dig', {}],
  ['quov_machine', {}],
  ['quov_frame', {}, { done: true }],
  ['quov_heal', {}],
  ['quov_tp', {}],
  ['quov_portal', {}, { col: '#ff8060' }],
  ['vuskmirror', {}],
  ['rift', {}],
  ['exit', {}, { dir: 'right' }, { locked: true }],
]

export default {
  objects: () =>
    OBJECTS.flatMap(([kind, ...states]) =>
      states.map((state) => ({
        label: [kind, ...Object.values(state)].join(' '),
        size: kind === 'quov_machine' ? [176, 136] : [80, 100],
        back: '#5a6680',
        paint: (g, t, w, h) => Gfx.drawObject(g, kind, w / 2 - 16, h - 44, state, t),
      })),
    ),
} satisfies Looks
