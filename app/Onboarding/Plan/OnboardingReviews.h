#pragma once

#include <QQmlEngine>

// What a user said about the application, or a note: a fact with a symbol, which nobody signs.
struct OnboardingReview
{
    Q_GADGET
    QML_VALUE_TYPE(onboardingReview)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(int stars MEMBER stars)
    Q_PROPERTY(QString symbol MEMBER symbol)

public:
    QString title;
    QString body;
    QString author;
    int stars = 0;
    QString symbol;

    bool operator==(const OnboardingReview &) const = default;
};

// The reviews of the file that NOMIVO_REVIEWS names, in the language of the texts; without any, three notes.
class OnboardingReviews : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<OnboardingReview> all READ all CONSTANT)
public:
    using QObject::QObject;

    static QList<OnboardingReview> all();
};
