#pragma once

#include "DebugHost.h"

#include "TovuDebug/ComponentBuilder.h"

#include <QObject>

// The application's own pages of the debug menu. Each reads the fixed values of its rows when it is built.

// Mock profiles, the stored body, the explained day, and emptying the daily records.
class ProfileDebugService : public TovuDebugDebuggableModuleDescriptor
{
public:
    explicit ProfileDebugService(DebugHost host) : m_host(std::move(host)) {}
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("👤"); }

private:
    std::shared_ptr<TovuDebugComponentBuilder> mockProfileSection() const;
    DebugHost m_host;
};

// The questionnaire once more.
class OnboardingDebugService : public TovuDebugDebuggableModuleDescriptor
{
public:
    explicit OnboardingDebugService(DebugHost host) : m_host(std::move(host)) {}
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("🚪"); }

private:
    void resetOnboarding() const;
    DebugHost m_host;
};

// Celebrations without an achievement.
class GoalsDebugService : public TovuDebugDebuggableModuleDescriptor
{
public:
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("🎯"); }
};

// Which week the trends look at.
class TrendsDebugService : public QObject, public TovuDebugDebuggableModuleDescriptor
{
    Q_OBJECT
public:
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("📈"); }

Q_SIGNALS:
    void periodChanged();
};

// The calendar on any day, whatever the date.
class AdventCalendarDebugService : public QObject, public TovuDebugDebuggableModuleDescriptor
{
    Q_OBJECT
public:
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("🎁"); }

Q_SIGNALS:
    void simulationChanged();

private:
    void setSimulatedDay(int day);
    void shiftSimulatedDay(int by);
    static void showDailyGift();
};

// The weekly recap's flag, its progress, and its own debug view.
class WeeklyRecapDebugService : public TovuDebugDebuggableModuleDescriptor
{
public:
    explicit WeeklyRecapDebugService(DebugHost host) : m_host(std::move(host)) {}
    std::shared_ptr<TovuDebugComponentBuilder> debugComponentsBuilder() override;
    QString moduleEmoji() const override { return QStringLiteral("📅"); }

private:
    DebugHost m_host;
};
