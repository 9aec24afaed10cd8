// How far the player has come in each act and chapter.
import { MISSION_CHAPTERS } from '../../core/content/missions.ts'
import { QUESTS } from '../../core/content/quests.ts'
import { WORLDS } from '../../core/content/worlds.ts'
import type { Game } from '../game.ts'
import { GROBRAX_MISSIONS } from '../missions/main-line.ts'
import { grobraxCurrent, missionsState } from '../missions/missions.ts'
import { CHAPTER_PHOTOS, type ChapterPhoto, GUIDE_ACTS } from './acts.ts'

export interface ChapterMission {
  id: string
  name: string
  desc: string
  done: boolean
}

export interface ChapterState {
  list: ChapterMission[]
  started: boolean
  finished: boolean
  done: number
  total: number
}

export interface GuideChapterPart extends ChapterState {
  ch: string
  part: string
  name: string
}

export interface GuideAct {
  world: string
  title: string
  open: boolean
  parts: GuideChapterPart[]
  /** Finished parts. */
  done: number
  finished: boolean
}

/** The main line, then the account's own quests. */
export function chapterMissions(game: Game, ch: string): ChapterMission[] {
  const passed = missionsState(game).done
  const main = GROBRAX_MISSIONS.filter((mission) => mission.ch === ch).map(({ id, name, desc }) => ({
    id,
    name,
    desc: game.fill(desc),
    done: id in passed,
  }))
  const quests = Object.entries(QUESTS)
    .filter(([, quest]) => quest.type === 'grobrax' && quest.ch === ch)
    .map(([id, { name, desc = '' }]) => ({ id, name, desc: game.fill(desc), done: game.state.quests[id] === 'done' }))
  return [...main, ...quests]
}

export function guideActs(game: Game): GuideAct[] {
  return GUIDE_ACTS.map(({ world, title, parts: planned }) => {
    const def = WORLDS.find(({ id }) => id === world)
    const parts = planned
      .filter(([ch]) => MISSION_CHAPTERS[ch])
      .map(([ch, part]) => ({ ch, part, name: MISSION_CHAPTERS[ch].name, ...chapterState(game, ch) }))
    const done = parts.filter(({ finished }) => finished).length
    const open = !!def && def.open !== null && game.cond(def.open)
    return { world, title, open, parts, done, finished: done > 0 && done === parts.length }
  })
}

/** A chapter has started when one of its missions is under way or done. */
export function chapterState(game: Game, ch: string): ChapterState {
  const list = chapterMissions(game, ch)
  const done = list.filter((mission) => mission.done).length
  const started = done > 0 || grobraxCurrent(game)?.ch === ch || list.some(({ id }) => id in game.state.quests)
  return { list, started, finished: done > 0 && done === list.length, done, total: list.length }
}

export function chapterPhoto(ch: string): ChapterPhoto {
  return CHAPTER_PHOTOS[ch] ?? { bg: 'express', cast: ['@'] }
}
