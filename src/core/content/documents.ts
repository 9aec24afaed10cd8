// What lies about the worlds to be read: notes, books, pages of terminals.

export interface DocDef {
  title: string
  /** A second, smaller heading. */
  sub?: string
  /** A line is a paragraph; "^" at its head centres it, ">" moves it to the right. */
  text: string
  /** `paper` when absent. */
  kind?: 'paper' | 'book' | 'screen'
}

export const page = (...lines: string[]): string => lines.join('\n')

/** Features and stories add theirs. */
export const DOCS: Record<string, DocDef> = {}
