// What is seen of the hidden heroes.
