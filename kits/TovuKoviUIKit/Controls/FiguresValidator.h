#pragma once

#include <QValidator>
#include <QtQml/qqmlregistration.h>

// Lets letters fall away, typed or copied: "45 min". What parts two numbers stays, or "1:30" and "1h30" would
// become 130.
class FiguresValidator : public QValidator
{
    Q_OBJECT
    QML_ELEMENT

public:
    using QValidator::QValidator;

    State validate(QString &input, int &cursor) const override;
};
