#pragma once

#include "TovuKoviUIKit/Navigation/NavigationPath.h"
#include "Views/Routes/SheetCoordinator.h"

// Where somebody is in the settings: the category beside which its page stands in a wide window, the pages
// above it, and the sheet over all of them. The same in both layouts, so that a window can change its width.
class SettingsCoordinator : public SheetCoordinator
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(Category category READ category WRITE setCategory NOTIFY categoryChanged)
    Q_PROPERTY(QList<int> categories READ categories CONSTANT)
    Q_PROPERTY(NavigationPath *path READ path CONSTANT)

public:
    enum Category { Plan, Goals, EatingPreferences, Application, Support, Other };
    Q_ENUM(Category)
    // What lies behind a row.
    enum Page { ProfileDetails, MeasurementUnits, ThisDevice };
    Q_ENUM(Page)

    explicit SettingsCoordinator(QObject *parent = nullptr);

    Category category() const { return m_category; }
    // Leaves the pages of the category before.
    void setCategory(Category category);
    static QList<int> categories();
    NavigationPath *path() { return &m_path; }

    // With its category, to which one comes back from it.
    Q_INVOKABLE void open(SettingsCoordinator::Page page);

    Q_INVOKABLE static QString categoryTitle(int category);
    Q_INVOKABLE static QString pageTitle(int page);

Q_SIGNALS:
    void categoryChanged();

private:
    Category m_category = Plan;
    NavigationPath m_path;
};
