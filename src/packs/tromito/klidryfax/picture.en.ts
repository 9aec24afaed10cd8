// The English of Klidryfax's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the strings of picture.ts: the scene's title first, then the name and the text
// of each fragment in the order of its frags list. A key has to match its Russian source letter
// for letter, down to the «» quotes and the ё, so rewording a fragment there means changing its
// key here too, along with the English if the sense has moved.
addEnDict({
  'Палуба звёздного патруля': "The Star Patrol's Deck",
  'Пустая палуба': 'The Empty Deck',
  'На корабле в шестьдесят коек дышит она одна. Отбой всё равно объявляет.':
    'On a ship of sixty bunks she alone breathes. She calls lights-out anyway.',
  'Пятеро в строю': 'Five in the Rank',
  'По описи гиноидов два. Ещё троих она подобрала на свалках. Это «запчасти».':
    'The inventory lists two gynoids. Three more, from scrapyards, are “spare parts”.',
  'Дежурный свет': 'The Night Light',
  'Запчасти боятся темноты, поэтому лампы горят всю ночь, в нарушение устава.':
    'The spare parts fear the dark, so the lamps burn all night, against regulations.',
  'Окно у пола': 'A Window by the Floor',
  'Окно она прорезала сама, пониже: Пятая не может поднять голову.':
    'She cut the window herself, low down: Number Five cannot lift her head.',
  'Командирская капсула': "The Commander's Capsule",
  'Капсула на борту одна. В ней по очереди чинятся они, а командир спит стоя.':
    'There is one capsule aboard. They take turns mending in it. She sleeps standing.',
  'Звёзды за стеклом': 'Stars behind the Glass',
  'Под этими звёздами она говорит строю «вольно». Шёпотом. Оказывается, умеет.':
    'Under these stars she tells the rank “at ease”. In a whisper. So she can, after all.',
})
