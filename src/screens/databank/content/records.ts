// The forms of what the databank and the bookshelf hold.

/** An article. A later world adds its rows to the three tables; the content test watches their flags and links. */
export interface DbEntry {
  /** Unique over the three tables. One that ends in "_intro" is the introduction of its section. */
  id: string
  title: string
  /** A line is a paragraph. */
  body: string
  /** The epigraph, and who said it. */
  quote?: string
  quoteSrc?: string
  /** The story flag that opens it; without one it is always open. */
  unlock?: string
  /** Shown in its place while it is closed, so it must give nothing away. */
  unlockHint?: string
  /** Articles of any of the three tables. The first three are shown; a closed one keeps its title to itself. */
  related?: readonly string[]
}

export interface BookWorld {
  id: string
  name: string
  crest: 'express' | 'kaiskyn' | 'queklim' | 'grethax' | 'plain'
}

export interface BookVolume {
  /** A key of `DOCS`. Something has to give it: a prop, a scene, or a row of `AUTO_DOC_FLAGS`. */
  id: string
  /** One line of some 25 letters. */
  label: string
  /** Ends the sentence «Эта книга ещё не найдена: …». */
  where?: string
}

/** A card of the shelf. Its title and description are seen before any volume is found. */
export interface BookSeries {
  id: string
  world: string
  /** Two lines of some 16 letters. */
  title: string
  /** Up to six lines of some 32 letters. */
  desc: string
  icon: 'book' | 'letter' | 'screen' | 'paper'
  /** In the order of reading; seven at most. */
  vols: readonly BookVolume[]
}
