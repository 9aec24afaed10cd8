// The English of outfits.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Форма проводника': "Conductor's Uniform",
  'Красный китель, фуражка и четыре пуговицы, каждая со своим инвентарным номером. Выдана на вырост. Хидрескан не вырос и полвека подшивал рукава, пока форма не сдалась.':
    'A red tunic, a cap and four buttons, each with its own inventory number. Issued with room to grow. Hidreskan did not grow, and took up the sleeves for fifty years until the uniform gave in.',
  'Хидрескан снова при исполнении. Билетики, пожалуйста!': 'Hidreskan is back on duty. Tickets, please!',
  'Все четыре пуговицы на месте. Хидрескан пересчитал дважды.': 'All four buttons present. Hidreskan counted twice.',
  'В форме Хидрескан выше. Это фуражка, но всё равно приятно.':
    'Hidreskan is taller in uniform. It is only the cap, but it still feels nice.',
  'Тихий час': 'Quiet Hour',
  'Полосатая рубашка и колпак с помпоном, подарок прежней проводницы. Много лет лежали без дела: Хидрескан укладывал всех, а Хидрескан укладывать было некому.':
    'A striped nightshirt and a bobble cap, a present from the conductor before him. They lay unworn for years: Hidreskan put everybody to bed, and there was nobody to put Hidreskan to bed.',
  'Награда за приключение «Пластинка наоборот».': 'A reward for the adventure "The Backward Record".',
  'Хидрескан не спит. Хидрескан проверяет веки изнутри.':
    'Hidreskan is not asleep. Hidreskan is inspecting his eyelids from the inside.',
  '{name}, отбой через час. Хидрескан уже подаёт пример.': 'Lights out in an hour, {name}. Hidreskan is setting an example.',
  'Полоски идут вдоль, как рельсы. Это служебная пижама.': 'The stripes run lengthwise, like rails. These are service pyjamas.',
  'Суп по расписанию': 'Soup on Schedule',
  'Белый китель, фартук и колпак от вагона-ресторана, который отцепили ещё до Квайник. В кармане нашёлся заказ: «Суп, один». Хидрескан варит его каждый вечер, вдруг за ним придут.':
    'A white jacket, an apron and a toque from a dining car that was uncoupled before Quainyk\'s time. There was an order in the pocket: "Soup, one". Hidreskan cooks it every evening, in case somebody comes for it.',
  'Награда за полностью обустроенную комнату Гробракс.': "A reward for furnishing Grobrax's room in full.",
  'Суп прибывает на первый стол! Стоянка пять минут.': 'The soup is now arriving at table one! It stops for five minutes.',
  '{name}, руки мыты? Хидрескан верит. Хидрескан посмотрит.':
    'Hands washed, {name}? Hidreskan believes you. Hidreskan will have a look.',
  'Уши в кастрюлю не попадали. Хидрескан сообщает заранее.':
    'No ears have been in the pot. Hidreskan would like to say so in advance.',
})
