// The English of Lablun's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the Russian strings of picture.ts letter for letter, so a change of wording
// there needs the same change here. The last key keeps its braces with the two gendered verb
// forms; the English reads the same for both and needs no choice. Keys of a single word can stand
// without quotes, those with spaces cannot.
addEnDict({
  'Грузовой отсек станции': "The Station's Cargo Bay",
  Трость: 'Cane',
  'Он уверяет, что трость ему для красоты. Опирается, только когда темно.':
    'He swears the cane is for looks. He leans on it only in the dark.',
  'Гравитационная темница': 'Gravity Prison',
  'Врагов он держит бережно: сам когда-то трое суток так провисел.':
    'He holds his foes gently. He once hung like that for three days himself.',
  'Красный глаз': 'The Red Eye',
  'Глаз в проломе он узнал сразу. Такой был у злодея в девятой серии.':
    'He knew the eye in the breach at once. His villain had it in episode nine.',
  'Чёрная дыра': 'Black Hole',
  'С тех пор боится, что сбывается всё, что он нарисовал. Точка же сбылась.':
    'Now he fears that all he ever drew comes true. The dot did, after all.',
  Зверь: 'The Beast',
  'Ночью перелистал все сорок семь серий и каждому чудищу пририсовал маму.':
    'That night he went through all the episodes and drew every monster a mother.',
  'Усмирённое ядро': 'The Calmed Core',
  'А на полях — того, кто успел вовремя. Ты {вышел|вышла} очень похоже.':
    'And in the margin, someone who came in time. It is a very good likeness of you.',
})
