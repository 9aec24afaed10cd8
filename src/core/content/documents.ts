// What lies about the worlds to be read: notes, books, pages of terminals.

/** Small drawings on papers. */
export type SketchId =
  | 'fist'
  | 'pan'
  | 'keys'
  | 'fire'
  | 'numbers'
  | 'token'
  | 'saw'
  | 'gnat'
  | 'bed'
  | 'passed'
  | 'points'
  | 'bell'
  | 'scarf'
  | 'children'
  | 'coat'
  | 'factory'
  | 'lamp'
  | 'pot'
  | 'iron'
  | 'radio'
  | 'boiler'
  | 'sprout'
  | 'mugs'
  | 'train'
  | 'snowman'

export interface DocDef {
  title: string
  /** A second, smaller heading. */
  sub?: string
  /** A line is a paragraph; "^" at its head centres it, ">" moves it to the right. */
  text: string
  /** The line that was crossed out. */
  struck?: string
  /** `paper` when absent. */
  kind?: 'paper' | 'book' | 'screen'
  /** What it is written on, where that is told. */
  on?: 'worn' | 'folded' | 'iron' | 'lid' | 'album' | 'child'
  /** Drawn under the text. */
  sketch?: readonly SketchId[]
}

export const page = (...lines: string[]): string => lines.join('\n')

/** Features and stories add theirs. */
export const DOCS: Record<string, DocDef> = {}
