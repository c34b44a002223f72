#pragma once

// Through which channel this installation came. Tools for testers appear wherever it is not Production.
struct ApplicationEnvironment
{
    enum Channel { Debug, Testflight, Production };

    // Looks anew each time; never Debug. From the main thread.
    static Channel current();
};
