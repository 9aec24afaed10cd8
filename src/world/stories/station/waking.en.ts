// The English of waking.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Верх. Не кантовать': 'This Side Up',
  '{name} приходит в себя среди ящиков. Веклайт читает бирку, Дашас делает первый снимок.':
    '{name} wakes among crates. Veklaith reads the tag, Dashas takes the first picture.',
  'Бирка на запястье. «Верх. Не кантовать». Адреса нет. Записано.':
    'A tag on the wrist. "This side up. Do not tip." No address. Noted.',
  'Груз, и живой! Я Дашас, а это Веклайт, он всё записывает. Мы с поезда. А тебя как зовут?':
    "Live cargo! I'm Dashas, this is Veklaith, he writes everything down. We're from the train. What's your name?",
  'Назвать имя': 'Say the name',
  'На бирке не написано?': "Isn't it on the tag?",
  'Коротко и в фокусе. Беру.': "Short and in focus. I'll take it.",
  'На обороте. «{name}». Почерк казённый. Записано.': 'On the back. "{name}". An official hand. Noted.',
  'А что было до ящиков?': 'And before the crates?',
  'Потолок.': 'A ceiling.',
  'А у меня был лёд, меня прямо из него вырезали! Зато есть сорок две версии, кем я была раньше. Хочешь одну?':
    "With me it was ice, they cut me right out of it! But I've got forty-two versions of who I was before. Want one?",
  'Станция в осаде. Поезд внизу, лифт за складом. Версии потом.':
    'Station under siege. Train below, lift behind the store. Versions later.',
  'Выбраться из Тумрабет к лифту': 'Find the way out of Tumrabet to the lift',
  Накладные: 'Waybills',
  'Двое Вома едят накладные. {name} находит биту, у которой нет хозяина.':
    'Two Voma are eating waybills. {name} finds a bat that belongs to nobody.',
  'Вома. Двое. Едят накладные, начали с неподписанных.': 'Voma. Two. Eating waybills, unsigned ones first.',
  'Они едят всё, что не доделали! Так что не стой без дела.':
    "They eat whatever was left unfinished! So don't leave anything hanging.",
  'Ящик «Забытые вещи». В нём бита. На бирке: «Ничья».': 'A crate of lost property. In it a bat. On its tag: "Nobody\'s".',
  'Теперь чья-то.': "Somebody's now.",
  'Замах широкий. Цель поражена. Лампа тоже.': 'A wide swing. Target hit. Lamp as well.',
  'Включить питание двери у лифта': 'Power the door by the lift',
  Щиток: 'The Fuse Box',
  'Щиток разобран на середине ремонта. {name} протягивает руку, и ремонт заканчивается.':
    'Somebody left the fuse box half repaired. {name} reaches out, and the repair is finished.',
  'Щиток бросили чинить на середине: провода торчат врозь, инструкция открыта на шестом шаге. {name} протягивает руку, и провода сами находят друг друга.':
    'Somebody gave up in the middle of a repair: loose wires, a manual open at step six. {name} reaches out, and the wires find each other by themselves.',
  'Стой! Как ты это {сделал|сделала}?': 'Wait! How did you do that?',
  'Никак. Там немного оставалось.': "I didn't. There wasn't much left to do.",
  'Щиток починен. Лампа над ним теперь светит вбок. Записано.': 'Fuse box mended. The lamp above it now shines sideways. Noted.',
  'Дойти до лифта': 'Reach the lift',
  'Тревога номер десять': 'Alarm Number Ten',
  'Перетрайн держит лифт в одиночку. Вчетвером выходит быстрее.':
    'Peretrain is holding the lift alone. With four it goes faster.',
  'Стоять. Лифт занят.': "Halt. Lift's taken.",
  'Чем?': 'By what?',
  'Ими.': 'Them.',
  'У вас кровь!': "That's blood!",
  'Не вся.': 'Not all mine.',
  'Гав. (С упрёком.)': 'Woof. (Reproachfully.)',
  'Он преувеличивает. Наверх. К Фогор.': 'He exaggerates. Upstairs. To Fogor.',
  'Лифт стоит. Кабину увезли вниз.': "The lift isn't running. The cabin is down below.",
  'Лифт обесточен. Зато в шахте есть лестница, и ведёт она на склад.':
    'The lift has no power. But there is a ladder in the shaft, and it leads to the store.',
  'Сзади. Осторожно.': 'Behind you. Careful.',
})
