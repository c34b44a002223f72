#pragma once

#include <QQmlEngine>

// What somebody could say about the application.
struct OnboardingReview
{
    Q_GADGET
    QML_VALUE_TYPE(onboardingReview)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString author MEMBER author)
    Q_PROPERTY(QString body MEMBER body)

public:
    QString title;
    QString author;
    QString body;

    bool operator==(const OnboardingReview &) const = default;
};

class OnboardingReviews : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QList<OnboardingReview> all READ all CONSTANT)
public:
    using QObject::QObject;

    static QList<OnboardingReview> all()
    {
        return {{qtTrId("onboarding.reviews.review1.title"), qtTrId("onboarding.reviews.review1.author"),
                 qtTrId("onboarding.reviews.review1.body")},
                {qtTrId("onboarding.reviews.review2.title"), qtTrId("onboarding.reviews.review2.author"),
                 qtTrId("onboarding.reviews.review2.body")},
                {qtTrId("onboarding.reviews.review3.title"), qtTrId("onboarding.reviews.review3.author"),
                 qtTrId("onboarding.reviews.review3.body")}};
    }
};
