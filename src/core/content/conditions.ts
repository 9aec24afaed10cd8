// Conditions of scripts, maps and tables, as texts.

/**
 * Alternatives joined by `|`, each of terms joined by `&`; `!` turns a term round. A term is a flag, `?quest` (active),
 * `?quest=step` or `$item` (held). An empty condition holds.
 */
export type Condition = string
