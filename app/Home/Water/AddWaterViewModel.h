#pragma once

#include <QDate>
#include <QObject>
#include <QQmlEngine>

// An amount of water on its way into the day's record. Typing is kept as it was typed, the buttons write it
// anew. Below zero it takes back what was logged, down to what the day holds.
class AddWaterViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // The day to log into; without one it is the day that home shows when the water is logged.
    Q_PROPERTY(QDate date MEMBER m_date NOTIFY dateChanged)
    Q_PROPERTY(QString title READ title NOTIFY dateChanged)
    Q_PROPERTY(double amount READ amount NOTIFY amountChanged) // litres
    Q_PROPERTY(bool canTakeAway READ canTakeAway NOTIFY amountChanged)
    Q_PROPERTY(QString amountText READ amountText NOTIFY amountChanged)
    Q_PROPERTY(QString glassesText READ glassesText NOTIFY amountChanged)
    // Of an amount that is hardly meant, until it changes
    Q_PROPERTY(QString question MEMBER m_question NOTIFY amountChanged)
    Q_PROPERTY(QString input READ input NOTIFY inputChanged)
    Q_PROPERTY(QString unitText READ unitText CONSTANT)
    Q_PROPERTY(QString goalText READ goalText NOTIFY dateChanged)

public:
    explicit AddWaterViewModel(QObject *parent = nullptr);

    QString title() const;
    double amount() const { return m_amount; }
    bool canTakeAway() const { return m_amount > -loggedWater(); }
    QString amountText() const;
    QString glassesText() const;
    QString input() const { return m_input; }
    static QString unitText();
    QString goalText() const;

    Q_INVOKABLE void increment();
    Q_INVOKABLE void decrement();
    Q_INVOKABLE void beginInput();
    Q_INVOKABLE void updateInput(const QString &text);
    // False, with a question, the first time that it's asked of an amount that is hardly meant.
    Q_INVOKABLE bool isMeant();
    // Adds the amount, or takes it back, once. False when it could not be stored.
    Q_INVOKABLE bool log();

Q_SIGNALS:
    void dateChanged();
    void amountChanged();
    void inputChanged();

private:
    void setAmount(double liters);
    void setInput(const QString &input);
    void step(double liters);
    QDate day() const;
    double loggedWater() const;

    QDate m_date;
    double m_amount = 0;
    QString m_question;
    QString m_input;
    bool m_isLogged = false;
};
