#pragma once

// Sets up the process so that it starts and answers fast. Called first in main(), before Qt begins.
void tuneProcess();
