// Bloravis's eidolon picture: the hall where he hides one mistake in every lecture.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { halo, path } = Kit
const { sin } = Math

Kit.addScene('ratio', {
  title: 'Аудитория Гильдии',
  aura: 'imag',
  frags: [
    ['Меловая доска', 'В каждой лекции он делает одну ошибку нарочно. Нашедшему ставит зачёт.'],
    ['Вторая строка', 'Ошибку он подбирает с вечера: по росту тому, кто собрался бросить учёбу.'],
    ['Гипсовый бюст', 'Потом стоит рядом с ней и ждёт. Однажды прождал до ночного сторожа.'],
    ['Первая строка', 'Был день, когда он забыл ошибиться. Студенты искали всю ночь и нашли три.'],
    ['Последняя строка', 'Все три оказались настоящими. Эту доску он запретил стирать навсегда.'],
    ['Пол аудитории', 'Объяснять их вышел худший студент. Доктор сел на пол и всё записывал.'],
  ],
  paint(g) {
    Fives.lectureHall(g, 190)
    Fives.chalkboard(g, 150, 24, 150, 90, 1)
    Fives.plasterBust(g, 60, 200, 1.6)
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
