// Missions, messages, events and letters.
