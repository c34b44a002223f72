// import-steps FILE.csv: puts daily steps into the health store. A running application notices by itself.
#include "system/Health/LocalHealthStore.h"
#include "system/Health/StepsImport.h"

#include <QCoreApplication>
#include <QTextStream>

int main(int argc, char **argv)
{
    QCoreApplication application(argc, argv);
    QCoreApplication::setApplicationName(QStringLiteral("nomivo"));
    QTextStream errors(stderr);
    if (argc != 2) {
        errors << "import-steps FILE.csv, with a day and its steps on each line: 2026-01-31,8042\n";
        return 2;
    }
    LocalHealthStore store(QStringLiteral("import-steps"));
    const auto days = importSteps(application.arguments().constLast(), store);
    if (!days) {
        errors << days.error() << '\n';
        return 1;
    }
    QTextStream(stdout) << *days << " days imported.\n";
    return 0;
}
