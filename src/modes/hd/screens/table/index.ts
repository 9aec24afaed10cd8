// Playing together: the table where players gather, and what a game with others shows.
import './table.en.ts'
import './lobby.ts'
import './catch-up.ts'
