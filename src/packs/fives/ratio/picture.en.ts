// The English of Bloravis's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Аудитория Гильдии': 'The Guild Lecture Hall',
  'Меловая доска': 'The Chalkboard',
  'В каждой лекции он делает одну ошибку нарочно. Нашедшему ставит зачёт.':
    'He makes one mistake on purpose in each lecture. Whoever finds it passes.',
  'Вторая строка': 'The Second Line',
  'Ошибку он подбирает с вечера: по росту тому, кто собрался бросить учёбу.':
    'He tailors it the night before, to fit whoever is about to drop out.',
  'Гипсовый бюст': 'The Plaster Bust',
  'Потом стоит рядом с ней и ждёт. Однажды прождал до ночного сторожа.':
    'Then he stands beside it and waits. Once, until the night watchman came.',
  'Первая строка': 'The First Line',
  'Был день, когда он забыл ошибиться. Студенты искали всю ночь и нашли три.':
    'One day he forgot to err. The students searched all night and found three.',
  'Последняя строка': 'The Last Line',
  'Все три оказались настоящими. Эту доску он запретил стирать навсегда.':
    'All three were real. He has forbidden anyone ever to wipe this board.',
  'Пол аудитории': 'The Floor of the Hall',
  'Объяснять их вышел худший студент. Доктор сел на пол и всё записывал.':
    'The worst student came up to explain. The doctor sat on the floor and took notes.',
})
