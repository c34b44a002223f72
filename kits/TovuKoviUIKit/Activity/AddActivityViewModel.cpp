/*
 * Lists the kinds of workout and narrows them down as somebody types. The constructor builds two
 * lists once, the popular kinds and all kinds sorted by name, and joins them into the rows that
 * the view sees. filterActivities() refills only those rows, from the sorted list, within a model
 * reset. Names and queries pass through the same folding, without which they wouldn't match.
 */
#include "AddActivityViewModel.h"

#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/DayTitle.h"
#include "TovuUtils/UserLocale.h"

#include <QCollator>
#include <algorithm>

namespace {

// Without accents and capitals, and with the apostrophe that people type.
QString folded(const QString &text)
{
    // The decomposition splits a letter like é into e and a combining mark, so that the next step
    // can drop the mark alone.
    QString folded = text.normalized(QString::NormalizationForm_KD).toCaseFolded();
    folded.removeIf([](QChar character) { return character.isMark(); });
    return folded.replace(QChar(0x2019), u'\'');
}

// "jogging, run, treadmill"; many kinds have no other name.
QStringList otherNames(WorkoutActivityType type)
{
    const QString id = QStringLiteral("activity.alias.%1").arg(rawText(type));
    const QString names = qtTrId(qPrintable(id));
    // qtTrId() returns the id itself when there is no translation, which tells that a kind has no
    // other names. Translations must separate names by a comma and a space.
    return names == id ? QStringList() : folded(names).split(QStringLiteral(", "));
}

// How well a kind answers to what was typed: 0 by a whole name, 1 by the beginning of one, 2 by a word in it;
// none when it doesn't.
std::optional<int> answer(const QStringList &words, const QString &wanted)
{
    if (words.contains(wanted))
        return 0;
    if (std::any_of(words.begin(), words.end(), [&](const QString &name) { return name.startsWith(wanted); }))
        return 1;
    // The kind's own name, always the first word, may match in the middle: "ball" finds
    // "basketball". Other names match only where one of their words begins.
    const bool isMeant = words.constFirst().contains(wanted) ||
                         std::any_of(words.begin(), words.end(),
                                     [&](const QString &name) { return name.contains(u' ' + wanted); });
    return isMeant ? std::optional(2) : std::nullopt;
}

} // namespace

AddActivityViewModel::AddActivityViewModel(QObject *parent)
    : QAbstractListModel(parent), m_day(HealthKitManager::shared().selectedDate())
{
    // Passed on so that bindings read the title again when the clock reports a new day; m_day
    // itself stays.
    connect(&Clock::shared(), &Clock::dayChanged, this, &AddActivityViewModel::dayChanged);
    using enum WorkoutActivityType;
    for (const WorkoutActivityType type : allCases<WorkoutActivityType>()) {
        const QString name = KoviKit::localizedName(type);
        // The section is the first folded letter, so a name with É stands under E.
        m_all.append(
            {type, name, folded(name).left(1).toUpper(), QStringList{folded(name)} + otherNames(type)});
    }
    const QCollator order(UserLocale::current());
    std::sort(m_all.begin(), m_all.end(),
              [&](const Row &one, const Row &other) { return order.compare(one.name, other.name) < 0; });
    // These rows carry no words because the search goes through m_all alone, which also keeps a
    // popular kind from being found twice.
    for (const WorkoutActivityType type : {running, cycling, swimming, walking, soccer, tennis, hiking,
                                           basketball, americanFootball, baseball})
        m_popular.append({type, KoviKit::localizedName(type), qtTrId("activity.popular")});
    m_rows = m_popular + m_all;
}

QString AddActivityViewModel::title() const
{
    return titleWithDay(qtTrId("activity.add.title"), m_day);
}

void AddActivityViewModel::filterActivities(const QString &query)
{
    if (query == m_query)
        return;
    m_query = query;
    beginResetModel();
    m_rows.clear();
    if (query.isEmpty()) {
        m_rows = m_popular + m_all;
    } else {
        const QString wanted = folded(query.trimmed());
        // One pass for each rank puts better matches first and keeps the order by name within a
        // rank. A kind without an answer equals no rank and is left out.
        for (const int rank : {0, 1, 2}) {
            for (const Row &row : std::as_const(m_all)) {
                if (answer(row.words, wanted) == rank)
                    m_rows.append({row.type, row.name, {}});
            }
        }
    }
    endResetModel();
    // Sent after the reset, as isEmpty is read from the new rows.
    Q_EMIT queryChanged();
}

int AddActivityViewModel::rowCount(const QModelIndex &parent) const
{
    // Rows of a list have no children, so a valid parent has none to count.
    return parent.isValid() ? 0 : int(m_rows.size());
}

QVariant AddActivityViewModel::data(const QModelIndex &index, int role) const
{
    if (!checkIndex(index, CheckIndexOption::IndexIsValid))
        return {};
    const Row &row = m_rows.at(index.row());
    switch (role) {
    case TypeRole:
        return rawText(row.type);
    case NameRole:
        return row.name;
    case SymbolRole:
        return KoviKit::icon(row.type);
    case SectionRole:
        return row.section;
    case EndsSectionRole:
        // The last row is tested first, which keeps the look at the next row within the list. In
        // search results the sections are all empty, so only the last row ends one.
        return index.row() + 1 == m_rows.size() || m_rows.at(index.row() + 1).section != row.section;
    default:
        return {};
    }
}

QHash<int, QByteArray> AddActivityViewModel::roleNames() const
{
    return {{TypeRole, "type"},
            {NameRole, "name"},
            {SymbolRole, "symbol"},
            {SectionRole, "section"},
            {EndsSectionRole, "endsSection"}};
}
