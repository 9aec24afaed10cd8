// The English of Nefeth's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English wording for the Russian strings of Nefeth's picture as a side effect of
// import, with nothing exported. Each Russian string is itself the key, so it has to agree
// character for character with the text used elsewhere. The six story sentences and the title 'Сад
// Красоты' stand word for word in picture.ts. Rewording one there without its key here breaks the
// pair, while an English value can change freely.
addEnDict({
  'Сад Красоты': 'The Garden of Beauty',
  'Красная роза': 'The Red Rose',
  'Все знают: при виде розы рыцарь не может сдержать благородных слёз.':
    'All know that the sight of a rose moves the knight to noble tears.',
  'Закат над садом': 'Sunset over the Garden',
  'Об этих слезах сложена баллада. Платков уходит по дюжине в день.':
    'There is a ballad about those tears. He gets through a dozen kerchiefs a day.',
  'Роза с пыльцой': 'The Rose with Pollen',
  'Лекарь сказал: это не чувства, это пыльца. И велел сменить ремесло.':
    'Not feeling but pollen, said the doctor, and told him to change his trade.',
  'Первая роза': 'The First Rose',
  'Запаха роз он не слышал ни разу. Просил гостей описать и запоминал.':
    'He had never smelled a rose. He had guests describe it, and learned by heart.',
  'Вечерний луч': 'The Evening Ray',
  'Капли помогли. Он день простоял с сухими глазами, а к вечеру вдохнул.':
    'The drops worked. He stood dry-eyed all day, and at dusk he breathed in.',
  'Десять роз': 'Ten Roses',
  'И заплакал пуще прежнего. Лекарь забрал диагноз и принёс извинения.':
    'And wept harder than ever. The doctor withdrew his diagnosis, with apologies.',
})
