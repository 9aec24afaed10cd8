// How the foe families answer heroes who talk in place of fighting.
import type { ContactTag } from './heroes.ts'

/**
 * Holds, for each foe family, which mood a kind of talk puts it in and the text shown for that
 * mood. An answer takes two lookups: the tag goes through `react` to a mood, and the mood picks
 * one of `lines`. `contactOf` is the way in, and it hands a family without a row the whole `spawn`
 * profile, name included. For `tydem`, `joke` gives `eager`, so the line is the one about freezing
 * in the middle of the joke; `cute` is not listed there, which comes to `none`, the line about
 * chewing and looking past.
 */
export type Mood = 'eager' | 'happy' | 'angry' | 'scared' | 'none'

/**
 * The table is keyed by plain strings, so the compiler does not notice a misspelt family: its foes
 * would simply answer as `spawn`. Nor would it notice if the `spawn` row were removed, though
 * `contactOf` would then return undefined for unknown families. Callers get the row itself and not
 * a copy, so a change made to a returned profile shows for every foe of that family, and for all
 * families that fall back on it. With `shade`, the one row marked `lonely`, the tags that would
 * otherwise anger it are `joke` and `threat`.
 */
export interface ContactProfile {
  /** Family name in the databank and skill panels. */
  name: string
  /** A missing tag causes no mood. */
  react: Partial<Record<ContactTag, Mood>>
  /**
   * All five moods need a line, `none` too, because `react` may leave tags out: `swarm` has no
   * entry for `bribe` or `silent`, so either of them leads to its `none` line. Writing `none` out,
   * as `baitre` does for `silent`, has the same result as leaving the tag out. A new text should
   * fit its mood as the others do: the eager ones mostly hand something over, the scared ones
   * mostly back away, and the angry ones stay. Speech stands in «» inside the string, while what a
   * body does is told without them.
   */
  lines: Record<Mood, string>
  /** It misses talking: once that is known (`rumorKind`), nothing that is said makes it angry. */
  lonely?: boolean
}

/**
 * By foe family. The lines tell what the body does: only guards, vagrants and the
 * company's men speak.
 */
export const CONTACT: Record<string, ContactProfile> = {
  tydem: {
    name: 'Вома',
    react: { joke: 'eager', threat: 'angry', kind: 'angry', sing: 'happy', silent: 'scared', weird: 'happy' },
    lines: {
      eager: 'Замирает на середине шутки и ждёт конца. Оставляет вещь под залог.',
      happy: 'Дослушивает до последнего слова. Есть больше нечего.',
      angry: 'Откусывает конец фразы и требует следующую.',
      scared: 'Пятится: в тишине ничего не начато, значит, и не съесть.',
      none: 'Жуёт и смотрит мимо.',
    },
  },
  spawn: {
    name: 'Осколыши',
    react: { cute: 'happy', threat: 'scared', science: 'angry', kind: 'eager', sing: 'happy', weird: 'eager' },
    lines: {
      eager: 'Кружит у самых рук и роняет что-то тёплое.',
      happy: 'Рассеивается, как облако в хороший день.',
      angry: 'Темнеет. Пахнет грозой.',
      scared: 'Сжимается до размера снежинки и улетает.',
      none: 'Погода без изменений.',
    },
  },
  shade: {
    name: 'Стылые',
    react: { joke: 'angry', threat: 'angry', kind: 'happy', sing: 'happy', silent: 'eager', weird: 'scared' },
    lines: {
      eager: 'Стоит рядом и молчит вместе с вами. Потом разжимает ладонь.',
      happy: 'Делает наконец тот шаг, на котором застыла зима.',
      angry: 'Иней на лице трескается. Под ним не улыбка.',
      scared: 'Отступает в снег по собственным старым следам.',
      none: 'Смотрит туда, где четырнадцать лет назад стояли часы.',
    },
    lonely: true,
  },
  automaton: {
    name: 'Автоматоны',
    react: { cute: 'happy', threat: 'angry', science: 'eager', sing: 'happy', bribe: 'angry', silent: 'happy', weird: 'scared' },
    lines: {
      eager: 'Печатает чек о приятной беседе и выдаёт деталь.',
      happy: 'Гудок. Смена окончена.',
      angry: 'Красная лампа. Очень красная лампа.',
      scared: 'Задний ход, с предупредительным сигналом.',
      none: 'Лампа мигает: вопрос не по плану.',
    },
  },
  thyplazhu: {
    name: 'Типлажу',
    react: { joke: 'happy', threat: 'angry', kind: 'happy', sing: 'eager', bribe: 'angry', weird: 'scared' },
    lines: {
      eager: '«Это же наша, караульная! Держите, вам нужнее».',
      happy: '«Проходите. Я вас не видел, вы меня тоже».',
      angry: '«Так. Шапку застегну и отвечу».',
      scared: '«Пойду спрошу у капитана».',
      none: '«Разговоры в строю запрещены».',
    },
  },
  vagrant: {
    name: 'Бродяги',
    react: { joke: 'happy', threat: 'scared', kind: 'happy', sing: 'happy', bribe: 'eager', silent: 'angry' },
    lines: {
      eager: '«Вот это разговор. Сдача».',
      happy: '«Ладно, копайте тут. Я себе другую яму найду».',
      angry: '«Молчишь? Значит, нашёл что-то!»',
      scared: '«Лопата казённая, я побежал».',
      none: '«Угу. А еда есть?»',
    },
  },
  gadrigru: {
    name: 'Гадригру',
    react: { joke: 'angry', threat: 'angry', science: 'happy', bribe: 'eager', silent: 'happy', weird: 'scared' },
    lines: {
      eager: '«Рад сотрудничеству. Образец продукции бесплатно».',
      happy: '«Закрываю смену досрочно. Расходы сократились».',
      angry: '«Это пойдёт в отчёт. С процентами».',
      scared: '«Такого риска нет в моём договоре».',
      none: '«Обратитесь в отдел обращений».',
    },
  },
  swarm: {
    name: 'Рой',
    react: { joke: 'angry', cute: 'angry', threat: 'scared', science: 'eager', kind: 'angry', sing: 'happy', weird: 'happy' },
    lines: {
      eager: 'Складывает усики домиком и слушает. Приносит что-то в лапках.',
      happy: 'Жужжит в тон и улетает, не теряя мелодии.',
      angry: 'Крылья звенят на тон выше.',
      scared: 'Прячет жало и сам прячется за ним.',
      none: 'Шевелит усиком. Другим не шевелит.',
    },
  },
  ethereal: {
    name: 'Каверные',
    react: { cute: 'angry', threat: 'angry', science: 'scared', sing: 'happy', silent: 'happy', weird: 'eager' },
    lines: {
      eager: 'Протягивает руку сквозь вашу и оставляет в ней подарок.',
      happy: 'Тускнеет и уходит в щель, прикрыв её за собой.',
      angry: 'Трещины разгораются. В комнате пахнет спичками.',
      scared: 'Втягивается в собственную тень.',
      none: 'Отражает вас, но с опозданием.',
    },
  },
  dazazar: {
    name: 'Свинки-копилки',
    react: { joke: 'happy', cute: 'eager', threat: 'scared', kind: 'happy', bribe: 'eager', silent: 'angry' },
    lines: {
      eager: 'Звенит от радости. Одна монета выпадает сама.',
      happy: 'Виляет хвостиком и уходит вприпрыжку, позвякивая.',
      angry: 'Наклоняет голову. Щель для монет сужается.',
      scared: 'Топот копытец и удаляющийся звон.',
      none: 'Считает что-то в уме.',
    },
  },
  ingenium: {
    name: 'Заводные',
    react: { joke: 'scared', cute: 'happy', threat: 'angry', science: 'eager', sing: 'happy', bribe: 'happy' },
    lines: {
      eager: 'Шестерёнки щёлкают быстрее. Крышка на боку открывается.',
      happy: 'Отходит в сторону, будто билет всё-таки тот.',
      angry: 'Пружина сжимается до отказа.',
      scared: 'Завод кончается от волнения. Катится прочь по инерции.',
      none: 'Показывает на табличку с правилами прохода.',
    },
  },
  patrol: {
    name: 'Блокилос',
    react: { joke: 'scared', threat: 'angry', kind: 'happy', sing: 'happy', bribe: 'angry', silent: 'eager' },
    lines: {
      eager: '«Устав ценит тишину. Вот, от патруля».',
      happy: '«Параграф о гостеприимстве я помню. Ступайте».',
      angry: '«Параграф о неподчинении я тоже помню».',
      scared: '«Капитан бы не засмеялся... Где капитан?»',
      none: '«Приказано не слышать».',
    },
  },
  abomination: {
    name: 'Проросшие',
    react: { cute: 'happy', threat: 'angry', science: 'scared', kind: 'happy', sing: 'eager', silent: 'happy', weird: 'angry' },
    lines: {
      eager: 'Раскрывает листья навстречу и роняет золотой.',
      happy: 'Укореняется поодаль, лицом к свету.',
      angry: 'Листья шуршат, хотя ветра нет.',
      scared: 'Вытягивает корни из земли и уходит на них.',
      none: 'Растёт.',
    },
  },
  baitre: {
    name: 'Монстры Байтре',
    react: {
      cute: 'eager',
      kind: 'happy',
      sing: 'happy',
      weird: 'happy',
      threat: 'scared',
      joke: 'angry',
      science: 'angry',
      bribe: 'angry',
      silent: 'none',
    },
    lines: {
      eager: 'Монстр довольно урчит и бросает к ногам что-то блестящее.',
      happy: 'Монстр моргает и уползает в камыши.',
      angry: 'Монстр раздувается от злости!',
      scared: 'Монстр пятится и плюхается в воду.',
      none: 'Монстр смотрит сквозь тебя и жуёт.',
    },
  },
}

/** How a family answers, also one without a profile of its own. */
export const contactOf = (family: string): ContactProfile => CONTACT[family] ?? CONTACT.spawn
