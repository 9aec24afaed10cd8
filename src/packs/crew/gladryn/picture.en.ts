// The English of Gladryn's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ночной кабинет Майскайзо': 'Maiskaizo Office by Night',
  'Знай противника': 'Know Your Enemy',
  'На каждую каверну у неё папка. Самая толстая подписана: «Дочь, 7 лет».':
    'She has a file on every cavern. The thickest is labelled “Daughter, age 7”.',
  'Гибкий подход': 'A Flexible Approach',
  'Девочку вынесли из каверны, с рожками. В пустую графу она вписала себя.':
    'The girl came out of a cavern, with horns. In the blank box she put herself.',
  'Семейная школа': 'The Family School',
  'В её роду учат древку и молчанию. Второе она решила не передавать.':
    'Her family teaches the polearm and silence. She is passing on only the first.',
  'Гроссмейстер бюро': 'Bureau Grandmaster',
  'Она обыграла в шашки всё бюро. Дома проигрывает: это считать труднее.':
    'She beats the whole bureau at draughts. At home she loses, which is harder.',
  'Мама чертёнка': "The Imp's Mother",
  'В школу её вызывают по средам. Замечания она вешает в рамках.':
    'The school sends for her on Wednesdays. She has the complaints framed.',
  'Кровь взаймы': 'Borrowed Blood',
  'Врач спросил, есть ли кровная родня. Она закатала рукав: «Сейчас будет».':
    'The doctor asked for a blood relative. She rolled up a sleeve: “One moment.”',
})
