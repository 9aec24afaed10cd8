// The English of Gabesku's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вечный монумент': 'The Eternal Monument',
  Медаль: 'Medal',
  'Первую медаль, за чистописание, она вручила медведю. Он больше старался.':
    'Her first medal, for penmanship, she gave to her bear. He had tried harder.',
  'Старая игрушка': 'Old Toy',
  'Медведь — единственный, с кем она была на «ты». Звали его Эй.':
    'The bear was the only one she never called "esteemed". His name was Hey.',
  'Форт хранительницы': "The Keeper's Fort",
  'В семь лет ей сказали, что в форте не играют. Эй был уволен с почестями.':
    'At seven she was told that forts are not for play. Hey retired with honours.',
  Монумент: 'Monument',
  'Она отнесла его к монументу, на пост. Смену прислать обещала завтра.':
    'She posted him by the monument, and promised to send relief tomorrow.',
  Письмо: 'Letter',
  'Завтра всё не наступало. Она писала ему: «Держись», без обращения.':
    'Tomorrow kept not coming. She wrote to him "Hold on", with no salutation.',
  Присяга: 'The Oath',
  'Горожане присягают, глядя чуть левее монумента. Они его и штопали.':
    'People take the oath facing a little left of the monument. They darn him, too.',
})
