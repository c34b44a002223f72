#pragma once

#include <QQmlEngine>

// One page of a story. What is empty isn't shown.
struct OnboardingStoryPage
{
    Q_GADGET
    QML_VALUE_TYPE(onboardingStoryPage)
    Q_PROPERTY(QString picture MEMBER picture) // in place of the emoji
    Q_PROPERTY(QString emoji MEMBER emoji)
    Q_PROPERTY(QString kicker MEMBER kicker)
    Q_PROPERTY(bool isWarning MEMBER isWarning)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString body MEMBER body)
    Q_PROPERTY(bool hasScale MEMBER hasScale)
    Q_PROPERTY(QVariantList bullets READ bulletList)
    Q_PROPERTY(QString calloutEmoji MEMBER calloutEmoji)
    Q_PROPERTY(QString callout MEMBER callout)
    Q_PROPERTY(QString bodyFooter MEMBER bodyFooter)

public:
    struct Bullet
    {
        QString tag = {};
        bool isWarning = false;
        QString title = {};
        QString subtitle = {};

        bool operator==(const Bullet &) const = default;
    };

    QVariantList bulletList() const;
    bool operator==(const OnboardingStoryPage &) const = default;

    QString picture;
    QString emoji;
    QString kicker;
    bool isWarning = false;
    QString title;
    QString body;
    bool hasScale = false; // of the body mass index
    QList<Bullet> bullets;
    QString calloutEmoji;
    QString callout; // with "**" around what matters most
    QString bodyFooter;
};

// A few pages that explain one thing.
struct OnboardingStory
{
    Q_GADGET
    QML_VALUE_TYPE(onboardingStory)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QList<OnboardingStoryPage> pages MEMBER pages)

public:
    bool operator==(const OnboardingStory &) const = default;

    QString title;
    QList<OnboardingStoryPage> pages;
};

class OnboardingStories : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Where one band of the body mass index ends and the next begins
    Q_PROPERTY(QStringList bodyMassLimits READ bodyMassLimits CONSTANT)
public:
    using QObject::QObject;

    static QStringList bodyMassLimits();
    static QStringList names();
    // In the user's language. Any other name tells the story of losing weight.
    Q_INVOKABLE static OnboardingStory story(const QString &name);
};
