#pragma once

#include "Route.h"

// Says which screen lies in the one sheet over a page: another route replaces the one that is open.
class SheetCoordinator : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // A Route, or nothing.
    Q_PROPERTY(QVariant sheet READ sheet NOTIFY sheetChanged)

public:
    using QObject::QObject;

    QVariant sheet() const { return m_sheet; }

    Q_INVOKABLE void show(const QString &route, const QVariantMap &properties = {});
    Q_INVOKABLE void closeSheet();

Q_SIGNALS:
    void sheetChanged();

private:
    QVariant m_sheet;
};
