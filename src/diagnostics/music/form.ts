// The form of the music tab: what to listen to, and its record for the phonograph.
import { RECORDS } from '../../core/content/records.ts'
import { t } from '../../core/language.ts'
import type { DebugForm, DebugNote, DebugRow, DebugState } from '../../shell/debug/form.ts'
import type { UI } from '../../shell/ui.ts'
import { debugRecord, foundRecords, recordOk } from '../../world/rewards/records.ts'
import { turn } from '../debug/state.ts'
import { debugMusicList, groupOf, type MusicEntry } from './entries.ts'
import { debugMusicPlay, debugMusicStop, musicOf, playsNow, selected } from './playing.ts'

function variantRow(ui: UI, state: DebugState, e: MusicEntry): DebugRow[] {
  const mu = musicOf(state)
  if (!e.vars) return []
  const { label, list } = e.vars
  const step = (by: number): void => {
    mu.v = turn(mu.v, by, list.length)
    if (!playsNow(state, e)) return
    const [, song, voice = 'inst'] = list[mu.v]
    if (song === mu.play?.id) ui.audio.songVoice(voice)
    else debugMusicPlay(ui, state, e)
  }
  return [{ label, value: list[mu.v][0], step }]
}

function grant(ui: UI, { rec, name }: MusicEntry, note: DebugNote): void {
  if (!rec) return note(t(`у трека «${name}» нет пластинки`, `“${name}” has no record`), 'deny')
  if (debugRecord(ui.game!, rec.track) !== 'new') {
    return note(t(`пластинка «${name}» уже есть`, `the record “${name}” is there already`), 'deny')
  }
  note(t(`пластинка «${name}» для фонографа`, `the record “${name}” for the phonograph`))
}

function grantAll(ui: UI, note: DebugNote): void {
  const game = ui.game!
  const granted = RECORDS.filter(({ track }) => debugRecord(game, track) === 'new').length
  if (!granted) return note(t('все пластинки уже есть', 'every record is there already'), 'deny')
  const [now, all] = [foundRecords(game).length, RECORDS.length]
  note(t(`пластинок ${granted}, в фонографе ${now} из ${all}`, `records: ${granted}; the phonograph has ${now} of ${all}`))
}

/** Starts or stops the selected entry. */
export function debugMusicToggle(ui: UI, state: DebugState): void {
  const { e } = selected(state)
  if (playsNow(state, e)) debugMusicStop(ui, state)
  else debugMusicPlay(ui, state, e)
  ui.sfx('select')
}

export function debugMusicForm(ui: UI, state: DebugState, note: DebugNote): DebugForm {
  const game = ui.game!
  const mu = musicOf(state)
  const { e } = selected(state)
  const rows: DebugRow[] = [
    {
      label: 'Трек',
      value: e.name,
      col: groupOf(e.album).col,
      step: (by) => {
        mu.i = turn(mu.i, by, debugMusicList().length)
        mu.v = 0
      },
    },
    ...variantRow(ui, state, e),
  ]
  const acts = [
    { label: playsNow(state, e) ? 'Стоп' : 'Слушать', icon: 'disc', view: true, fn: () => debugMusicToggle(ui, state) },
    { label: 'Выдать', icon: 'disc', off: !e.rec || recordOk(game, e.rec), fn: () => grant(ui, e, note) },
    { label: 'Выдать все', icon: 'disc', off: foundRecords(game).length === RECORDS.length, fn: () => grantAll(ui, note) },
  ]
  return {
    rows,
    acts,
    foot: 'Пластинки попадают в сохранение, прослушивание нет.',
    enter: acts[Math.max(0, state.row - rows.length)]?.label,
  }
}
