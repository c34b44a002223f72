#pragma once

#include <QString>
#include <optional>

// What the quantity keypad has typed so far: "150", "1,5", "3/4" or "1 1/2". The comma is the same in every
// region. Until it is touched, the first key replaces the quantity that it began with.
struct QuantityInput
{
    QString text;
    bool isPristine = false;
    bool isSelected = false; // by the user: any key replaces it

    QuantityInput() = default;
    explicit QuantityInput(double quantity);

    // Above 0, or none.
    std::optional<double> parsedValue() const;

    void appendDigit(int digit);
    void appendSeparator(QChar separator); // "," or "/", of which there is one at most, or a blank
    bool appendFraction(QChar fraction);   // "½"; false when it is none
    void deleteLast();

    bool operator==(const QuantityInput &) const = default;

private:
    bool begins();
};
