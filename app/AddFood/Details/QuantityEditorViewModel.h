#pragma once

#include "QuantityInput.h"

#include "Models/Foods/FoodServing.h"

#include <QObject>
#include <QQmlEngine>
#include <QVariant>

// The serving that was chosen and how much of it was typed. Every valid change is reported at once, so that
// the screen behind can show it.
class QuantityEditorViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(QString decimalPoint READ decimalPoint CONSTANT) // of the user's region
    Q_PROPERTY(bool isPristine READ isPristine NOTIFY changed)  // the next digit begins anew
    Q_PROPERTY(QString unitText READ unitText NOTIFY changed)
    Q_PROPERTY(QString spokenText READ spokenText NOTIFY changed) // the amount, and what it comes to
    Q_PROPERTY(bool canConfirm READ canConfirm NOTIFY changed)
    // Asked once, before more is confirmed than people eat; what nobody can eat isn't confirmed at all.
    Q_PROPERTY(QString question READ question NOTIFY changed)
    Q_PROPERTY(QStringList servingNames READ servingNames NOTIFY started)
    // Whoever else bears the name of the chosen serving is chosen, too.
    Q_PROPERTY(QString chosenName READ chosenName NOTIFY changed)

public:
    using QObject::QObject;

    // Servings are values that hold a FoodServing, as QuantityEditContext makes them.
    Q_INVOKABLE void start(const QVariantList &servings, const QVariant &serving, double quantity);

    QString text() const;
    static QString decimalPoint();
    bool isPristine() const { return (m_input.isPristine || m_input.isSelected) && !m_input.text.isEmpty(); }
    QString unitText() const;
    QString spokenText() const;
    bool canConfirm() const { return m_serving && m_input.parsedValue(); }
    const QString &question() const { return m_question; }
    QStringList servingNames() const;
    QString chosenName() const;

    Q_INVOKABLE void appendDigit(int digit);
    Q_INVOKABLE void appendSeparator(const QString &separator);
    Q_INVOKABLE bool appendFraction(const QString &fraction);
    Q_INVOKABLE void selectAll();
    Q_INVOKABLE void deleteLast();
    // The unit or serving whose name begins with the letters that were typed: "200g". False when there is
    // none.
    Q_INVOKABLE bool appendLetter(const QString &letter);
    Q_INVOKABLE void selectServing(int index);
    Q_INVOKABLE void confirm();

Q_SIGNALS:
    void started();
    void changed();
    void quantityChanged(const QVariant &serving, double quantity);
    void confirmed(const QVariant &serving, double quantity);

private:
    void set(const QuantityInput &input, const std::optional<FoodServing> &serving);
    std::optional<double> converted(const FoodServing &serving) const;

    QList<FoodServing> m_servings;
    std::optional<FoodServing> m_serving;
    QuantityInput m_input;
    QString m_letters;
    QString m_question;
};
