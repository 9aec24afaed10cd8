// Kusaith's eidolon picture: the yard of the night court, where every third lantern is out.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

/**
 * Paints the picture in layers and registers them with its title and fragments. The paint layer
 * holds the yard, decor adds a flicker of light around the lanterns, and life adds what moves, the
 * talismans and the tail. The talismans belong to either paint or life, depending on the live
 * flag, and one helper draws them for both. The lanterns' height is shared too, so that light and
 * lantern stay together.
 */
const { halo } = Kit
const { sin } = Math

/**
 * Used for the lanterns in paint and for their halos in decor; with two separate numbers the light
 * could drift off its lantern.
 */
const LANTERN_ROW = 24

/**
 * Sway scales both the bobbing and the tilt. At 0 both sines drop out and the talismans hang
 * straight at height 80, whatever t is; at 1 they move by up to 2 in height and 0.2 in tilt.
 */
function talismans(g: Kit.Context, t: number, sway: number): void {
  for (const [i, x] of [30, 66, 254, 290].entries())
    Fives.talisman(g, x, 80 + 2 * sway * sin(2 * t + i), 0.2 * sway * sin(1.5 * t + i), 1, 1.4)
}

Kit.addScene('kusaith', {
  title: 'Хвост и талисман',
  aura: 'wind',
  frags: [
    ['Девять фонарей', 'По описи во дворе девять фонарей. Каждый третий почему-то не горит.'],
    ['Потухший фонарь', 'Она пишет, что свечи съели м-мыши. Это единственная её ложь на службе.'],
    ['Пустой фонарь', 'Свечи она отдаёт осуждённым. Вдруг там, куда они уходят, тоже темно.'],
    ['Тёмный двор', 'Обратно ей идти через весь двор, мимо трёх тёмных мест. Она бежит.'],
    ['Талисман от страха', 'Талисманы от страха ей не помогают: она сама их пишет и знает, что там.'],
    ['Хвост в темноте', 'Хвост в эти вечера горит втрое ярче. Уверяет, что это у него изжога.'],
  ],
  // In a live picture the talismans are left to life. Painted here as well, they would show a
  // still copy behind the swinging one.
  paint(g, _X, live) {
    Fives.greenNight(g, 0, 186)
    Fives.courtLanterns(g, 0, LANTERN_ROW)
    if (!live) talismans(g, 0, 0)
  },
  decor(g, t) {
    for (let i = 0; i < 9; i++) {
      // The halos ask isLit for each of the nine places, so the dark lanterns get none. Odd ones
      // sit 6 lower, at 44 instead of 38. The strength swings between 0.18 and 0.42, and the index
      // in the phase keeps the flames out of step.
      if (Fives.isLit(i)) halo(g, 16 + 36 * i, LANTERN_ROW + (i % 2 ? 20 : 14), 22, '#ff9a40', 0.3 + 0.12 * sin(3 * t + i))
    }
  },
  // The tail comes after the talismans, so where they meet it covers them.
  life(g, t) {
    talismans(g, t, 1)
    Fives.tailSpirit(g, 270, 214, 0.9, t, 0.9)
  },
})
