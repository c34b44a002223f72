#pragma once

#include "WeeklyRecap/Store/HomeRecapModel.h"
#include "WeeklyRecap/Week/MockProfile.h"

// For testers: any made-up person's recap, or the user's own, in every setting. Nothing of it is kept but the
// choices.
class RecapDebugModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RecapStore *store READ store NOTIFY storeChanged)
    Q_PROPERTY(QVariantList profiles READ profiles CONSTANT) // id, name, summary
    Q_PROPERTY(QString profile READ profile WRITE setProfile NOTIFY storeChanged)
    Q_PROPERTY(bool isUnitedStates READ isUnitedStates WRITE setUnitedStates NOTIFY storeChanged)
    Q_PROPERTY(bool isStory READ isStory WRITE setStory NOTIFY storeChanged)
    Q_PROPERTY(bool isLive READ isLive WRITE setLive NOTIFY storeChanged)
    Q_PROPERTY(bool isPreview READ isPreview WRITE setPreview NOTIFY rulesChanged)
    Q_PROPERTY(bool showsWeight READ showsWeight WRITE setShowsWeight NOTIFY rulesChanged)
    Q_PROPERTY(bool isOffline READ isOffline WRITE setOffline NOTIFY rulesChanged)
    Q_PROPERTY(int weekLoggedDays READ weekLoggedDays WRITE setWeekLoggedDays NOTIFY rulesChanged)
    // The week before, which a made-up person has opened or not
    Q_PROPERTY(RowsModel *earlier READ earlier CONSTANT)
    // How the made-up person eats: label and value
    Q_PROPERTY(QVariantList habits READ habits NOTIFY storeChanged)
    // Label, value, and whether it stands out
    Q_PROPERTY(QVariantList rules READ rules NOTIFY rulesChanged)
    // Kind, title, reason, and whether the page is shown
    Q_PROPERTY(QVariantList screens READ screens NOTIFY rulesChanged)

public:
    explicit RecapDebugModel(QObject *parent = nullptr);

    RecapStore *store() const { return m_store.get(); }
    static QVariantList profiles();
    QString profile() const;
    void setProfile(const QString &id) { choose("profile", id); }
    bool isUnitedStates() const;
    void setUnitedStates(bool us) { choose("region", us ? QStringLiteral("us") : QStringLiteral("eu")); }
    bool isStory() const;
    void setStory(bool story) { choose("nav", story ? QStringLiteral("story") : QStringLiteral("swipe")); }
    bool isLive() const;
    void setLive(bool live) { choose("live", live); }

    bool isPreview() const { return m_options.starter == WeeklyRecap::StarterVariant::b; }
    void setPreview(bool preview);
    bool showsWeight() const { return m_options.showsWeight; }
    void setShowsWeight(bool shows);
    bool isOffline() const { return m_options.isOffline; }
    void setOffline(bool offline);

    int weekLoggedDays() const { return m_store->weekLoggedDays(); }
    void setWeekLoggedDays(int days);

    RowsModel *earlier() { return &m_earlier; }
    // Its recap, to be read. It tells the same week once more.
    Q_INVOKABLE RecapStore *openEarlier(const QDate &weekStart);

    QVariantList habits() const;
    QVariantList rules() const;
    QVariantList screens() const;

    // From this page on, else where the recap stands.
    Q_INVOKABLE void open(bool replay, const QString &page = {});
    Q_INVOKABLE void reset() { reload(); }

Q_SIGNALS:
    void storeChanged();
    void rulesChanged();

private:
    void choose(const char *key, const QVariant &value);
    void reload();
    void apply();
    void listEarlier(bool isNew);

    std::unique_ptr<RecapStore> m_store;
    Rows<EarlierRecap> m_earlier{"recap"};
    RecapStore::Options m_options;
};
