// What heroes say under their close-up on the wall of televisions.

/** By hero; whoever has none says the line of their entrance, or that of their ultimate. */
export const QUOTES: Record<string, string> = {
  zyzeth: 'Зизет. Закрываю каверны и этот контракт. Следующая.',
  gladryn: 'Гладрин. Шутка в девятом пункте. Смеяться строго после подписи.',
  pugrigre: 'Пугригре. Я просто искал пульт. В кармане нашлось пять. Чисто случайно.',
}
