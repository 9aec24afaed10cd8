// The English of Fytry's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the title and the six name and text pairs of the scene in picture.ts, so a
// rewording there must be copied here. The translations are freer and shorter than the Russian,
// but some words link the fragments: the coat with the stitched music comes back in the last one,
// and the carts kept awake by the dagger are those that part at the fork.
addEnDict({
  'Потерянная страна': 'The Lost Country',
  'Ключ от дома': 'The House Key',
  'Она носит ключ от дома в стране, которой больше нет на картах.':
    'She carries the key to a house in a country that is no longer on the maps.',
  'Нить на изнанке': 'Thread in the Lining',
  'Ноты вывозить запрещали. Мать вышила их красным по изнанке её пальто.':
    'No music could cross the border. Her mother stitched it inside her coat.',
  'Отцовский кинжал': "Her Father's Dagger",
  'Отец дал в дорогу кинжал. Она отбивала им такт, чтобы обоз не уснул.':
    'Her father gave her a dagger. She beat time with it to keep the carts awake.',
  'Факел на перевале': 'Torch on the Pass',
  'В метель её поставили впереди: «Держи огонь повыше, все идут на него».':
    'In the blizzard they put her in front: “Hold it high, we all follow it.”',
  'Две дороги': 'Two Roads',
  'У развилки рука устала, всего на минуту. Половина обоза ушла налево.':
    'At the fork her arm grew tired, only for a minute. Half the carts went left.',
  'Ночь отъезда': 'The Night of Leaving',
  'Симфония — та, с изнанки. Пока рука поднята, отставшие ещё могут дойти.':
    'The symphony is the one from the coat. While her arm is up, they may yet come.',
})
