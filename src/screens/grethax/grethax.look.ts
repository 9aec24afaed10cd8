import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import type { MapDef } from '../../world/map-def.ts'
import { standing } from '../../world/maps/test-standing.ts'
import { MAPS } from '../../world/tables.ts'

/** One of everything, close together. */
const sample: MapDef = {
  name: 'Гретакс Рупагар: Большая ярмарка',
  land: 'grx_port',
  theme: 'grx_port',
  floor: '.',
  rows: [
    '~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~......................',
    '~~....s...........k..w..',
    '~~......................',
    '~~...ijlm...~~~~........',
    '~~..........~~~~........',
    '~~..........~~~~........',
    '~~...e..r...~~~~...n....',
    '~~.........f~~~~........',
    '~~......................',
    '~~...A......E...o..p..q.',
    '~~......................',
    '~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~',
  ],
  marks: {
    s: { type: 'exit', label: 'Большая ярмарка' },
    k: { type: 'dispatch', lane: 'wide' },
    w: { type: 'dispatch', lane: 'low' },
    i: { type: 'sconce', seal: 'sample', n: 1, plate: true },
    j: { type: 'sconce', seal: 'sample', n: 2, plate: true },
    l: { type: 'sconce', seal: 'sample', n: 3, plate: true },
    m: { type: 'sconce', seal: 'sample', n: 4, plate: true },
    e: { type: 'pyxis', role: 't', board: 'sample', dir: 'right' },
    r: { type: 'pyxis', role: 'r', board: 'sample', dir: 'right' },
    f: { type: 'pyxis', role: 'f', board: 'sample', dir: 'up' },
    n: { type: 'pyxis', role: 'c', board: 'sample' },
    A: { type: 'screen', to: 'E' },
    E: { type: 'screen', to: 'A', if: 'lf_never' },
    o: { type: 'foeactor', foe: 'lupus' },
    p: { type: 'lfdog' },
    q: { type: 'lfdog', who: 'bokhat', dir: 'left' },
  },
  lanes: {
    wide: { dir: 'right', n: 8, from: [12, 6], box: 2, wide: 2, min: 0, max: 5, at: 1 },
    low: { dir: 'right', n: 6, from: [14, 4], box: 3, min: 0, max: 3, at: 2 },
  },
  mate: [{ who: 'tovrik' }, { who: 'bokhat' }, { who: 'vaglol' }],
  trails: [{ path: [[14, 10], [4, 10], [4, 4], [10, 4]] }], // biome-ignore format: one path
}

const misty: MapDef = {
  ...sample,
  fog: { flags: ['lf_never'], levels: [0.9, 0], smoke: [[8, 10, 'lf_never'], [20, 6, 'lf_never']], fire: [17, 10] }, // biome-ignore format: one record
}

/** The sample map, seen from a tile. */
function on(map: MapDef, x: number, y: number, then?: (ui: UI) => void, play = '0.5'): Scene {
  const { show } = standing('lf_sample', x, y, 'lf_tovrik')
  return {
    async show(ui) {
      MAPS.lf_sample = map
      await show(ui)
      then?.(ui)
    },
    play: `3.5 ${play}`,
  }
}

const puzzle = (ui: 'abacus' | 'mutare', id: string, play = '0.3') =>
  on(sample, 10, 9, ({ game }) => Object.assign(game!, { pending: { type: 'ui', ui, id } }), play)

export default {
  'grethax-pieces': on(sample, 10, 9),
  'grethax-mates': on(sample, 4, 12, undefined, 'ArrowRight:1.5 0.2'),
  'grethax-bridge': on(sample, 12, 7, ({ game }) => game!.moveCargo('wide', -1), '0.5'),
  'grethax-console': on(sample, 18, 4, ({ game }) => Object.assign(game!.player, { dir: 'up' }), 'Enter 0.3 ArrowLeft*2 0.3'),
  'grethax-console-refused': on(
    sample,
    18,
    4,
    ({ game }) => Object.assign(game!.player, { dir: 'up' }),
    'Enter 0.3 ArrowRight*6 0.3',
  ),
  'grethax-beam': on(sample, 5, 9, ({ game }) => Object.assign(game!.player, { dir: 'up' }), 'Enter 0.2'),
  'grethax-scent': on(sample, 10, 11, undefined, 'KeyG 0.5'),
  'grethax-scent-far': on(sample, 23, 3, undefined, 'KeyG 0.5'),
  'grethax-fog': on(misty, 10, 11),
  'abacus-first': puzzle('abacus', 'gate1'),
  'abacus-second': puzzle('abacus', 'gate2', '0.3 Enter 0.15'),
  'abacus-solved': puzzle('abacus', 'gate1', '0.3 Enter 0.3 Enter 0.3 ArrowRight Enter 0.3 Enter 0.5'),
  'terminal-time': puzzle('mutare', 't'),
  'terminal-space': puzzle('mutare', 's', '0.3 ArrowDown*2 ArrowRight 0.5'),
  'terminal-karma': puzzle('mutare', 'k'),
  'terminal-solved': puzzle('mutare', 't', '0.3 ArrowLeft*3 ArrowDown ArrowRight*2 1'),
} satisfies Looks
