// The games of the random player, one after the other: where each begins, and what is remembered from one to the next.
import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { ROOT } from '../setup.mjs'

const SETTINGS = [
  { en: true, wide: false },
  { en: false, wide: true },
  { en: true, wide: true },
  { en: false, wide: false },
]

/** A scene's source, and those of the helpers from which it has its people and their texts. */
function madeUp(file) {
  const source = readFileSync(join(ROOT, file), 'utf8')
  const helpers = [...source.matchAll(/from '(\.[^']*\/test-[^']*)'/g)]
  return [source, ...helpers.map(([, path]) => readFileSync(join(ROOT, dirname(file), path), 'utf8'))].join('\n')
}

const familyOf = ({ name }) => /^[a-z]*/i.exec(name)[0]

/**
 * Scenes in turns, each with its setting. Those whose names begin with the same word share their turns, so a hundred films get
 * no more games than one shop. Every fourth game begins at one of the doors by which a player comes in.
 */
function* starts(scenes, seed) {
  const families = [...new Set(scenes.map(familyOf))].map((word) => scenes.filter((scene) => familyOf(scene) === word))
  const doors = families.findIndex(([scene]) => familyOf(scene) === 'start')
  const turns = families.map(() => 0)
  const next = (i) => {
    const [family, turn] = [families[i], turns[i]++]
    const [round, at] = [Math.floor(turn / family.length), turn % family.length]
    return { ...family[(at + seed) % family.length], ...SETTINGS[(round + at + i + seed) % SETTINGS.length] }
  }
  for (let i = 0; ; i++) {
    yield next((i + seed) % families.length)
    if (i % 3 === 2 && doors >= 0) yield next(doors)
  }
}

/** Plays while `goOn` says so, which is told the number of games played. `found` hears of each fault once, as it is found. */
export async function playGames(page, { seed, from, goOn, length = 60, found = (_fault) => {} }) {
  const scenes = starts(await page.screens(from), seed)
  const unreached = new Set(await page.evaluate(() => globalThis.monkey.openers()))
  const faults = new Map()
  const tried = {}
  let [games, steps] = [0, 0]
  while (goOn(games)) {
    const { name, file, en, wide } = scenes.next().value
    const game = ++games
    await page.open({ en, wide })
    const order = { name, seed: seed * 100_003 + game, length, tried, given: madeUp(file) }
    const result = JSON.parse(
      await page.evaluate((order) => globalThis.monkey.playGame(JSON.parse(order)), JSON.stringify(order)),
    )
    Object.assign(tried, result.tried)
    steps += result.steps.length
    for (const opener of result.opened) unreached.delete(opener)
    for (const { kind, text, after } of result.faults) {
      const same = `${kind} ${text.split('\n', 2).join().replace(/\d+/g, '')}`
      if (faults.has(same)) continue
      const way = result.steps.slice(0, after).join(' ')
      const replay = `npm run look -- ${name}${en ? ' --en' : ''}${wide ? ' --wide' : ''} --play='${way}'`
      faults.set(same, { kind, text: await page.inSource(text), game, replay })
      found(faults.get(same))
    }
  }
  return { games, steps, faults: [...faults.values()], places: Object.keys(tried).length, unreached: [...unreached].sort() }
}
