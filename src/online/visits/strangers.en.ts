// The English of strangers.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Хидрескан просит билет. Билет чужого поезда Хидрескан принимает, но морщится.':
    'Hidreskan asks for your ticket. Hidreskan accepts tickets of other trains, but makes a face.',
  'Гость! Хидрескан рад. Хидрескан проверил, гость вытер одну ногу. Вторую тоже, пожалуйста.':
    'A guest! Hidreskan is glad. Hidreskan has checked: the guest wiped one foot. The other one too, please.',
  'У вас там тоже есть Хидрескан? Передайте ему, что пыль за диваном видно.':
    'Do you have a Hidreskan over there, too? Tell him the dust behind the sofa shows.',
  'Чужие чашку берут, а свои уже нет. Держи, пока стоит.':
    "Strangers take a cup, my own crew won't any more. Here, while it's still standing up.",
  'Издалека? В чашках скажи, я в других мерах не понимаю.': "Come far? Tell me in cups, I don't understand other measures.",
  'Дорогу домой найдёшь? Если нет, садись, нарисую. Пятна не считай.':
    "Can you find your way home? If not, sit down, I'll draw it. Ignore the stains.",
  'Новое лицо! Стой! Не дыши! Всё, ты на фотостене!': "A new face! Stop! Don't breathe! Done, you're on the photo wall!",
  'А у вас тоже есть я? А я там моргаю?': 'Have you got one of me, too? Does she blink?',
  'Встань вон туда, где свет. И чуть-чуть удивись, как будто поезд чужой!':
    "Stand over there, in the light. And look a little surprised, as if it were somebody else's train!",
  'Гость: один. Внесён в архив. Папки не переставлять.': 'Guests: one. Entered in the archive. Do not rearrange the folders.',
  'Чужой поезд. Тот же гудок. Полтона выше. Записано.': 'Another train. Same whistle. Half a tone higher. Noted.',
  'Проходите, коллега! Кадр: гость садится, и никто никуда не спешит.':
    'Do come in, colleague! Shot: the guest sits down, and nobody is in a hurry.',
  'Располагайтесь. Если я усну на середине фразы, вы её, пожалуйста, дослушайте.':
    'Make yourself at home. If I fall asleep in the middle of a sentence, kindly hear it out.',
})
