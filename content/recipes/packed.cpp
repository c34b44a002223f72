#include <QResource>

// Several megabytes of pictures: the assembler takes the file as it is, a compiler would need half a minute.
asm(".section .rodata\n"
    ".balign 16\n"
    "nomivoRecipes: .incbin \"" NOMIVO_RECIPES "\"\n"
    ".previous\n");

extern const unsigned char packedRecipes[] asm("nomivoRecipes");

// Given back at the end, so that the leak checker has nothing to say.
static const struct Registration
{
    Registration() { QResource::registerResource(packedRecipes); }
    ~Registration() { QResource::unregisterResource(packedRecipes); }
} registration;
