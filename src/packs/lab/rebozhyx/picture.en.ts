// The English of Rebozhyx's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Домик в конце маршрута': 'The Route’s Last House',
  'Её почтовый ящик': 'Her Own Letterbox',
  'У неё есть свой домик. Она в нём ещё не была: всё время не по пути.':
    'She has a house of her own. She has not been yet: it is never on her way.',
  'Письмо самой себе': 'Letter to Herself',
  'Чтобы туда попасть, она дважды написала себе. Почта же обязана дойти.':
    'To get there, she wrote to herself twice. The post has to go through.',
  'Улетевший список': 'The Runaway List',
  'В списке оно последнее. Сверху всё время дописываются чужие, поважнее.':
    'It is last on the list. Other people’s keep getting added at the top.',
  'Посылка на шарике': 'Parcel on a Balloon',
  'Адресаты узнали, где домик, и стали носить туда сами, кто что может.':
    'Her addressees found the house, and began making deliveries of their own.',
  'Дым из трубы': 'Smoke from the Chimney',
  'Один покрасил крышу, другой посадил цветы. Два короля топят по четвергам.':
    'One did the roof, one the flowers. Two kings light the stove on Thursdays.',
  'Записка на двери': 'Note on the Door',
  'На двери записка: «Не торопись, мы подождём. Нам не привыкать».':
    'A note on the door says: “No hurry, we will wait. We are used to it.”',
})
