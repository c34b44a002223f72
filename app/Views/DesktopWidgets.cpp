/*
 * Keeps the desktop widgets as a JSON array in a single setting and shows them as rows. Changes go
 * one way: put() and remove() edit a copy of the rows and store it, and the rows follow when
 * Settings reports the change and read() runs.
 */
#include "DesktopWidgets.h"

#include "system/Application/WindowSystem.h"
#include "system/Storage/Settings.h"

#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

namespace {

const QString key = QStringLiteral("desktop.widgets");

} // namespace

DesktopWidgets::DesktopWidgets(QObject *parent) : QObject(parent)
{
    connect(&m_widgets, &RowsModel::countChanged, this, &DesktopWidgets::countChanged);
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &changed) {
        if (changed == key)
            read();
    });
    read();
}

bool DesktopWidgets::areOffered()
{
    return !WindowSystem::isWayland();
}

void DesktopWidgets::read()
{
    // Where widgets aren't offered the rows stay empty, whatever is stored.
    if (!areOffered())
        return;
    QList<DesktopWidget> widgets;
    const QByteArray stored = Settings::shared().value(key).toString().toUtf8();
    // A setting that is missing or isn't a JSON array yields an empty array, and so no widgets.
    const QJsonArray array = QJsonDocument::fromJson(stored).array();
    for (const QJsonValue &value : array) {
        // An entry without a kind is skipped, since the kind is its id. Missing numbers become 0.
        const QString kind = value[QStringLiteral("kind")].toString();
        if (!kind.isEmpty())
            widgets.append(
                DesktopWidget{kind,
                              value[QStringLiteral("family")].toInt(),
                              {value[QStringLiteral("x")].toInt(), value[QStringLiteral("y")].toInt()}});
    }
    m_widgets.setRows(widgets);
}

void DesktopWidgets::keep(const QList<DesktopWidget> &widgets)
{
    QJsonArray array;
    for (const DesktopWidget &widget : widgets)
        array.append(QJsonObject{{QStringLiteral("kind"), widget.id},
                                 {QStringLiteral("family"), widget.family},
                                 {QStringLiteral("x"), widget.place.x()},
                                 {QStringLiteral("y"), widget.place.y()}});
    Settings::shared().set(key, QString::fromUtf8(QJsonDocument(array).toJson(QJsonDocument::Compact)));
}

void DesktopWidgets::put(const QString &kind, int family, const QPoint &place)
{
    QList<DesktopWidget> widgets = m_widgets.rows();
    const DesktopWidget wanted{kind, family, place};
    const auto found = std::ranges::find(widgets, kind, &DesktopWidget::id);
    // There is one widget for each kind, so a known one is replaced in its position. An identical
    // one returns early and nothing is written.
    if (found == widgets.end())
        widgets.append(wanted);
    else if (*found == wanted)
        return;
    else
        *found = wanted;
    keep(widgets);
}

bool DesktopWidgets::has(const QString &kind) const
{
    return std::ranges::count(m_widgets.rows(), kind, &DesktopWidget::id) > 0;
}

void DesktopWidgets::remove(const QString &kind)
{
    QList<DesktopWidget> widgets = m_widgets.rows();
    // Stored only if something was removed, which spares a needless write.
    if (widgets.removeIf([&](const DesktopWidget &widget) { return widget.id == kind; }) > 0)
        keep(widgets);
}
