#pragma once

#include "Views/Health/HealthItem.h"
#include "Views/Rows.h"

class LocalHealthStore;

// Which health data the application may use, to be changed at any time.
class HealthPermissions : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool isOn READ isOn NOTIFY changed)
    // None where the device has a health store of its own.
    Q_PROPERTY(RowsModel *items READ items CONSTANT)

public:
    explicit HealthPermissions(QObject *parent = nullptr);

    static bool isOn();
    RowsModel *items() { return &m_items; }

    // Shows the question that comes before everything else, or once it was answered these switches.
    Q_INVOKABLE static void ask();
    Q_INVOKABLE bool allow(int kind, bool allowed);
    Q_INVOKABLE bool allowAll(bool allowed);

Q_SIGNALS:
    void changed();

private:
    void reload();

    LocalHealthStore *m_store;
    Rows<HealthItem> m_items{"item"};
};
