#pragma once

#include "RecapStore.h"

#include "Views/TrendReloader.h"

#include <QQmlEngine>

// A week of the list of recaps.
struct EarlierRecap
{
    Q_GADGET
    QML_VALUE_TYPE(earlierRecap)
    Q_PROPERTY(QDate weekStart MEMBER weekStart)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(bool isNew MEMBER isNew)
    Q_PROPERTY(bool isViewed MEMBER isViewed)

public:
    QDate weekStart;
    QString label; // "Oct 5–11"
    bool isNew = false;
    bool isViewed = false;
};

// The recap that home and profile share: of last week, from six in the morning after it. It follows the
// user's records and the clock.
class HomeRecapModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // None until the feature is on.
    Q_PROPERTY(RecapStore *store READ store NOTIFY storeChanged)
    Q_PROPERTY(bool available READ isAvailable NOTIFY availableChanged)
    // All weeks before it in which something was logged, the latest first.
    Q_PROPERTY(QList<EarlierRecap> earlier READ earlier NOTIFY earlierChanged)
    // Nobody has told the user yet what a weekly recap is, and there is one.
    Q_PROPERTY(bool isFeatureNew READ isFeatureNew NOTIFY storeChanged)

public:
    explicit HomeRecapModel(QObject *parent = nullptr);

    RecapStore *store() const { return m_store.get(); }
    bool isAvailable() const;

    QList<EarlierRecap> earlier() const;
    // The recap of one of them, to be read; the caller shows it.
    Q_INVOKABLE RecapStore *openEarlier(const QDate &weekStart);
    bool isFeatureNew() const;
    Q_INVOKABLE void markFeatureSeen();

Q_SIGNALS:
    void storeChanged();
    void availableChanged();
    void earlierChanged();
    // A new recap came while the application was in use.
    void released();

private:
    void load();
    void waitForRelease();

    std::unique_ptr<RecapStore> m_store;
    std::unique_ptr<RecapStore> m_earlier; // that was opened last
    TrendReloader m_reloader;
    QTimer m_release;
};
