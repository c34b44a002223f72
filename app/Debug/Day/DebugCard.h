#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

namespace DebugLineKind {
Q_NAMESPACE
QML_ELEMENT
enum Kind {
    Row,     // a label and its value
    Note,    // how it comes about
    Aside,   // the same, less important
    Warning, // the same in orange
    Heading,
    Food, // a name, and its figures below
    Divider
};
Q_ENUM_NS(Kind)
} // namespace DebugLineKind

// A line of an inspection screen.
struct DebugLine
{
    Q_GADGET
    QML_VALUE_TYPE(debugLine)
    Q_PROPERTY(DebugLineKind::Kind kind MEMBER kind)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(bool isEmphasized MEMBER isEmphasized)
    Q_PROPERTY(QString tint MEMBER tint) // of the value, by its name in the kit

public:
    DebugLineKind::Kind kind = DebugLineKind::Row;
    QString label;
    QString value;
    bool isEmphasized = false;
    QString tint;

    bool operator==(const DebugLine &) const = default;
};

struct DebugCard
{
    Q_GADGET
    QML_VALUE_TYPE(debugCard)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QList<DebugLine> lines MEMBER lines)

public:
    QString title;
    QList<DebugLine> lines;

    DebugCard &row(const QString &label, const QString &value, bool isEmphasized = false,
                   const QString &tint = {})
    {
        lines.append(DebugLine{DebugLineKind::Row, label, value, isEmphasized, tint});
        return *this;
    }
    DebugCard &text(DebugLineKind::Kind kind, const QString &text)
    {
        lines.append(DebugLine{kind, text, {}, false, {}});
        return *this;
    }
    DebugCard &divider()
    {
        lines.append(DebugLine{DebugLineKind::Divider, {}, {}, false, {}});
        return *this;
    }

    bool operator==(const DebugCard &) const = default;
};
