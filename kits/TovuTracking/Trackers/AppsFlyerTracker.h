/*
 * Takes reports through the tracker interface and also listens to the application's activation by
 * itself, for which it has to be a QObject. It owns its sink.
 */
#pragma once

#include "EventSink.h"
#include "Tracker.h"

#include <QObject>

// For attribution, which finds out what campaign brought an installation: conversions and advertisements.
class TovuAppsFlyerTracker : public QObject, public TovuTrackerBaseDescriptor
{
    Q_OBJECT
public:
    TovuAppsFlyerTracker(std::unique_ptr<EventSink> service, const QString &appStoreIdentifier);

    void setUserIdentifier(const std::optional<QString> &identifier) override { m_user = identifier; }
    void trackConversion(const QString &eventName) override;
    // The advertisement's identifier and format are not passed on.
    void trackAdRevenue(const TovuTrackingAdRevenueEvent &event,
                        const std::optional<QJsonObject> &parameters) override;
    void trackAdDisplayed() override;

private:
    void send(QJsonObject entry);

    std::unique_ptr<EventSink> m_service;
    QString m_appStoreIdentifier;
    // Goes into each entry sent while it is set, the starts included.
    std::optional<QString> m_user;
};
