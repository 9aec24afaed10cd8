// The English of Rebozhyx's picture.
import { addEnDict } from '../../../core/english/record.ts'

// After the title come six pairs, the name of a fragment and then its text, and each string is a
// key of its own. The English uses typographic quotes and apostrophes, which need no escaping
// inside single quotes. The two kings and their Thursdays come from the war letter in
// dossier.en.ts, so keep the wording of both in step.
addEnDict({
  'Домик в конце маршрута': 'The Route’s Last House',
  'Цветы у домика': 'Flowers by the House',
  'У неё есть свой домик. Она в нём ещё не была: всё время не по пути.':
    'She has a house of her own. She has not been yet: it is never on her way.',
  'Письмо самой себе': 'Letter to Herself',
  'Чтобы туда попасть, она дважды написала себе. Почта же обязана дойти.':
    'To get there, she wrote to herself twice. The post has to go through.',
  'Попутное облако': 'A Cloud Going Her Way',
  'Облако уже там. А письмо в списке последнее: сверху всё чужие, поважнее.':
    'The cloud is there by now. Her letter is last on the list, after all others.',
  'Вечернее солнце': 'The Evening Sun',
  'Адресаты узнали, где домик, и стали по вечерам носить туда кто что может.':
    'Her addressees found the house. In the evenings they deliver what they can.',
  'Красная крыша': 'The Red Roof',
  'Один покрасил крышу, другой посадил цветы. Два короля по четвергам метут.':
    'One did the roof, one the flowers. Two kings sweep up on Thursdays.',
  'Незапертая дверь': 'The Unlocked Door',
  'Дверь не запирают. Ей просили передать: «Не торопись, нам не привыкать».':
    'They leave it unlocked. And they send word: “No hurry, we are used to it.”',
})
