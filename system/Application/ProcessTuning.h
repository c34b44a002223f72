#pragma once

// Sets up the process so that it starts and answers fast. Called first in main(), before Qt begins.
void tuneProcess();

// Begins the program anew in the place of this one, with the same arguments and what the environment says
// now. Comes back only when that fails.
void restartProcess();
