// The rows of the settings: sliders, choices, and entries that open another screen.
import { getLang, type Lang, t } from '../../core/language.ts'
import { clamp } from '../../core/math.ts'
import { coneSupMode, setConeSup } from '../../world/growth/cone-levels.ts'
import { ASPECTS, RES } from '../constants.ts'
import { openNetLink } from '../link/consent.ts'
import { netStateText } from '../link/signal.ts'
import { FILM_MODES, storeOptions } from '../options.ts'
import type { UI } from '../ui.ts'

export interface Preset {
  id: string
  tag: string
}

interface RowBase {
  label: string
  /** The value at the row's right. */
  value?: string
}
export interface SliderRow extends RowBase {
  kind: 'slider'
  /** Where the value stands between its ends, 0 to 1. */
  share: number
  /** Moves the value by one step down or up. */
  change(step: -1 | 1): void
  /** Puts the value on the step nearest to a place between its ends, 0 to 1. */
  place(share: number): void
}
export interface PresetRow extends RowBase {
  kind: 'presets'
  presets: readonly Preset[]
  current: string
  set(id: string): void
}
export interface OpenerRow extends RowBase {
  kind: 'opener'
  /** A second line. */
  note: string
  open(): void
}
export type SettingsRow = SliderRow | PresetRow | OpenerRow

type SliderKey = 'sfx' | 'music' | 'battleSpeed' | 'textSpeed'
type ChoiceKey = 'ultCine' | 'fusionCine' | 'skinCine' | 'followCine' | 'bigText'

const FOLLOW_MODES = [FILM_MODES[0], FILM_MODES[2]]
const TEXT_SIZES: readonly Preset[] = [
  { id: 'off', tag: 'Стандарт' },
  { id: 'on', tag: 'Крупный' },
]
const CONE_MODES: readonly Preset[] = [
  { id: 'auto', tag: 'Авто' },
  { id: 'manual', tag: 'Вручную' },
]
const LANGUAGES: readonly Preset[] = [
  { id: 'ru', tag: 'Русский' },
  { id: 'en', tag: 'English' },
]
const tagged = (presets: readonly { id: string; label: string }[]): Preset[] =>
  presets.map(({ id, label }) => ({ id, tag: label }))

export function settingsRows(ui: UI): SettingsRow[] {
  const { options, game } = ui
  const changed = (): void => {
    storeOptions(options)
    ui.sfx('select')
  }
  const slider = (label: string, key: SliderKey, step: number, min: number, max: number, value: string): SliderRow => {
    const near = (wanted: number): number => Math.round(clamp(wanted, min, max) * 10) / 10
    const put = (wanted: number): void => {
      options[key] = wanted
      ui.audio.setVolumes(options.sfx, options.music)
      changed()
    }
    return {
      kind: 'slider',
      label,
      value,
      share: (options[key] - min) / (max - min),
      change: (direction) => put(near(options[key] + direction * step)),
      place(share) {
        const wanted = near(min + Math.round((share * (max - min)) / step) * step)
        if (wanted !== options[key]) put(wanted)
      },
    }
  }
  const presets = (
    label: string,
    all: readonly Preset[],
    current: string,
    apply: (id: string) => void,
    value?: string,
  ): PresetRow => ({
    kind: 'presets',
    label,
    value,
    presets: all,
    current,
    set: (id) => {
      if (id !== current) apply(id)
    },
  })
  const choice = (label: string, key: ChoiceKey, all: readonly Preset[]): PresetRow =>
    presets(label, all, options[key], (id) => {
      Object.assign(options, { [key]: id })
      changed()
    })
  const layout = (label: string, key: 'res' | 'aspect', all: readonly Preset[], current: string, value: string): PresetRow =>
    presets(
      label,
      all,
      current,
      (id) => {
        options[key] = id
        ui.applyRes()
        changed()
      },
      value,
    )
  const tenths = (key: 'sfx' | 'music'): string => `${Math.round(options[key] * 10)}/10`
  const times = (n: number): string => `×${t(String(n).replace('.', ','), String(n))}`

  const rows: SettingsRow[] = [
    slider('Громкость эффектов', 'sfx', 0.1, 0, 1, tenths('sfx')),
    slider('Громкость музыки', 'music', 0.1, 0, 1, tenths('music')),
    slider('Скорость боя', 'battleSpeed', 0.5, 1, 3, times(options.battleSpeed)),
    choice('Сцены абсолютных техник', 'ultCine', FILM_MODES),
    choice('Сцены слияний', 'fusionCine', FILM_MODES),
    choice('Сцены навыков', 'skinCine', FILM_MODES),
    choice('Врезки бонус-атак', 'followCine', FOLLOW_MODES),
    slider('Скорость текста', 'textSpeed', 1, 1, 5, times(options.textSpeed)),
    layout('Разрешение', 'res', tagged(RES), ui.resPreset().id, `${ui.canvas.width}×${ui.canvas.height}`),
    layout('Формат экрана', 'aspect', tagged(ASPECTS), ui.wide() ? '16:9' : '4:3', ui.wide() ? 'Широкий' : 'Обычный'),
    choice('Размер текста', 'bigText', TEXT_SIZES),
  ]
  if (game) {
    rows.push(
      presets('Наложение конусов', CONE_MODES, coneSupMode(game), (id) => {
        setConeSup(game, id)
        ui.sfx('select')
      }),
    )
  }
  rows.push({ kind: 'opener', label: 'Эфирная связь', note: netStateText(), open: () => void openNetLink(ui) })
  rows.push({
    kind: 'presets',
    label: 'Язык',
    value: getLang().toUpperCase(),
    presets: LANGUAGES,
    current: getLang(),
    set: (id) => ui.setLang(id as Lang),
  })
  return rows
}
