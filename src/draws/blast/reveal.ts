// How the blast's film shows one result: a cone pulled out of the smoke, a card on the guild's counter, or a hero's own scene.
import { dark } from '../../art/colours.ts'
import { coneArt } from '../../art/cones/picture.ts'
import { outfitCutOf } from '../../cine/cut-ins/tables.ts'
import type { CineStage } from '../../cine/stage.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS, PATHS } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import { type Beat, type BeatNow, beatAt } from '../film/beats.ts'
import { CARD_ART } from '../film/reveal.ts'
import { outfitOf } from '../intros/warp-intro.ts'
import { paper, serif, words } from './card.ts'
import { heroLook, keyOf } from './cast.ts'
import { PAINTERS } from './cuts.ts'
import * as Kit from './kit.ts'
import { pose } from './pose.ts'
import { HOT, TONE } from './tones.ts'

const { eOut, hx, lerp, rgba, seg } = Kit
const { abs, cos, PI, round, sin } = Math
const WHITE = '#ffffff'

/** Red rings in the dark on the way to the next result; `k` runs from 0 to 1. */
export function hop({ g }: CineStage, k: number): void {
  Kit.rect(g, '#000000', 0, 0, Kit.LW, Kit.LH)
  Kit.lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const q = seg(k, 0.15 * i, 0.7 + 0.15 * i)
      if (q > 0 && q < 1) Kit.arc(g, rgba('#ff6a5a', 0.7 * (1 - q)), 2, 160, 120, 180 * q, 54 * q)
    }
  })
}

/** A hand reaches into the smoke, and a cone pops out. */
export function steal({ g, t, T }: CineStage, { id, rar }: WarpResult): void {
  const [col, hot] = [TONE[rar], HOT[rar]]
  Kit.smokeBack(g, T, col)
  const reach = eOut(seg(t, 0, 0.35))
  const pop = seg(t, 0.35, 0.55)
  const show = seg(t, 0.4, 0.8)
  if (show < 1) Kit.hand(g, lerp(-30, 120, reach) - 60 * show, 140 + 2 * sin(9 * T), 2, 1 - show)
  if (pop > 0 && pop < 1) {
    Kit.addGlow(g, 150, 130, 70 * pop, WHITE, 0.9 * (1 - pop))
    Kit.shards(g, pop, 150, 130, 20, 7, '#ffd8a0', 80)
  }
  if (show > 0) {
    Kit.lighter(g, () => {
      g.strokeStyle = rgba(hot, 0.35 * show)
      g.lineWidth = 2
      g.beginPath()
      for (let i = 0; i < 14; i++) {
        const angle = (2 * PI * i) / 14 + 0.6 * T
        g.moveTo(160 + 30 * cos(angle), 120 + 30 * sin(angle))
        g.lineTo(160 + 160 * cos(angle), 120 + 160 * sin(angle))
      }
      g.stroke()
      Kit.glow(g, 160, 120, 60, col, 0.5 * show)
    })
    const tall = lerp(0.4, 1.1, eOut(show))
    const facing = Math.max(0.15, abs(cos(1.5 * PI * (1 - Math.min(1, 1.4 * show)))))
    const [w, h] = [round(CARD_ART[0] * tall * facing), round(CARD_ART[1] * tall)]
    const [x, y] = [round(160 - w / 2), round(114 - h / 2)]
    Kit.rect(g, col, x - 2, y - 2, w + 4, h + 4)
    g.drawImage(coneArt(id, ...CARD_ART), x, y, w, h)
    Kit.star4(g, 190, 70, 6 + 2 * sin(8 * T), hot, 0.9)
  }
  Kit.corners(g, 0.5)
}

/** The card of a hero without a scene, `t` seconds after it came to the counter. */
function guildCard(S: CineStage, result: WarpResult): void {
  const { g, t } = S
  const { id, rar } = result
  const { name, path, elem, base } = CHARS[id]
  Kit.guildBack(g, S.T)
  Kit.rect(g, '#6a4226', 0, 150, Kit.LW, 30)
  Kit.rect(g, '#8a5a34', 0, 150, Kit.LW, 4)
  const k = eOut(seg(t, 0, 0.45))
  const stamped = seg(t, 0.75, 0.95)
  Kit.placed(g, lerp(400, 160, k), 150, -0.06 * (1 - k) - 0.02, 1, () => {
    paper(g, heroLook(result, S.game), -78, -96, 156, 98, dark(TONE[rar], 0.2), 42)
    words(g, name, -22, -68, serif(10), 92)
    words(g, inLang('Класс: ') + inLang(PATHS[path].name), -22, -56, serif(8, false), 92)
    words(g, inLang('Стихия: ') + inLang(ELEMENTS[elem].name), -22, -46, serif(8, false), 92)
    for (const [i, [label, value, col]] of (
      [
        ['Сила', 0.4 + 0.5 * hx(1, base.atk, 9), '#b84a3a'],
        ['Удача', seg(t, 0.5, 1.1) * (0.3 + 0.7 * hx(2, base.hp, 9)), '#2f9a4a'],
      ] as const
    ).entries()) {
      words(g, label, -72, 11 * i - 20, serif(8, false), 30)
      Kit.rect(g, '#b8a888', -40, 11 * i - 26, 100, 6)
      Kit.rect(g, col, -40, 11 * i - 26, round(100 * Math.min(1, value)), 6)
    }
    if (stamped > 0) {
      g.strokeStyle = rgba('#c83030', stamped)
      g.lineWidth = 1
      g.strokeRect(36.5, -87.5, 37, 15)
      for (let i = 0; i < rar; i++) Kit.star5(g, 41.5 + 7 * i, -80, 3.5, 0, rgba('#c83030', stamped))
    }
  })
  if (stamped > 0) Kit.flash(g, WHITE, 0.3 * (1 - stamped))
}

/** A hero without a scene: a card on the counter for `card` seconds, then the hero on the hill. */
export function introduce(S: CineStage, result: WarpResult, card: number): void {
  const { g, t, T } = S
  if (t < card) {
    guildCard(S, result)
    return
  }
  const since = t - card
  const col = TONE[result.rar]
  Kit.hillBack(g, T, col)
  Kit.addGlow(g, 160, 160, 100, col, 0.3 * seg(since, 0, 0.5))
  Kit.rimFigure(S, heroLook(result, S.game), 160, 232 + sin(1.4 * T), col, { k: 3, s: 0.76 })
  Kit.flash(g, WHITE, 0.8 * (1 - seg(since, 0, 0.25)))
}

/** The present beat of a hero's scene. Every one but the first opens from black. */
export function playBeat(S: CineStage, result: WarpResult, beats: readonly Beat[]): void {
  const { g, T, game } = S
  const beat: BeatNow = beatAt(beats, S.t)
  const hero = heroLook(result, game)
  const key = keyOf(result, game)
  const own = PAINTERS[key]?.[beat.name]
  const finale = beat.name === 'pose' && result.id !== 'grobrax' ? outfitCutOf(outfitOf(result, game), 'warp')?.finale : undefined
  const { t, d, i, shot } = S
  Object.assign(S, { t: beat.t, d: beat.d, i: beat.i, shot: beat.shot })
  g.save()
  if (finale) finale(g, beat.t, T, hero, game)
  else if (own) own(S, hero)
  else pose(S, hero, key)
  g.restore()
  Object.assign(S, { t, d, i, shot })
  if (beat.i) Kit.flash(g, '#000000', 1 - beat.t / 0.1)
}
