#pragma once

#include <QObject>
#include <QStringList>
#include <QtQml/qqmlregistration.h>
#include <optional>

// A time of day as the wheels of a picker have it: hours and minutes, and the half of the day where the
// region counts to twelve.
class TimeDial : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // From midnight
    Q_PROPERTY(int minutes READ minutes WRITE setMinutes NOTIFY minutesChanged)
    Q_PROPERTY(QStringList hourTexts READ hourTexts CONSTANT)
    Q_PROPERTY(QStringList minuteTexts READ minuteTexts CONSTANT)
    Q_PROPERTY(QStringList halfTexts READ halfTexts CONSTANT)
    // The places on the wheels
    Q_PROPERTY(int hour READ hour WRITE setHour NOTIFY minutesChanged)
    Q_PROPERTY(int minute READ minute WRITE setMinute NOTIFY minutesChanged)
    Q_PROPERTY(int half READ half WRITE setHalf NOTIFY minutesChanged)

public:
    explicit TimeDial(QObject *parent = nullptr);

    int minutes() const { return m_minutes; }
    void setMinutes(int minutes);

    QStringList hourTexts() const;
    QStringList minuteTexts() const;
    QStringList halfTexts() const { return m_halves; }

    int hour() const { return m_minutes / 60 % hoursOnWheel(); }
    void setHour(int hour) { setMinutes(m_minutes + (hour - this->hour()) * 60); }
    int minute() const { return m_minutes % 60; }
    void setMinute(int minute) { setMinutes(m_minutes + minute - this->minute()); }
    int half() const { return m_minutes / 60 / 12; }
    void setHalf(int half) { setMinutes(m_minutes + (half - this->half()) * 12 * 60); }

    // A digit that is typed on a wheel. True once its figure is complete: after two digits, or one that no
    // other can follow.
    Q_INVOKABLE bool typeHour(int digit);
    Q_INVOKABLE bool typeMinute(int digit);
    // What is typed next begins a figure.
    Q_INVOKABLE void endTyping() { m_typed.reset(); }

Q_SIGNALS:
    void minutesChanged();

private:
    int hoursOnWheel() const { return m_halves.isEmpty() ? 24 : 12; }

    // The figure so far
    int typed(int digit, int last);

    std::optional<int> m_typed;
    QStringList m_halves; // none where the day has 24 hours
    int m_minutes = 0;
};
