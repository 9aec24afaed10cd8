// What the phone opens: missions, messenger, events, mail, profile.
import './events/index.ts'
import './missions/index.ts'
import './messenger/index.ts'
import './decor/index.ts'
import '../../shell/entry/entry.en.ts'
import './mail/index.ts'
import './menu/index.ts'
import './promo/index.ts'
