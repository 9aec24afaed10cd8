// What is written over the blast's film, but for its notice board.
import type { Context } from '../../art/canvas.ts'
import { C } from '../../art/stage.ts'
import { seg } from '../../cine/kit.ts'
import { t } from '../../core/language.ts'
import { plural } from '../../core/plural.ts'
import type { ColouredLine } from '../../shell/widgets/results.ts'
import { beatAt, total } from '../film/beats.ts'
import { resultPlate, spoken } from '../film/captions.ts'
import { enterHint, positionPlate, resultTag, revealHint, skipButton } from '../film/overlays.ts'
import { line } from '../intros/warp-intro.ts'
import { beatsOf, keyOf } from './cast.ts'
import { LINES, QUOTES } from './cuts.ts'
import type { ExplosionShow } from './show.ts'
import { HOT, TONE } from './tones.ts'

/** What her companion says to the blast. */
function verdict({ best, score }: ExplosionShow): string {
  if (best === 5) return 'Чистая сотня! Жаль, ты уже не слышишь.'
  return best === 4
    ? t(
        `Хороший взрыв: ${score} ${plural(score, 'балл', 'балла', 'баллов')}. Остальные упали мне в карман.`,
        `Good blast: ${score} points. The rest fell into my pocket.`,
      )
    : t(
        `Так себе: ${score} ${plural(score, 'балл', 'балла', 'баллов')}. Птицы почти не проснулись.`,
        `So-so: ${score} points. The birds slept through most of it.`,
      )
}

const say = (film: ExplosionShow, c: Context, text: string, a: number, speaker?: string): void =>
  spoken(film, c, text, a, speaker, 426)

export function overCine(film: ExplosionShow, c: Context): void {
  const { name, t: now } = film.shot()
  if (name === 'chant') {
    const a = seg(now, 0.1, 0.4) * (1 - seg(now, 1.3, 1.5))
    say(film, c, 'Над замком ясно. К вечеру ожидаюсь я.', a, 'Гроракс')
  } else if (name === 'beam') say(film, c, 'Рокотьма!', seg(now, 0, 0.15), 'Гроракс')
  else if (name === 'score') say(film, c, verdict(film), seg(now, 0.4, 0.7), 'Пугригре')
  skipButton(film, c)
  enterHint(film, 'Пропустить ролик')
}

/** What somebody says during a beat `now` seconds into a hero's scene. */
function beatLine(film: ExplosionShow, c: Context, now: number): void {
  const result = film.item()
  const beats = beatsOf(result, film.game)
  if (!beats || now >= total(beats)) return
  const { name, t: since, d } = beatAt(beats, now)
  const said = LINES[keyOf(result, film.game)]?.[name]
  if (said) say(film, c, said[1], seg(since, 0.05, 0.2) * (1 - seg(since, d - 0.12, d)), said[0])
}

export function overReveal(film: ExplosionShow, c: Context): void {
  const { ui, game } = film
  const result = film.item()
  const now = (film.rt - film.hop) / film.slowOf(result)
  if (now >= 0) {
    const hero = result.kind === 'char'
    const at = film.plateAt(result)
    if (hero) beatLine(film, c, now)
    resultPlate(film, c, result, seg(now, at, at + (hero ? 0.4 : 0.35)), { base: TONE, hot: HOT })
    if (hero) say(film, c, QUOTES[keyOf(result, game)] ?? line(result.id, game), seg(now, at + 0.2, at + 0.5))
    const end = film.designLen(result)
    const joined: ColouredLine[] = [
      ['Новый персонаж!', C.ok],
      ['вступает в отряд', C.cream],
    ]
    resultTag(ui, c, result, seg(now, end - 0.4, end - 0.1), joined, 372)
  }
  positionPlate(film)
  skipButton(film, c)
  enterHint(film, revealHint(film))
}
