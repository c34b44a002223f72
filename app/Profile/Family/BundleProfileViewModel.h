#pragma once

#include "BundleHighlight.h"

#include "Managers/Trends/LiveTrendsDataSource.h"
#include "Views/TrendReloader.h"

// A measure over some days, for a chart with a sentence above it.
struct ProfileSeries
{
    Q_GADGET
    QML_VALUE_TYPE(profileSeries)
    Q_PROPERTY(QList<double> values MEMBER values)
    Q_PROPERTY(QStringList labels MEMBER labels)
    Q_PROPERTY(QStringList texts MEMBER texts)
    Q_PROPERTY(QString description MEMBER description)
    Q_PROPERTY(QVariant goal MEMBER goal) // none where there is no goal
    Q_PROPERTY(QString goalText MEMBER goalText)
    Q_PROPERTY(bool isEmpty MEMBER isEmpty)
    Q_PROPERTY(bool needsAccess MEMBER needsAccess)
public:
    QList<double> values;
    QStringList labels;
    QStringList texts;
    QString description;
    QVariant goal;
    QString goalText;
    bool isEmpty = true;
    bool needsAccess = false;

    bool operator==(const ProfileSeries &) const = default;
};

// The weight from the first day on.
struct ProfileWeight
{
    Q_GADGET
    QML_VALUE_TYPE(profileWeight)
    Q_PROPERTY(QList<double> values MEMBER values)
    Q_PROPERTY(QStringList labels MEMBER labels)
    Q_PROPERTY(QString current MEMBER current)
    Q_PROPERTY(QString unit MEMBER unit)
    Q_PROPERTY(QString start MEMBER start)
    Q_PROPERTY(QString goal MEMBER goal)
    Q_PROPERTY(QString caution MEMBER caution)
    Q_PROPERTY(QString tendency MEMBER tendency)
    Q_PROPERTY(QString tendencySymbol MEMBER tendencySymbol)
public:
    QList<double> values;
    QStringList labels;
    QString current;
    QString unit;
    QString start;
    QString goal;
    QString caution; // about the goal, or the weight
    QString tendency;
    QString tendencySymbol;

    bool operator==(const ProfileWeight &) const = default;
};

// The figures of the family's profile. Its weeks are the last seven days, and its averages count the days on
// which something was recorded, as the trends do.
class BundleProfileViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString weekLabel READ weekLabel NOTIFY changed)
    Q_PROPERTY(ProfileWeight weight READ weight NOTIFY changed)
    Q_PROPERTY(ProfileSeries steps READ steps NOTIFY changed)
    Q_PROPERTY(ProfileSeries water READ water NOTIFY changed)
    Q_PROPERTY(QList<BundleHighlight> highlights READ highlights NOTIFY changed)
    Q_PROPERTY(int selectedApp READ selectedApp NOTIFY changed) // a KoviApp

public:
    explicit BundleProfileViewModel(QObject *parent = nullptr);

    QString weekLabel() const { return m_weekLabel; }
    ProfileWeight weight() const { return m_weight; }
    ProfileSeries steps() const { return m_steps; }
    ProfileSeries water() const { return m_water; }
    QList<BundleHighlight> highlights() const { return m_highlights; }

    int selectedApp() const { return int(m_selectedApp); }

    Q_INVOKABLE void showHighlights(int app);
    Q_INVOKABLE static void requestAccess();

Q_SIGNALS:
    void changed();

private:
    void reload();

    const LiveTrendsDataSource m_source;
    TrendReloader m_reloader;
    QString m_weekLabel;
    ProfileWeight m_weight;
    ProfileSeries m_steps;
    ProfileSeries m_water;
    KoviApp m_selectedApp = KoviApp::nutrition;
    QList<BundleHighlight> m_highlights;
};
