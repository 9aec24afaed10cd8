// Loplas's eidolon picture: the tower, her first audience, and the first mistake that she wrote down.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Lab from '../scenes/props.ts'

/**
 * Paints the scene in parts: paint lays down the tower, the mirror and the dolls, while decor and
 * life add what moves with the time t.
 */
const { disc, halo, rect } = Kit
const { sin } = Math

function audience(g: Kit.Context): void {
  rect(g, '#3a2c64', 30, 176, 140, 4)
  Lab.mirror(g, 62, 122, 24, 0, false)
  for (let i = 0; i < 6; i++) {
    // Bodies end at 158 + 18 = 176, the top of the shelf, and the sixth spans 160 to 167, short of
    // the shelf's end at 170.
    rect(g, '#2a2050', 100 + 12 * i, 158, 7, 18)
    disc(g, '#c8bce4', 103.5 + 12 * i, 154, 4)
  }
}

Kit.addScene('loplas', {
  title: 'Башня с точным временем',
  aura: 'ice',
  frags: [
    ['Шесть первых слушателей', 'В детстве она читала лекции куклам. Те ни разу не ответили неверно.'],
    ['Зеркало без трещин', 'Самая толстая тетрадь не про других. Её она читает вслух только зеркалу.'],
    ['Падающая звезда', 'Запись первая: загадала желание на спутник. Приняла его за звезду.'],
    ['Часы на башне', 'Желание не сбылось, и она стала проверять всё. Начала с этих часов.'],
    ['Круг без ошибки', 'Однажды у неё вышел безупречный круг. Показать его оказалось некому.'],
    ['Башня без окон', 'В полночь над башней идёт спутник. Она загадывает то же, для статистики.'],
  ],
  paint(g, _X, live) {
    Lab.towerNight(g, 0, 176)
    audience(g)
    // The still picture needs its own ring, since life draws the moving one at the same centre.
    if (!live) Lab.runeRing(g, 200, 96, 44, 0, Lab.RUNE, 0.6)
  },
  decor(g, t) {
    halo(g, 62, 122, 34, '#9ac8ff', 0.16 + 0.06 * sin(2 * t))
    Lab.fallingStars(g, t, 5, 149, 0.7)
  },
  life(g, t) {
    // The radius swings between 41 and 47, and the inner ring turns the other way.
    Lab.runeRing(g, 200, 96, 44 + 3 * sin(t), 0.6 * t, Lab.RUNE, 0.75)
    Lab.runeRing(g, 200, 96, 26, -0.9 * t, Lab.STARLIGHT, 0.6)
  },
})
