// import-steps FILE.csv: puts daily steps into the health store. A running application notices by itself.
#include "TovuKoviKit/Health/StepsImportText.h"
#include "TovuUtils/Texts.h"
#include "system/Health/LocalHealthStore.h"
#include "system/Storage/AppPaths.h"
#include "system/Time/LocalTime.h"

#include <QCoreApplication>
#include <QTextStream>

// Returns 0 after an import, 1 when importSteps has no result and 2 for a wrong call. The outcome
// is written to standard output or standard error to match.
int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo"));
    // argc counts the program's name too, so 2 means exactly one file.
    if (argc != 2) {
        QTextStream(stderr)
            << "import-steps FILE.csv, with a day and its steps on each line: 2026-01-31,8042\n";
        return 2;
    }
    Texts::install();
    LocalTime::keepIn(AppPaths::timeZones());
    LocalHealthStore store(QStringLiteral("import-steps"));
    const auto days = importSteps(application.arguments().constLast(), store);
    QTextStream(days ? stdout : stderr) << stepsImportText(days) << '\n';
    return days ? 0 : 1;
}
