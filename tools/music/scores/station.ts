// The space station: curious, bright metal, and an alarm that nobody has called off.
import { Score } from '../compose.ts'

/**
 * The a4 of bar one starts after 1.5 beats and rings across beat three, since 1 + .5 + 1 + .5 + 1
 * = 4. Those half-beat offsets give the tune its limp; move a .5 and the rest of the bar shifts
 * with it.
 */
const DECK = 'd4/1 f4/.5 a4/1 g4/.5 f4/1 | e4/1 d4 c4/.5 d4/1.5 | d4/1 f4/.5 a4/1 c5/.5 bb4/1 | a4/1 g4 f4/2'

export function station(): Score {
  const s = new Score('zelkor-station', { bpm: 100, level: 6 })
  const mallet = s.part('marimba', 12, { mix: 1, pan: -0.2, room: 0.35 })
  const pluck = s.part('pluck', 25, { mix: -5, pan: 0.35, room: 0.4 })
  const lead = s.part('lead', 80, { mix: 2, pan: 0.1, room: 0.4 })
  const flute = s.part('flute', 74, { mix: 1, pan: -0.1, room: 0.45 })
  const pad = s.part('pad', 89, { mix: -4, room: 0.5 })
  const bell = s.part('bells', 9, { mix: -7, pan: 0.5, room: 0.7 })
  const bass = s.part('bass', 38, { mix: 0, room: 0.08 })
  const drums = s.part('drums', 0, { mix: 0, room: 0.15 })
  const groove = { kick: 'x.....x.x.......', clap: '....x.......x...', hat: 'o.x.o.x.o.x.o.xo' }
  const deck = 'Dm | F G | Dm Bb | F'

  s.section('lamps', 'Dm9 | G/D | Dm9 | G/D', (a) => {
    a.pad(pad, { vel: [48, 66], voices: 4, range: ['d3', 'e5'] })
    a.arp(pluck, '0 _ 2 1 _ 2 3 _', 0.5, { vel: 62, range: ['a3', 'f5'] })
    a.line(bell, 'a5/4 | b5 | a5 | d6', { vel: 50 })
  })
  s.loopStart()
  s.section('deck', `${deck} | ${deck}`, (a) => {
    a.line(mallet, `${DECK} | ${DECK}`, { vel: 88, up: 12 })
    a.arp(pluck, '0 _ 2 1 _ 2 3 _', 0.5, { vel: 58, range: ['a3', 'f5'] })
    a.pad(pad, { vel: 58, voices: 3, range: ['d3', 'd5'] })
    a.bass(bass, '1..1..5.1..1.8..', { vel: 80 })
    // The two calls split the section at bar four: [0, 4] stops where [4, 8] begins, so the hats
    // play alone at first and no bar gets both patterns. Move one bound and the other has to
    // follow.
    a.drums(drums, { hat: groove.hat }, { vel: 62, bars: [0, 4] })
    a.drums(drums, groove, { vel: 76, bars: [4, 8] })
  })
  s.section('viewport', 'Bbmaj7 | C | Am7 | Dm | Gm7 | Am7 | Bbmaj7 | A7sus4 A7', (a) => {
    a.line(
      flute,
      'd5/1.5 f5/.5 a5/2 | g5/1.5 e5/.5 c5/2 | e5/1 g5 c6/1.5 b5/.5 | a5/3 _/1 | bb5/1.5 a5/.5 g5/1 d5 | c5/1 e5 g5/2 | f5/1.5 d5/.5 bb4/1 d5 | e5/2 c#5',
      {
        vel: 84,
      },
    )
    a.arp(mallet, '0 1 2 1 3 2 1 2', 0.5, { vel: 60, range: ['a3', 'f5'] })
    a.pad(pad, { vel: 66, voices: 4, range: ['d3', 'e5'] })
    a.bass(bass, '1..1..5.1..1.5.<', { vel: 80 })
    a.drums(drums, groove, { vel: 76 })
  })
  s.section('shift', `${deck} | ${deck}`, (a) => {
    a.line(lead, `${DECK} | ${DECK}`, { vel: 86, up: 12 })
    a.line(flute, '_/4 | _/2 b5/1 d6 | a5/2 f5 | _/4 | _ | c6/2 b5 | d6/3 c6/1 | a5/2 g5', { vel: 64 })
    // The same tune as the lead, but without up: 12, so the mallet doubles it in a lower register
    // than in 'deck', where it carried the melody itself.
    a.line(mallet, `${DECK} | ${DECK}`, { vel: 70 })
    a.arp(pluck, '0 2 1 2 3 2 1 2', 0.5, { vel: 62, range: ['a3', 'f5'] })
    a.pad(pad, { vel: 64, voices: 3, range: ['d3', 'd5'] })
    a.bass(bass, '1..11.5.1..1.85.', { vel: 86 })
    a.drums(drums, { ...groove, open: '..............x.' }, { vel: 82 })
    a.drums(drums, { crash: 'x...............' }, { vel: 60, bars: [0, 1] })
  })
  s.section('silence', 'Gm9 | Gm9 | Dm9 | Dm9 | Bbmaj7 | Bbmaj7 | Em7b5 | A7', (a) => {
    a.pad(pad, { vel: [64, 74], voices: 4, range: ['d3', 'e5'] })
    a.line(bell, 'd6/1 bb5 a5/2 | _/4 | f5/1 e5 a5/2 | _/4 | d6/1 c6 a5/2 | _/4 | g5/1 bb5 d6/2 | c#6/4', { vel: 62 })
    // The mallet answers the bell: it rests in bars one, three, five and seven, and the bell rests
    // in two, four and six. They meet in bar eight, over the A7. A bar added to one line breaks
    // the exchange.
    a.line(mallet, '_/4 | g4/.5 a4 bb4/1 d5/2 | _/4 | f4/.5 e4 f4/1 a4/2 | _/4 | bb4/.5 c5 d5/1 f5/2 | _/4 | e5/1 c#5 a4/2', {
      vel: 66,
    })
    a.bass(bass, '1-------', { vel: 64 })
    a.drums(drums, { hat: 'o...o...o...o...', kick: 'x...............' }, { vel: 60 })
    // This fill sounds in the last bar alone, since [7, 8] leaves out its end. Two softer marks
    // lead to four strokes that fill the fourth beat, right before the bridge.
    a.drums(drums, { snare: '........o.o.xxxx' }, { vel: 60, bars: [7, 8] })
  })
  s.section('bridge', 'Dm | Dm/C | Bb | F/A | Gm | Dm/F | Em7b5 | A7', (a) => {
    a.line(
      lead,
      'a4/1.5 f5/.5 e5/1 d5 | a4/1.5 f5/.5 e5/1 d5 | d5/1.5 f5/.5 bb5/1 a5 | a5/3 f5/1 | g5/1.5 bb5/.5 a5/1 g5 | f5/1 a5 d5/2 | g5/1 e5 bb4 d5 | c#5/2 e5/1 g5',
      {
        vel: 88,
      },
    )
    a.comp(pluck, '..x...x...x...x.', { vel: 60, range: ['a3', 'f5'] })
    a.pad(pad, { vel: 68, voices: 4, range: ['d3', 'e5'] })
    a.bass(bass, '1..11.5.1..1.8.<', { vel: 86 })
    a.drums(drums, { ...groove, open: '......x.......x.' }, { vel: 82 })
  })
  return s
}
