// The English of the letter in rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the subject and the four paragraphs of the letter in rules.ts with their English. Each key
// repeats a whole Russian text, so an edit there, even to punctuation, has to be made here as well
// or the two no longer match. The import in rules.ts is for the side effect alone: it runs this
// call before the letter is pushed to MAIL.
addEnDict({
  'Версия 1.7: есть куда расти': 'Version 1.7: Room to Grow',
  'Здравствуйте, Гробракс! Пока вы носили чужие чемоданы, мы кое-что переставили в вагоне.':
    "Hello, Grobrax! While you were carrying other people's suitcases, we moved a few things round in the car.",
  'У возвышения теперь свой экран. Когда герой упрётся в потолок уровня, там видно, чего не хватает и где это водится. Немного материалов на первый раз мы приложили.':
    'Ascension has a screen of its own now. When a hero bumps into the level ceiling, it shows what is missing and where that lives. We enclose a few materials to start you off.',
  'Всё, что вы успели вырастить раньше, осталось при вас: каждому герою и конусу зачтена ступень возвышения по его уровню. Доплачивать не нужно, проводник проверял дважды.':
    'Whatever you raised before is still yours: every hero and cone has been given the ascension that goes with its level. There is nothing more to pay; the conductor checked twice.',
  'А на смартфоне появилась кнопка «…». За ней профиль, обои, наряды и промокоды. Первые обои уже в этом письме. Хидрескан позировал для них сам и просит не закрывать ему уши значками.':
    'And the phone has a new "…" button. Behind it are your profile, wallpapers, outfits and promo codes. The first wallpaper comes with this letter. Hidreskan sat for it himself and asks you not to cover his ears with icons.',
})
