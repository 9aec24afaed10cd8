// Quavrol's eidolon picture: a wayside shrine on the trail of flowers that he has never seen.
import { flower, shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { disc, ell, halo, path, poly, rect } = Kit
const { sin, PI } = Math

const STONE = '#68786c'

function shrine(g: Kit.Context): void {
  for (const x of [112, 208]) {
    rect(g, STONE, x - 6, 26, 12, 130)
    rect(g, '#8c9c88', x - 6, 26, 3, 130)
    for (let y = 40; y < 156; y += 15) rect(g, '#3c4c44', x - 6, y, 12, 1)
    for (let i = 0; i < 16; i++) ell(g, '#3c7850', x + 6 * sin(0.9 * i + x), 154 - 5 * i, 2.6, 1.5, i)
  }
  rect(g, STONE, 98, 24, 124, 8)
  poly(g, '#2c4038', [86, 25, 160, 2, 234, 25])
  path(g, '#8c9c88', 2, [86, 25, 160, 2, 234, 25])
  flower(g, 160, 16, 5, -PI / 2, '#f4f8ec', 1)
}

function offerings(g: Kit.Context): void {
  path(g, '#a08868', 1, [112, 90, 112, 99])
  ell(g, '#c8a868', 112, 109, 8, 9)
  poly(g, '#c8a868', [107, 96, 117, 96, 112, 104])
  rect(g, '#a03830', 109, 100, 6, 2)
  ell(g, '#5c4020', 112, 110, 2, 3, 0.5)
  for (const x of [140, 148]) {
    disc(g, '#34487c', x, 39, 3)
    poly(g, '#f8c840', [x - 2, 38, x + 2, 38, x, 41])
  }
  poly(g, '#94703c', [133, 32, 135, 42, 153, 42, 155, 32, 157, 44, 151, 52, 137, 52, 131, 44])
  for (const y of [45, 48]) rect(g, '#5c4020', 136, y, 16, 1)
  Fives.bell(g, 176, 50, 32)
  Fives.note(g, 208, 105, 0, '#d8b878')
}

function boots(g: Kit.Context): void {
  shadow(g, 208, 177, 28)
  for (const x of [199, 209]) {
    poly(g, '#8c6038', [x, 158, x + 7, 158, x + 7, 171, x + 12, 174, x + 12, 177, x, 177])
    rect(g, '#c09460', x - 1, 157, 9, 3)
  }
}

const goldFlower = (g: Kit.Context, t: number): void => flower(g, 250, 66, 16 + 2 * sin(1.5 * t), 0.2 * t, '#f8dc80', 1)

Kit.addScene('quavrol', {
  title: 'Гроб у святилища',
  aura: 'imag',
  frags: [
    ['Лейка', 'В днище гроба есть щель. Он всё собирается её заделать, да некогда.'],
    ['Мешочек семян', 'На каждом ухабе из щели выпадает семечко. Он списывает это в убытки.'],
    ['Ласточкино гнездо', 'Ласточки летают на юг по его следу: сверху видна белая полоса цветов.'],
    ['Дорожный колокол', 'По этой полосе вышли из степи три каравана. Они и сложили святилище.'],
    ['Табличка без имени', 'Здесь благодарят Того, Кто Прошёл. Он прочёл и позавидовал человеку.'],
    ['Стоптанные сапоги', 'Сам он уверен, что не оставил следа. Просто он ни разу не оглянулся.'],
  ],
  paint(g, _X, live) {
    Fives.greenNight(g, 0, 150)
    shrine(g)
    shadow(g, 250, 206, 50)
    Fives.irisField(g, 0, 150, 50)
    Fives.coffin(g, 250, 206, 66, 124)
    offerings(g)
    Fives.wateringCan(g, 110, 176, '#88a8a0')
    boots(g)
    if (!live) goldFlower(g, 0)
  },
  decor(g, t) {
    halo(g, 250, 66, 36, '#f0d070', 0.35 + 0.15 * sin(2 * t))
  },
  life(g, t) {
    goldFlower(g, t)
    Fives.petals(g, 0.5 * t, 14, 3, '#f4f8ec', 0, 320, 0, 230)
  },
})
