// The profile and its log of milestones: new heroes, first victories, cleared worlds and ranks.
import { ENCOUNTERS } from '../../core/content/encounters.ts'
import { ENEMIES } from '../../core/content/foes.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { inRussian } from '../../core/english/switch.ts'
import { wrap } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { LOG_MAX, type Profile, type ProfileLogEntry, profileOf } from './record.ts'
import { MILESTONES } from './sums.ts'

function bossName(encounter: string): string {
  const { enemies = [], waves = [enemies] } = ENCOUNTERS[encounter] ?? {}
  const foes = waves.toReversed().flatMap((wave) => wave.map((foe) => ENEMIES[foe.split(':')[0]]))
  return foes.find((foe) => foe?.boss)?.name ?? 'сильный противник'
}

MILESTONES.char = (id) => {
  const hero = CHARS[id]
  return hero ? `получен персонаж ${hero.rarity}★ ${inRussian(hero.short ?? hero.name)}` : 'получен персонаж'
}
MILESTONES.boss = (id) => `первая победа: ${inRussian(bossName(id))}`

/** Each rank is noted once. */
export function profileYurmWin(game: Game, code: string): void {
  const profile = playerProfile(game)
  if (profile.yurmWon?.[code]) return
  profile.yurmWon = { ...profile.yurmWon, [code]: true }
  profileNote(game, 'yurm', code)
}

/** In Russian: friends read it on the player's card, each in their own language. */
export function profileLogText({ kind, id }: ProfileLogEntry): string {
  return MILESTONES[kind]?.(id) ?? id
}

export function profileNote(game: Game, kind: ProfileLogEntry['kind'], id: string): void {
  const profile = playerProfile(game)
  profile.log = [{ at: game.now(), kind, id }, ...profile.log].slice(0, LOG_MAX)
}

export function playerProfile(game: Game): Profile {
  const profile = profileOf(game.state)
  if (!profile.logFilled) {
    const drawn = game.state.warpLog
      .filter(({ kind, res, id }) => kind === 'char' && res === 'new' && CHARS[id])
      .map(({ at, id }): ProfileLogEntry => ({ at, kind: 'char', id }))
    profile.log = [...profile.log, ...drawn].sort((a, b) => b.at - a.at).slice(0, LOG_MAX)
    profile.logFilled = true
  }
  return profile
}

wrap(
  Game,
  'addChar',
  (previous) =>
    function (id, lvl) {
      const result = previous.call(this, id, lvl)
      if (result === 'new' && !id.startsWith('grobrax')) profileNote(this, 'char', id)
      return result
    },
)
