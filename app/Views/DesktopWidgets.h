#pragma once

#include "Rows.h"

#include <QPoint>
#include <QQmlEngine>

// A widget on the user's desktop.
struct DesktopWidget
{
    Q_GADGET
    QML_VALUE_TYPE(desktopWidget)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(int family MEMBER family)
    Q_PROPERTY(QPoint place MEMBER place)

public:
    QString id; // the kind: each is there once
    int family = 0;
    QPoint place;

    bool operator==(const DesktopWidget &) const = default;
};

// Which widgets lie on the desktop, in which shape and where. Kept over a restart.
class DesktopWidgets : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RowsModel *widgets READ widgets CONSTANT)
    Q_PROPERTY(int count READ count NOTIFY countChanged)
    // On Wayland they would lie in a heap over everything else: there, none is shown.
    Q_PROPERTY(bool offered READ areOffered CONSTANT)

public:
    explicit DesktopWidgets(QObject *parent = nullptr);

    RowsModel *widgets() { return &m_widgets; }
    int count() const { return m_widgets.count(); }
    static bool areOffered();

    // Adds the widget, or gives the one that is there this shape or place.
    Q_INVOKABLE void put(const QString &kind, int family, const QPoint &place);
    Q_INVOKABLE void remove(const QString &kind);
    Q_INVOKABLE bool has(const QString &kind) const;

Q_SIGNALS:
    void countChanged();

private:
    void read();
    void keep(const QList<DesktopWidget> &widgets);

    Rows<DesktopWidget> m_widgets{"widget"};
};
