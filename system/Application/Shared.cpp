#include "Shared.h"
