#pragma once

#include <QObject>
#include <optional>

class QDBusVariant;

// Whether the desktop is set to dark or to light, as its portal says: org.freedesktop.portal.Settings.
class DesktopAppearance : public QObject
{
    Q_OBJECT
public:
    explicit DesktopAppearance(QObject *parent = nullptr);

    // Nothing when the user prefers neither, or where no portal answers.
    std::optional<bool> isDark() const { return m_isDark; }

Q_SIGNALS:
    void changed();

private Q_SLOTS:
    void settingChanged(const QString &group, const QString &key, const QDBusVariant &value);

private:
    void take(const QVariant &value);

    std::optional<bool> m_isDark;
};
