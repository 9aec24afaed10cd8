// The squad exchange on the screen: its page among the events, the guild's board and papers.
import './event-tab.ts'
import './board.ts'
import './rating.ts'
import './card.ts'
import './report.ts'
import './notice.ts'
import './baitre.en.ts'
