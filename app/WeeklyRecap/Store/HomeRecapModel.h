#pragma once

#include "RecapStore.h"

#include "Views/TrendReloader.h"

#include <QQmlEngine>

// The recap behind one of its entry points: of last week, from six in the morning after it. It follows the
// user's records and the clock, and what happens at the other entry point.
class HomeRecapModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    // None until the feature is on.
    Q_PROPERTY(RecapStore *store READ store NOTIFY storeChanged)
    Q_PROPERTY(bool available READ isAvailable NOTIFY availableChanged)
    // Screens that nobody sees follow when they are shown.
    Q_PROPERTY(bool active READ isActive WRITE setActive NOTIFY activeChanged)
    // Last week's week, for the list of recaps: "Oct 5–11"; empty when there was none.
    Q_PROPERTY(QString previousLabel READ previousLabel NOTIFY previousChanged)
    Q_PROPERTY(bool isPreviousNew READ isPreviousNew NOTIFY previousChanged)
    // Nobody has told the user yet what a weekly recap is, and there is one.
    Q_PROPERTY(bool isFeatureNew READ isFeatureNew NOTIFY storeChanged)

public:
    explicit HomeRecapModel(QObject *parent = nullptr);
    ~HomeRecapModel() override;

    RecapStore *store() const { return m_store.get(); }
    bool isAvailable() const;
    bool isActive() const { return m_reloader.isActive(); }
    void setActive(bool active);

    QString previousLabel() const;
    bool isPreviousNew() const;
    // The recap of the week before, to be read; the caller shows it.
    Q_INVOKABLE RecapStore *openPrevious();
    bool isFeatureNew() const;
    Q_INVOKABLE void markFeatureSeen();

Q_SIGNALS:
    void storeChanged();
    void availableChanged();
    void activeChanged();
    void previousChanged();
    // A new recap came while the application was in use.
    void released();

private:
    void load();
    void waitForRelease();

    std::unique_ptr<RecapStore> m_store;
    std::unique_ptr<RecapStore> m_previous;
    TrendReloader m_reloader;
    QTimer m_release;
};
