// Bloravis's eidolon picture: the hall where he hides one mistake in every lecture.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { halo, hx, path, poly, rect } = Kit
const { sin } = Math

const WOOD = '#a07044'

function papers(g: Kit.Context): void {
  Fives.stool(g, 108, 176, WOOD)
  for (let i = 0; i < 9; i++) rect(g, i % 2 ? '#c8c0b0' : '#f4f0e0', 97 + Math.round(4 * hx(i, 2, 2)), 174 - 2 * i, 19, 2)
  rect(g, '#8c2840', 98, 153, 21, 5)
}

function chair(g: Kit.Context): void {
  Fives.stool(g, 210, 176, WOOD)
  for (const x of [200, 218]) rect(g, WOOD, x, 150, 2, 26)
  for (const y of [152, 160]) rect(g, '#c89460', 200, y, 20, 4)
  rect(g, '#f4f0e0', 204, 174, 13, 2)
}

function corrections(g: Kit.Context): void {
  for (const y of [43, 54, 76]) path(g, '#f08080', 1, [156, y - 3, 160, y + 2, 156, y + 2, 160, y - 3])
  poly(g, '#d8c8b0', [200, 111, 206, 107, 216, 110, 218, 122, 211, 118, 204, 124])
}

Kit.addScene('ratio', {
  title: 'Аудитория Гильдии',
  aura: 'imag',
  frags: [
    ['Стопка работ', 'В каждой лекции он делает одну ошибку нарочно. Нашедшему ставит зачёт.'],
    ['Список группы', 'Ошибку он подбирает с вечера: по росту тому, кто собрался бросить учёбу.'],
    ['Часы в аудитории', 'Потом стоит рядом с ней и ждёт. Однажды прождал до ночного сторожа.'],
    ['Первая строка', 'Был день, когда он забыл ошибиться. Студенты искали всю ночь и нашли три.'],
    ['Сухая тряпка', 'Все три оказались настоящими. Эту доску он запретил стирать навсегда.'],
    ['Стул в первом ряду', 'Объяснять их вышел худший студент. Доктор сидел здесь и всё записывал.'],
  ],
  paint(g) {
    Fives.lectureHall(g, 190)
    Fives.chalkboard(g, 150, 24, 150, 90, 1)
    corrections(g)
    Fives.clock(g, 134, 45, WOOD)
    Fives.note(g, 113, 105, 0)
    Fives.plasterBust(g, 60, 200, 1.6)
    papers(g)
    chair(g)
  },
  decor(g, t) {
    halo(g, 225, 66, 76, '#fff4c0', 0.14 + 0.07 * sin(1.5 * t))
  },
  life(g, t) {
    const slid = (t / 4) % 1
    const [x, y] = [Kit.lerp(170, 260, slid), Kit.lerp(150, 120, slid)]
    path(g, '#ffd860', 2, [170, 150, x, y])
    halo(g, x, y, 10, '#ffd860', 0.8)
  },
})
