#pragma once

#include <QObject>
#include <QQmlEngine>
#include <QTimer>

// A goal of today as a widget writes it.
struct WidgetGoal
{
    Q_GADGET
    QML_VALUE_TYPE(widgetGoal)
    Q_PROPERTY(int type MEMBER type) // a GoalType
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString symbol MEMBER symbol)
    Q_PROPERTY(QString value MEMBER value)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(double progress MEMBER progress)

public:
    int type = 0;
    QString title;
    QString symbol;
    QString value;
    QString goal;
    double progress = 0;

    bool operator==(const WidgetGoal &) const = default;
};

// Today's goals for a widget, as home shows them. Those that the day doesn't have are left out.
class WidgetGoals : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // Of a GoalType, in the order to show them.
    Q_PROPERTY(QList<int> types READ types WRITE setTypes NOTIFY typesChanged)
    // Made-up figures, to show what a widget looks like.
    Q_PROPERTY(bool isSample MEMBER m_isSample NOTIFY typesChanged)
    Q_PROPERTY(QList<WidgetGoal> goals READ goals NOTIFY changed)
    Q_PROPERTY(int achievedCount READ achievedCount NOTIFY changed)

public:
    explicit WidgetGoals(QObject *parent = nullptr);

    const QList<int> &types() const { return m_types; }
    void setTypes(const QList<int> &types);
    const QList<WidgetGoal> &goals() const { return m_goals; }
    int achievedCount() const;

Q_SIGNALS:
    void typesChanged();
    void changed();

private:
    void reload();

    QList<int> m_types;
    bool m_isSample = false;
    QList<WidgetGoal> m_goals;
    QTimer m_timer;
};
