#pragma once

#include "RecapStore.h"

#include "Views/TrendReloader.h"

#include <QQmlEngine>

// A week of the list of recaps.
struct EarlierRecap
{
    Q_GADGET
    QML_VALUE_TYPE(earlierRecap)
    Q_PROPERTY(QDate weekStart MEMBER id)
    Q_PROPERTY(QString label MEMBER label)
    Q_PROPERTY(bool isNew MEMBER isNew)
    Q_PROPERTY(bool isViewed MEMBER isViewed)

public:
    QDate id;      // the first day
    QString label; // "Oct 5–11", "Oct 5–11, 2025"
    bool isNew = false;
    bool isViewed = false;

    bool operator==(const EarlierRecap &) const = default;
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
    Q_PROPERTY(RowsModel *earlier READ earlier CONSTANT)
    // Nobody has told the user yet what a weekly recap is, and there is one.
    Q_PROPERTY(bool isFeatureNew READ isFeatureNew NOTIFY storeChanged)

public:
    explicit HomeRecapModel(QObject *parent = nullptr);

    RecapStore *store() const { return m_store.get(); }
    bool isAvailable() const;

    RowsModel *earlier();
    // The recap of one of them, to be read; the caller shows it, if it has anything to tell.
    Q_INVOKABLE RecapStore *openEarlier(const QDate &weekStart);
    bool isFeatureNew() const;
    Q_INVOKABLE void markFeatureSeen();

Q_SIGNALS:
    void storeChanged();
    void availableChanged();
    // A new recap came while the application was in use.
    void released();

private:
    void load();
    void loadEarlier();
    QList<EarlierRecap> earlierWeeks() const;
    void waitForRelease();

    std::unique_ptr<RecapStore> m_store;
    std::unique_ptr<RecapStore> m_earlier; // that was opened last
    Rows<EarlierRecap> m_earlierWeeks{"recap"};
    bool m_listsEarlier = false; // since somebody asked for them
    TrendReloader m_reloader;
    QTimer m_release;
};
