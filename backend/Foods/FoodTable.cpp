/*
 * Loads two tab-separated tables in the constructor and answers lookups from memory afterwards.
 * readTable() cuts each line into fields and hands them to a lambda, which makes a food or a
 * barcode of them. Foods stay in one list, and a hash leads from an id to a place in it. A barcode
 * leads to an id first, which then goes the same way.
 */
#include "FoodTable.h"

#include <QFile>
#include <QLoggingCategory>
#include <charconv>
#include <limits>

namespace {

Q_LOGGING_CATEGORY(log, "nomivo.backend")

constexpr int firstNutrient = 10;

// Calls back with the fields of each line.
template<class Line>
void readTable(const QString &path, Line line)
{
    QFile file(path);
    if (!file.open(QIODevice::ReadOnly)) {
        qCWarning(log) << "can't read" << path << file.errorString();
        return;
    }
    const QByteArray text = file.readAll();
    std::vector<QByteArrayView> fields;
    for (qsizetype start = 0; start < text.size();) {
        qsizetype end = text.indexOf('\n', start);
        if (end < 0)
            end = text.size();
        fields.clear();
        // A field may begin at the very end: a line that ends with a tab has an empty last field,
        // which must count, or a food without its last nutrient would have too few.
        for (qsizetype field = start; field <= end;) {
            qsizetype tab = text.indexOf('\t', field);
            if (tab < 0 || tab > end)
                tab = end;
            // Not a copy: the views point into text, so the callback must copy what it keeps.
            fields.push_back(QByteArrayView(text).sliced(field, tab - field));
            field = tab + 1;
        }
        if (end > start && text[start] != '#')
            line(fields);
        start = end + 1;
    }
}

std::optional<double> number(QByteArrayView text)
{
    double value = 0;
    const char *end = text.data() + text.size();
    const auto [stop, error] = std::from_chars(text.data(), end, value);
    // The whole text must be a number: "12 g" gives nothing, not 12.
    if (text.isEmpty() || error != std::errc() || stop != end)
        return std::nullopt;
    return value;
}

std::vector<FoodTable::Serving> servings(QByteArrayView text)
{
    std::vector<FoodTable::Serving> result;
    const QString all = QString::fromUtf8(text);
    for (const QStringView serving : QStringView(all).split(QLatin1Char(';'), Qt::SkipEmptyParts)) {
        const qsizetype equals = serving.indexOf(QLatin1Char('='));
        const double grams = equals > 0 ? serving.mid(equals + 1).toDouble() : 0;
        if (grams > 0)
            result.push_back({serving.left(equals).toString(), grams});
    }
    return result;
}

} // namespace

FoodTable::FoodTable(const QString &folder)
{
    m_foods.reserve(9000);
    readTable(folder + QStringLiteral("/foods.tsv"), [this](const std::vector<QByteArrayView> &fields) {
        // Exactly 10 + 18 = 28, as the fields are taken by their places below.
        if (fields.size() != firstNutrient + size_t(NutrientCount)) {
            qCWarning(log) << "a food has" << fields.size() << "fields";
            return;
        }
        const auto text = [&](size_t field) { return QString::fromUtf8(fields[field]); };
        Food food{text(0),
                  text(1),
                  text(2),
                  text(3),
                  text(4).split(QLatin1Char(';'), Qt::SkipEmptyParts),
                  text(5),
                  int(number(fields[6]).value_or(0)),
                  number(fields[7]),
                  servings(fields[8]),
                  servings(fields[9]),
                  {}};
        for (size_t i = 0; i < NutrientCount; ++i)
            food.nutrients[i] =
                float(number(fields[firstNutrient + i]).value_or(std::numeric_limits<double>::quiet_NaN()));
        // The size before the food is added is its place. When an id comes twice, the later food
        // is found by it, though both stay in the list.
        m_byId.insert(food.id, m_foods.size());
        m_foods.push_back(std::move(food));
    });
    readTable(folder + QStringLiteral("/barcodes.tsv"), [this](const std::vector<QByteArrayView> &fields) {
        // Padded as in foodByBarcode(), or they wouldn't meet: "12345670" becomes "0000012345670".
        if (fields.size() >= 2)
            m_idByBarcode.insert(QString::fromUtf8(fields[0]).rightJustified(13, QLatin1Char('0')),
                                 QString::fromUtf8(fields[1]));
    });
}

const FoodTable::Food *FoodTable::food(const QString &id) const
{
    const auto found = m_byId.constFind(id);
    return found == m_byId.constEnd() ? nullptr : &m_foods[*found];
}

const FoodTable::Food *FoodTable::foodByBarcode(const QString &barcode) const
{
    return food(m_idByBarcode.value(barcode.trimmed().rightJustified(13, QLatin1Char('0'))));
}
