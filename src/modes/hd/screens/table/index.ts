// Playing together: the table where players gather, and what a game with others shows.
import './table.en.ts'
import './player-panel.ts'
import './lobby.ts'
import './catch-up.ts'
