// The screen of the atlas, and its replays on the stage.
import './replay/control.ts'
import './replay/windows.ts'
import './screen/screen.ts'
import './screen/notice.ts'
