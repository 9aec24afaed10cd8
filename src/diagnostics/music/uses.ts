// Where a piece of music is heard in the game.
import { TRACKS } from '../../audio/tracks.ts'
import { MUSIC_USES, usesLine } from '../../audio/uses.ts'
import { CINES } from '../../cine/shots.ts'
import { CALYX } from '../../core/content/calyx.ts'
import { ENCOUNTERS, type EncounterDef } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { WORLDS } from '../../core/content/worlds.ts'
import { afterLangSwitch } from '../../core/english/tables.ts'
import { inLang, t } from '../../core/language.ts'
import { MAPS, SCRIPTS } from '../../world/tables.ts'
import { keysOf, type MusicEntry, nameOf } from './entries.ts'

/** How deep in a script's steps music is looked for. */
const DEPTH = 8

function gather(value: object, tracks: Set<string>, depth = 0): Set<string> {
  if ('music' in value && typeof value.music === 'string') tracks.add(value.music)
  for (const inner of Object.values(value)) {
    if (depth < DEPTH && typeof inner === 'object' && inner !== null) gather(inner, tracks, depth + 1)
  }
  return tracks
}

/** The tracks that each script plays. */
let scripts: ReadonlySet<string>[] | undefined

function bossOf({ waves, enemies }: EncounterDef): string {
  const [id] = ((waves?.at(-1) ?? enemies)?.[0] ?? '').split(':')
  return ENEMIES[id]?.name ?? id
}

/** The name of the fight, once for itself and once for each of its waves with this music. */
function fightsIn(encounter: EncounterDef, plays: (track?: string) => boolean): string[] {
  const boss = bossOf(encounter)
  const waves = Object.entries(encounter.script?.waveMusic ?? {}).filter(([, track]) => plays(track))
  return [
    ...(plays(encounter.music) ? [boss] : []),
    ...waves.map(([wave]) => boss + t(`, волна ${Number(wave) + 1}`, `, wave ${Number(wave) + 1}`)),
  ]
}

function scenesLine(plays: (track?: string) => boolean): string {
  scripts ??= Object.values(SCRIPTS).map((script) => gather(script, new Set()))
  const films = Object.values(CINES).filter(({ music }) => plays(music)).length
  const scenes = scripts.filter((tracks) => [...tracks].some(plays)).length
  const counts = [
    films ? t(`ролики: ${films}`, `films: ${films}`) : '',
    scenes ? t(`сцены сюжета: ${scenes}`, `story scenes: ${scenes}`) : '',
  ].filter(Boolean)
  const line = counts.join(', ')
  return line && `${line.charAt(0).toUpperCase()}${line.slice(1)}.`
}

function find(entry: MusicEntry): string[] {
  const keys = keysOf(entry)
  const plays = (track?: string): boolean => track !== undefined && keys.includes(track)
  const names = (rows: readonly { name: string; music?: string }[]): string[] =>
    rows.filter(({ music }) => plays(music)).map(({ name }) => name)
  const maps = Object.values(MAPS)
  const standsIn = entry.kind === 'track' && !TRACKS[entry.key]?.midi
  const replaced = standsIn ? Object.keys(TRACKS).filter((id) => plays(TRACKS[id]!.fallback)) : []
  const titles = [...new Set(replaced.map(nameOf))].map((name) => t(`«${name}»`, `“${name}”`)).join(', ')
  return [
    usesLine(t('Карты', 'Maps'), names(maps)),
    usesLine(t('Обычные бои', 'Ordinary battles'), names(WORLDS.map(({ name, battle = 'battle' }) => ({ name, music: battle })))),
    usesLine(t('Бои на картах', 'Battles on maps'), names(maps.map(({ name, battleMusic }) => ({ name, music: battleMusic })))),
    usesLine(
      inLang('Бои'),
      Object.values(ENCOUNTERS).flatMap((encounter) => fightsIn(encounter, plays)),
    ),
    usesLine('Симулятор', names(CALYX)),
    ...MUSIC_USES.flatMap((use) => use(plays)),
    scenesLine(plays),
    inLang(entry.note ?? ''),
    replaced.length ? t('Замена, если MIDI не загрузится: ', 'Stands in when the MIDI can’t be loaded: ') + `${titles}.` : '',
  ].filter(Boolean)
}

const known = new Map<string, string[]>()
afterLangSwitch(() => known.clear())

/** A line for each kind of place. */
export function usesOf(entry: MusicEntry): readonly string[] {
  const uses = known.get(entry.key) ?? find(entry)
  known.set(entry.key, uses)
  return uses
}
