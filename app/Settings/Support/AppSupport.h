#pragma once

#include "SupportTopic.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// The maker's addresses that the settings open. Each is a setting of the installation; where one is missing
// there is nothing to open, except for help and privacy, which have pages here.
class AppSupport : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // The survey: once for each user who has something to say, in the language in which it asks.
    Q_PROPERTY(bool shouldShowFeedback READ shouldShowFeedback NOTIFY shouldShowFeedbackChanged)

public:
    enum Page { HelpCenter, Contact, Feedback, PrivacyPolicy, TermsOfUse };
    Q_ENUM(Page)

    explicit AppSupport(QObject *parent = nullptr);

    static bool shouldShowFeedback();

    Q_INVOKABLE static bool has(AppSupport::Page page);
    // What a page here says; nothing where none is needed. What the desktop lacks isn't spoken of.
    Q_INVOKABLE static QList<SupportTopic> topics(AppSupport::Page page, bool hasTray = false);
    Q_INVOKABLE void open(AppSupport::Page page);

Q_SIGNALS:
    void shouldShowFeedbackChanged();
    // No program took the address.
    void failed(const QString &title, const QString &message);

private:
    void finish(Page page, const QUrl &link, bool isOpened);
};
