#pragma once

#include "DebugRow.h"

// Rows of a page that stand together.
struct DebugGroup
{
    Q_GADGET
    QML_VALUE_TYPE(debugGroup)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QList<DebugRow *> rows MEMBER rows)

public:
    QString title;
    QList<DebugRow *> rows;
};

// A page of the debug menu with what its builder holds at this moment.
class DebugPage : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The menu and its rows make pages.")
    Q_PROPERTY(QString title READ title CONSTANT)
    Q_PROPERTY(QList<DebugGroup> groups READ groups CONSTANT)

public:
    explicit DebugPage(const std::shared_ptr<TovuDebugComponentBuilder> &builder, QObject *parent = nullptr);

    const QString &title() const { return m_title; }
    const QList<DebugGroup> &groups() const { return m_groups; }

private:
    void add(const TovuDebugComponentBuilder &builder);

    const QString m_title;
    QList<DebugGroup> m_groups;
};
