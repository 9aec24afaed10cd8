// Flyhusi's quiet answer.
import { onScreen } from '../../../battle/screen/on-screen.ts'

// Shows the follow-up as pending for as long as `flags.trill` is set; the rules raise that flag on
// her turn and drop it when the attack goes off.
onScreen('flyhusi', {
  states: ({ flags }) => [flags.trill && { name: 'Тихий отклик', next: true, text: 'Ударит вслед за обычной атакой союзника.' }],
})
