// The heroes' own scenes in the blast's film. A hero's file fills `PAINTERS`, `LINES` and `QUOTES` (see `cuts.ts`), with its English
// beside it. The `card` beat is `advCard`; the closing pose comes by itself.
