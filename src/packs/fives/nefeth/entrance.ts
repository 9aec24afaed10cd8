// Nefeth's entrance: the pass is received in the garden, with a rose.
import * as Kit from '../../../draws/intros/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Registers the entrance of Nefeth, built by `intro5` from a spoken line, colours, two points,
 * sound times and two drawing functions. `scene` paints the garden and `after` the rose held out;
 * both take the time as `T` and keep nothing between frames. The line must equal its key in
 * entrance.en.ts.
 */
const { CX, path, addGlow } = Kit
const { sin } = Math

Fives.addEntrance(
  'nefeth',
  Fives.intro5({
    line: 'Нефет. Этой розой я хочу выразить своё почтение.',
    col: '#ff8aa0',
    trail: '#ffd0d8',
    from: [300, 20],
    to: [160, 150],
    sfx: [
      [0.2, 'strum'],
      [0.9, 'glint'],
      [1.55, 'whoosh'],
      [2.2, 'glint'],
      [2.8, 'star5'],
    ],
    scene(g, T) {
      Fives.garden(g, 186)
      Fives.wideBeam(g, 170, 80, '#ffd8b0', 0.2)
      Fives.roseBed(g, T, 204, 9)
      // The spread fills two arguments, the left and right edges of the stage, so the petals cover
      // its whole width.
      Fives.petals(g, T, 30, 2, '#ff9ab0', ...Kit.stageEdges(g), 20, 220)
    },
    after(g, T) {
      // Glow, stem and flower share this one height, which sways between 108 and 112, so the rose
      // moves as a whole. The flower is drawn last and covers the top of the stem.
      const y = 110 + 2 * sin(2 * T)
      addGlow(g, CX + 46, y, 18, '#ffd0d8', 0.5)
      path(g, '#4c8850', 1.2, [CX + 46, y, CX + 43, y + 20])
      Fives.rose(g, CX + 46, y, 6)
    },
  }),
)
