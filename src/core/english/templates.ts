// Numbers inside texts: one dictionary entry ("Урон +20%") serves for every number in its place.

const NUMBER = /[+−-]?(?:\d{1,3}(?:,\d{3})+(?!\d)|\d+(?:[.,]\d+)?)%?/g

/** Turns decimal commas into points and leaves the commas that separate thousands. */
export const decimalPoints = (text: string): string =>
  text.includes(',') ? text.replace(/(?<=\d),(?=\d)(?!\d{3}(?!\d))/g, '.') : text

const numbersOf = (text: string): string[] => (text.match(NUMBER) ?? []).map(decimalPoints)

function withPlaces(text: string, place: (index: number) => number): string {
  let index = 0
  return text.replace(NUMBER, () => `{${place(index++)}}`)
}

/** Derives the template of a dictionary entry. The first entry that gives a template keeps it. */
export function addTemplate(templates: Map<string, string>, ru: string, en: string): void {
  if (ru.includes('{0}')) {
    // A sign and a percent belong to their number.
    let english = en
    const key = ru.replace(/[+−-]?(\{\d+\})%?/g, (marked, place: string) => {
      english = english.replace(marked, place)
      return place
    })
    templates.set(key, english)
    return
  }
  const from = numbersOf(ru)
  if (from.length === 0) return
  const key = withPlaces(ru, (index) => index)
  if (templates.has(key)) return
  const to = numbersOf(en)
  if (to.length !== from.length) return
  if (from.every((number, index) => number === to[index])) {
    templates.set(
      key,
      withPlaces(en, (index) => index),
    )
  } else if (new Set(from).size === from.length && to.every((number) => from.includes(number))) {
    templates.set(
      key,
      withPlaces(en, (index) => from.indexOf(to[index])),
    )
  }
}

/** The English of a text whose template is known. */
export function fromTemplate(templates: ReadonlyMap<string, string>, text: string): string | undefined {
  const numbers = numbersOf(text)
  if (numbers.length === 0) return undefined
  return templates
    .get(withPlaces(text, (index) => index))
    ?.replace(/\{(\d+)\}/g, (_, index: string) => numbers[Number(index)] ?? '')
}
