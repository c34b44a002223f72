#pragma once

// Whoever asks the program to end, the user, the session or a signal: it ends, and everything that is open is
// closed in order. At a second signal it ends at once. To be called once there is an application.
void endInOrderWhenAsked();
