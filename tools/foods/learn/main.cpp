// Finds the rows of "joints.tsv" anew, from sentences whose energy is known, and says how many are read
// rightly.
//   learn [--minutes N] [--penalty N] joints.tsv SENTENCES.tsv… [--check SENTENCES.tsv…]
// It goes on from the rows that are there; without minutes it only counts. Those behind --check are only
// counted, too. With --spellings it shows instead how many sentences each row of "spellings.tsv" helps.
#include "Lesson.h"
#include "Spellings.h"
#include "backend/Foods/FoodDatabase.h"
#include "system/Storage/TabbedFile.h"

#include <QCoreApplication>
#include <QElapsedTimer>
#include <QTextStream>

namespace {

struct Wishes
{
    double minutes = 0;
    double penalty = 0.8; // what each fact of a rule has to gain, in sentences
    bool isAboutSpellings = false;
    QString table;
    QList<QStringList> learnt;
    QList<QStringList> checked;

    explicit Wishes(const QStringList &arguments)
    {
        QList<QStringList> *sentences = &learnt;
        for (qsizetype i = 0; i < arguments.size(); ++i) {
            if (arguments[i] == QLatin1String("--minutes"))
                minutes = arguments.value(++i).toDouble();
            else if (arguments[i] == QLatin1String("--penalty"))
                penalty = arguments.value(++i).toDouble();
            else if (arguments[i] == QLatin1String("--spellings"))
                isAboutSpellings = true;
            else if (arguments[i] == QLatin1String("--check"))
                sentences = &checked;
            else if (table.isEmpty())
                table = arguments[i];
            else
                *sentences += readTabbedFile(arguments[i]);
        }
    }
};

// Those that gain more than this, after what longer rules cost; the best one first.
std::vector<Change> sifted(const std::vector<Change> &changes, const Rules &rules, Lesson &lesson,
                           double penalty, double least, size_t several = 1)
{
    const std::vector<double> gains = lesson.gains(rules, changes, several);
    std::vector<Change> good;
    double best = least;
    for (size_t i = 0; i < changes.size(); ++i) {
        const double gain = gains[i] - penalty * rules.growth(changes[i]);
        if (gain > least)
            good.push_back(changes[i]);
        if (gain > best) {
            best = gain;
            std::swap(good.front(), good.back());
        }
    }
    return good;
}

// Tries some changes, makes the best one, then what is still good after it.
void improve(Rules &rules, Lesson &lesson, double penalty)
{
    // Most are no good, which some of the sentences tell as well.
    std::vector<Change> changes = sifted(lesson.ideas(rules), rules, lesson, penalty, -3 * penalty, 6);
    constexpr double least = 1e-4; // sums aren't exact
    while (!(changes = sifted(changes, rules, lesson, penalty, least)).empty()) {
        const Change best = changes.front();
        changes.erase(changes.begin());
        rules.apply(best, changes);
    }
}

} // namespace

int main(int argc, char **argv)
{
    const QCoreApplication application(argc, argv);
    const Wishes wishes(QCoreApplication::arguments().mid(1));
    QTextStream out(stdout);
    if (wishes.table.isEmpty()) {
        out << "learn [--minutes N] [--penalty N] joints.tsv sentences.tsv … [--check sentences.tsv …]\n";
        return 2;
    }
    QElapsedTimer timer;
    timer.start();
    const QString folder = QStringLiteral(":/foods");
    FoodDatabase database(folder);
    const MealKnowledge knowledge(database.table(), database.search(), folder);
    Rules rules(wishes.table);
    if (wishes.isAboutSpellings) {
        const std::vector<int> worth = worthOfSpellings(knowledge, rules, wishes.learnt);
        for (size_t row = 0; row < worth.size(); ++row)
            out << worth[row] << '\t' << knowledge.spellings.rows[row].first.pattern() << '\n';
        return 0;
    }
    Lesson lesson(knowledge, wishes.learnt);
    Lesson check(knowledge, wishes.checked);
    const auto show = [&] {
        out << rules.size() << " rules: " << lesson.report(rules) << "; of the others " << check.report(rules)
            << "; " << timer.elapsed() / 1000 << " s" << Qt::endl;
        if (wishes.minutes > 0)
            rules.save(wishes.table);
    };
    qint64 next = 0;
    while (timer.elapsed() < wishes.minutes * 60'000) {
        if (timer.elapsed() >= next) {
            show();
            next = timer.elapsed() + 30'000;
        }
        improve(rules, lesson, wishes.penalty);
    }
    show();
    return 0;
}
