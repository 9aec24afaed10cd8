// The English of Vegyx's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ночь под землёй': 'A Night Underground',
  Припасы: 'Supplies',
  'Из каждой добычи она берёт себе одно: напёрсток лампового масла.':
    'From every haul she takes just one thing: a thimble of lamp oil.',
  'Фонари Бригевро': 'Lamps of Brigevro',
  'Этого фонаря нет в обходе. Он стоит там, где никто не живёт.': 'This lamp is not on her round. It stands where nobody lives.',
  Своды: 'The Vaults',
  'Раньше жили. Свод сел ночью, когда трёхлетняя Вегикс громко плакала.':
    'People used to. The roof fell one night, while Vegyx, aged three, was crying.',
  'Закрытый проход': 'The Closed Passage',
  'Она думала, что это из-за неё. А это наверху взрывали проход.':
    'She thought it was her doing. It was those above, blasting the passage shut.',
  'Знак Калвосс': 'Sign of Kalvoss',
  'Сибе нашла в архиве дату и час. Вегикс прочла дважды и взяла косу.':
    'Sibe found the day and the hour on file. Vegyx read it twice and took a scythe.',
  'Бабочка и коса': 'Butterfly and Scythe',
  'Шепчет она по-прежнему. Но у этого фонаря иногда напевает.': 'She still whispers. But by this lamp she sometimes hums.',
})
