import { Gfx } from '../../../art/gfx.ts'
import type { Looks, Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Battle } from '../../battle.ts'
import { gainPunch, plolokUnit } from '../../glaiklor/humour.ts'
import { pullEvents } from '../state.ts'
import { fight } from '../test-scenes.ts'
import { debugPlolokCatalog, debugPlolokNotes, debugPlolokPreview } from './debug-page.ts'
import { openDebugPlolok } from './debug-player.ts'

const PARTY = ['pugrigre', 'zibek', 'grorax', 'dashas']
const FOES = { enemies: ['reaver', 'trampler', 'derizo'], bg: 'city', foeHp: 5 }

/** Pugrigre acts first. */
const party = (change?: (battle: Battle, ui: UI) => void): Scene['show'] =>
  fight(PARTY, FOES, 30, (ui) => {
    const battle = ui.game!.battle!
    battle.allies[0].base.spd = 300
    change?.(battle, ui)
  })

/** Plolok's turn is next, once the battle has been shown up to the first command. */
const withPlolok =
  (change?: (battle: Battle) => void): Scene['show'] =>
  (ui) => {
    party()(ui)
    const battle = ui.game!.battle!
    ui.options.ultCine = 'off'
    gainPunch(battle, 124)
    plolokUnit(battle)!.av = 0
    change?.(battle)
    pullEvents(ui)
  }

const unseen = party((_battle, ui) => delete ui.game!.state.flags.seen_glaiklor)

export default {
  'glaiklor-masks': () =>
    (['punch', 'stat', 'plolok'] as const).flatMap((kind) =>
      [11, 18, 48, 100].map((s) => ({
        label: `${kind} ${s}`,
        size: [130, 130] as const,
        paint: (g: CanvasRenderingContext2D) => Gfx.plolokMask(g, kind, 65 - s / 2, 65 - s / 2, s),
      })),
    ),
  'glaiklor-hud': { show: party(), play: '2.5 KeyE ArrowDown*2 0.3' },
  'glaiklor-help': { show: unseen, play: '1.5' },
  'glaiklor-help-last': { show: unseen, play: '1.5 Enter 320,240' },
  'glaiklor-moment': { show: withPlolok(), play: '2.5 Enter 2' },
  'glaiklor-card': { show: withPlolok(), play: '2.5 Enter 8' },
  /** Nobody is left who has a skill of the Path. */
  'glaiklor-laugh': {
    show: withPlolok(({ allies: [hero] }) => {
      hero.kit = { ...hero.kit, glaiklorSkill: undefined }
    }),
    play: '2.5 Enter 2.1',
  },
  'glaiklor-details': { show: party(), play: '2.5 KeyC Tab 0.2' },
  'glaiklor-debug': {
    show(ui) {
      const menu = { row: 1 }
      const draw = (c: CanvasRenderingContext2D): void => {
        ui.fullBg(c)
        debugPlolokCatalog(ui, c, menu, 12, 60, 290)
        debugPlolokPreview(ui, c, menu, 312, 48)
        debugPlolokNotes(menu).forEach((note, i) => void ui.text(note, 320, 250 + 15 * i, { size: 10 }))
      }
      ui.push({ full: true, draw, key: () => void ui.pop() })
    },
  },
  'glaiklor-skits': { show: (ui) => void openDebugPlolok(ui, { row: 0 }, false), play: '2.5' },
} satisfies Looks
