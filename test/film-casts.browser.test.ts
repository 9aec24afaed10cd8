// When a film is played, the rules are further on. It shows what its action did all the same.
import { expect, test } from 'vitest'
import '../src/load.ts'
import type { BattleEvent } from '../src/battle/events.ts'
import { joins } from '../src/battle/moments.ts'
import { type CutInOptions, type CutInPlayer, Films } from '../src/battle/screen/films.ts'
import { pullEvents } from '../src/battle/screen/state.ts'
import { fight } from '../src/battle/screen/test-scenes.ts'
import { availableFusions, useFusion } from '../src/battle/turns/commands.ts'
import type { BattleUnit } from '../src/battle/unit.ts'
import { FUSIONS } from '../src/core/content/fusions.ts'
import { CHARS } from '../src/core/content/heroes.ts'
import { makeRandom } from '../src/core/random.ts'
import { toFight } from '../src/modes/yurm/screens/battle/test-fights.ts'
import { stand } from '../src/modes/yurm/test-run.ts'
import { useUi } from '../src/shell/test-ui.ts'
import type { UI } from '../src/shell/ui.ts'
import { richGame } from '../src/world/test-rich-save.ts'

const page = useUi()

const named = (units: readonly BattleUnit[]): string => units.map(({ id, idx, elem }) => `${id} ${idx} ${elem}`).join()

/** What an ability did, as the rules told it meanwhile. */
interface Noted {
  party: string
  struck: string
  /** For one ally, and who else was healed or shielded. */
  ally: BattleUnit | null
  helped: Set<number>
}
let noted: Map<BattleEvent, Noted> | undefined
let now: Noted

joins(() => !!noted)({
  beforeAct({ ev, livingAllies }, _u, _kind, { target }, { ally }) {
    now = { party: named(livingAllies), struck: '', ally: target === 'ally' ? ally : null, helped: new Set() }
    noted?.set(ev.findLast(({ t }) => t === 'act')!, now)
  },
  healed: (_battle, _src, u) => void now.helped.add(u.idx),
  shielding: (_battle, u) => void now.helped.add(u.idx),
  act(_battle, _u, _kind, _targets, _ability, hits) {
    now.struck = named([...hits].filter(({ side }) => side === 'enemy'))
    // What follows is no part of it.
    now = { ...now, helped: new Set() }
  },
})

const films: { u: BattleUnit; options: CutInOptions }[] = []

/** A film that is over at once. */
class Show implements CutInPlayer {
  done = true
  fading = true
  constructor(_ui: UI, who: BattleUnit | BattleUnit[], options: CutInOptions) {
    films.push({ u: [who].flat()[0], options })
  }
  tick(): void {}
  skip(): void {}
  draw(): void {}
}

/** What the film of an action shows wrongly. */
function faultsOf(
  { u, options: { foes, allies } }: (typeof films)[0],
  kind: string,
  { party, struck, ally, helped }: Noted,
): string[] {
  const faults: string[] = []
  const shown = named(foes.map((foe) => foe.u))
  if (shown !== struck) faults.push(`strikes ${shown}, not ${struck}`)
  const mates = allies.filter(({ idx }) => idx !== u.idx)
  if (kind === 'ult' || kind === 'fusion') {
    if (u.kit.ult.target !== 'self' && named(allies) !== party) faults.push(`is with ${named(allies)}, not ${party}`)
  } else if (ally && (ally.idx === u.idx ? !mates.every(({ idx }) => helped.has(idx)) : mates[0]?.idx !== ally.idx))
    faults.push(`helps ${named(mates)}, not ${ally.id}`)
  return faults.map((fault) => `${u.id} ${kind} ${fault}`)
}

/** Lets a battle play itself, with every film. */
function wrongFilms(ui: UI): string[] {
  const bt = ui.bt!
  const battle = ui.game!.battle!
  const { makeFilm } = ui
  const wrong: string[] = []
  ui.makeFilm = (e) => {
    const act = e.t === 'fusion' ? bt.queue.find(({ t }) => t === 'act')! : e
    films.length = 0
    const film = makeFilm.call(ui, e)
    const real = noted!.get(act)
    if (film && real && act.t === 'act') wrong.push(...faultsOf(films[0], act.kind, real))
    return film
  }
  Object.assign(bt, { auto: true, chores: { now: [], later: [] } })
  for (let i = 0; i < 20_000 && !bt.result; i++) {
    // The battle's own player never picks a combo.
    const combo = availableFusions(battle).find(({ ready }) => ready)
    if (combo && useFusion(battle, combo.id)) pullEvents(ui)
    ui.updateBattle(0.2)
  }
  ui.makeFilm = makeFilm
  return wrong
}

/** Those of a combo, and others. */
function fromField(ui: UI, seed: number): void {
  const rng = makeRandom(seed)
  const party = new Set(rng.pick(Object.values(FUSIONS)).members)
  while (party.size < 4) party.add(rng.pick(Object.keys(CHARS)))
  // His film shows a second foe, whom the stitch hurts.
  party.delete('bredipal')
  const waves = [
    ['eliminator', 'reaver', 'trampler'],
    ['direwolf', 'reaver', 'incinerator', 'soldier'],
  ]
  fight([...party], { seed, waves, foeHp: 4 }, 30)(ui)
}

/** Others join in while an ability is carried out. */
function fromBoard(ui: UI): void {
  ui.game = richGame()
  ui.enterField()
  toFight(ui, 'empty', 'fight', {}, (run) => void stand(run, 'on', 'klehogyth', 'kaiskyn', 'vegyx', 'lablun'))
}

test.each([
  ['the field', fromField, 25],
  ['the auto-chess', fromBoard, 1],
] as const)('in battles of %s, films show whom their action strikes and helps, and who stands by', (_where, begin, count) => {
  const { ui } = page
  const { Ults, SkillCuts, Fusions } = Films
  Object.assign(Films, { Ults: { ...Ults, Show }, SkillCuts: { ...SkillCuts, Show }, Fusions: { ...Fusions, Show } })
  Object.assign(ui.options, { battleSpeed: 3, ultCine: 'on', skinCine: 'on', fusionCine: 'on' })
  noted = new Map()
  const wrong: string[] = []
  for (let seed = 1; seed <= count; seed++) {
    begin(ui, seed)
    wrong.push(...wrongFilms(ui))
  }
  expect(wrong).toEqual([])
  expect(noted.size).toBeGreaterThan(count)
})
