// Every cut-in as a strip of frames and as it plays on the screen, and the props that they share.
import type { Context } from '../../art/canvas.ts'
import { WIDE_SHIFT, WIDE_W } from '../../art/numbers.ts'
import { fight } from '../../battle/screen/test-scenes.ts'
import { ELEMENT_KEYS } from '../../core/elements.ts'
import type { Looks, Painting, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { paintMoment } from '../stage.ts'
import { hitBeat, teamBeat } from './beats/endings.ts'
import { quadIn } from './beats/intros.ts'
import * as Kit from './kit.ts'
import { FusionShow } from './players/fusion-show.ts'
import { UltShow } from './players/ult-show.ts'
import { allSamples, previewUnit, type Sample, sampleFoes } from './samples.ts'
import type { TeamKind } from './tables.ts'

const { BAR, LH, LW } = Kit
const SEEN = LH - 2 * BAR
const ROWS = 3

const PARTY = ['grobrax', 'dashas', 'veklaith', 'quainyk']

/** A film that only renders asks nothing else of the interface. */
const layout = (wide: boolean): UI => ({ wide: () => wide }) as UI

/** What shows between the black bands, in both layouts. Most frames go to the act, and one to each other beat. */
const strip = (sample: Sample): Painting => ({
  size: [3 * WIDE_W, 2 * ROWS * SEEN],
  paint(g) {
    for (const wide of [false, true]) {
      const [columns, width] = wide ? [3, WIDE_W] : [4, LW]
      const film = sample(layout(wide))
      const ofAct = columns * ROWS - (film.beats.length - 1)
      let cell = 0
      let start = 0
      for (const { id, d } of film.beats) {
        const shares = id === 'act' ? Array.from({ length: ofAct }, (_, i) => (i + 0.9) / ofAct) : [id === 'in' ? 0.7 : 0.36]
        for (const share of shares) {
          const x = (cell % columns) * width
          const y = (Math.floor(cell++ / columns) + (wide ? ROWS : 0)) * SEEN
          film.seek(start + share * d)
          g.drawImage(film.render(), 0, BAR, width, SEEN, x, y, width, SEEN)
          g.strokeRect(x, y, width, SEEN)
          g.fillStyle = '#ffff80'
          g.fillText(`${id} ${film.t.toFixed(2)}`, x + 4, y + 12)
        }
        start += d
      }
    }
  },
})

/** Over and over, until Escape. */
const playing = (sample: Sample): Scene => ({
  show(ui) {
    let film = sample(ui)
    const screen = ui.push({
      full: true,
      film: true,
      draw: (c) => film.draw(c),
      key: (key): void => (key === 'back' ? ui.drop(screen) : film.skip()),
      tick(dt) {
        film.tick(dt)
        if (film.done) film = sample(ui)
      },
    })
  },
})

const PROPS: Record<string, (g: Context, T: number) => unknown> = {
  star5: (g, T) => Kit.star5(g, 0, 0, 20, T, '#fff2b0'),
  bolt: (g, T) => Kit.bolt(g, -30, -40, 20, 40, Math.floor(20 * T), '#c07aff', 2),
  crystal: (g) => Kit.crystal(g, -10, 20, 50, -1, 1),
  flower: (g, T) => Kit.flower(g, 0, 0, 20, T, '#f4d8e4', 1),
  butterfly: (g, T) => Kit.butterfly(g, 0, 0, 16, 1 + T, '#8a7aff', 1),
  sword: (g) => Kit.sword(g, -20, 20, -0.8, 60, 1),
  gift: (g) => Kit.gift(g, 0, 0, 14, 0.2),
  tresodrun: (g, T) => Kit.tresodrun(g, 0, 46, 0.45, T, 1),
  tresodrunHand: (g) => Kit.tresodrunHand(g, -14, 16, 0.55),
  web: (g, T) => Kit.web(g, 0, 0, 44, 1, T),
  hackWin: (g, T) => Kit.hackWin(g, -40, -25, 80, 50, 'ROOT', '#4a5ae0', 1, 1, T),
  crackBlade: (g) => Kit.crackBlade(g, -26, 26, -0.8, 90, 1, 1),
  stealHand: (g) => Kit.stealHand(g, 0, 0, 2, 1),
  runeCircle: (g, T) => Kit.runeCircle(g, 0, 0, 44, 20, T, '#ff6a5a', 1),
  heart: (g) => Kit.heartFx(g, 0, 0, 16, 0.8),
  boom: (g) => Kit.boom(g, 0, 10, 0.06),
  circles: (g, T) => Kit.circles(g, T, 0, 20, 2, 1, 1),
  blast: (g, T) => Kit.blast(g, T, 0, 10, 0.06),
  guitar: (g) => Kit.guitar(g, -16, 12, -0.5),
  newspaper: (g) => Kit.newspaper(g, 0, 0, 0.2, 2, 1),
  banner: (g, T) => Kit.banner(g, -40, -40, T, 1),
  flake: (g, T) => Kit.flake(g, 0, 0, 36, T, '#bfefff'),
  caseWeapon: (g, T) => Kit.caseWeapon(g, 0, 0, T, 1),
  pup: (g) => Kit.pup(g, 0, 0, true),
  shovel: (g) => Kit.shovel(g, -30, 20, -0.6, 44, 1),
  dethain: (g) => Kit.dethain(g, 0, 0, 2),
  dialog: (g) => Kit.dialog(g, -32, -17, 1, true),
  abacus: (g, T) => Kit.abacus(g, 0, 0, T),
  tile: (g) => Kit.tile(g, 0, 0, 18, 26, 1, 1),
  mechArm: (g) => Kit.mechArm(g, -30, 10, -0.7, 60, 1),
  rageflethCard: (g, T) => Kit.rageflethCard(g, 0, 0, T, 0.4),
  zushin: (g) => Kit.zushin(g, 0, 36, 1.4, 1),
  bosy: (g) => Kit.bosy(g, 0, 40, 1.2, 1),
  signDoll: (g) => Kit.signDoll(g, 0, 10, 1),
  bat: (g) => Kit.bat(g, -14, 10, -0.6),
  needle: (g) => Kit.needle(g, 20, 20, 50, 0.8, 1),
  rose: (g) => Kit.rose(g, 0, 0, 14, '#d03050'),
  arrow: (g) => Kit.arrow(g, 0, 0, 1),
  crescent: (g) => Kit.crescent(g, 0, 0, 30, 0, '#bfefff', 1),
  talisman: (g) => Kit.talisman(g, 0, 0, 0.2, 1),
  bottle: (g) => Kit.bottle(g, 0, 0, 0.3, '#5fe0a8'),
  crossMark: (g) => Kit.crossMark(g, 0, 0, 12, '#a0ffb8', 0.8),
  interp: (g) => Kit.interp(g, 0, 0, 1),
}
for (const elem of ELEMENT_KEYS) PROPS[elem] = (g, T) => Kit.BURST[elem](g, 0, 0, 52, 0.18 + T, 0)
for (const [kind, effect] of Object.entries(Kit.TEAM_FX)) PROPS[kind] = (g, T) => effect(g, 0, 42, 0.5 + T, 0, T)

/** The beats that only some films have. */
function rareBeats(): Record<string, (S: Kit.CineStage) => void> {
  const party = PARTY.map(previewUnit)
  const { P, def } = new UltShow(layout(true), party[0], { foes: sampleFoes('all', true), allies: party, bg: 'snow' })
  const beats: Record<string, (S: Kit.CineStage) => void> = {
    three: (S) => quadIn(S, new FusionShow(layout(true), party.slice(1), { id: 'f_express' }).P),
    four: (S) => quadIn(S, new FusionShow(layout(true), party, { id: 'f_express' }).P),
    pull: (S) => hitBeat(S, { ...P, elem: 'imag' }, { ...def, impact: 'pull' }),
  }
  for (const team of Object.keys(Kit.TEAM_FX) as TeamKind[]) beats[team] = (S) => teamBeat(S, P, { ...def, team })
  return beats
}

export default {
  'cut-in-battle': {
    show: fight(PARTY, { enemies: ['eliminator', 'reaver', 'trampler'] }, 10, ({ game }) => {
      for (const u of game!.battle!.allies) u.energy = u.maxEnergy
    }),
    play: '3 Digit1 2.3',
  },
  'cut-in-beats': () =>
    Object.entries(rareBeats()).map(([label, beat]) => ({
      label,
      size: [WIDE_W, LH],
      paint(g, time) {
        g._wide = true
        g.translate(WIDE_SHIFT, 0)
        paintMoment(g, beat, { T: 0.5 + time, t: 0.5 + time, d: 0.9, i: 0 })
      },
    })),
  ...Object.fromEntries(
    Object.entries(allSamples()).flatMap(([name, sample]) => [
      [`strip/${name}`, strip(sample)],
      [`cut-in/${name}`, playing(sample)],
    ]),
  ),
  'cut-in-props': () =>
    Object.entries(PROPS).map(([label, prop]) => ({
      label,
      size: [100, 100],
      back: '#242a44',
      paint: (g, time) => Kit.placed(g, 50, 50, 0, 1, () => prop(g, time)),
    })),
} satisfies Looks
