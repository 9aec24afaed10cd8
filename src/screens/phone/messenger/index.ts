// The messenger as it is seen.
import './screen/layout.ts'
import './screen/pictures.ts'
import './screen/bubbles.ts'
import './screen/contacts.ts'
import './screen/pane.ts'
import './screen/screen.ts'
import './screen/notice.ts'
import './screen/screen.en.ts'
