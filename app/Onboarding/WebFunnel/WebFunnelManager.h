#pragma once

#include "TovuBurrowly/TovuBurrowlyService.h"

#include "system/Application/Shared.h"

#include <QObject>

// Brings over what somebody answered on the web before they installed the application, so that they need not
// answer again.
class WebFunnelManager : public QObject, public Shared<WebFunnelManager>
{
    Q_OBJECT
public:
    // With an unknown allergy everything else is stored, and it has to be asked for.
    enum class Result { done, unknownAllergy, noAnswers, failed };

    explicit WebFunnelManager(TovuBurrowlyServiceDescriptor &answers, QObject *parent = nullptr);

    // There are answers to fetch. Stays true.
    bool isLinked() const { return m_isLinked; }
    // At the first start: takes up what an earlier run left.
    void resume();
    // An address with somebody's id was opened.
    void take(const QString &appUserId);
    // Fetches somebody's answers again and again, for tests of the funnel; not in production.
    void replay(const QString &appUserId);

    // Stores everything or, when too little is known, nothing.
    void importProfile();

Q_SIGNALS:
    void linked();
    void imported(WebFunnelManager::Result result);

private:
    void link(const QString &appUserId);
    Result import(const TovuBurrowlyResult &answers) const;

    TovuBurrowlyServiceDescriptor &m_answers;
    QString m_replayed;
    bool m_isLinked = false;
};
