#pragma once

#include "system/Device/DesktopAppearance.h"

#include <QColor>
#include <QQmlPropertyMap>
#include <QtQml/qqmlregistration.h>

// The colours and the text size that the screens are drawn with: Theme.text.primary, Theme.brand.brand500,
// and the kit's palette as Theme.kit.gray9, Theme.kit["dark-8"], Theme.goals["blue-image"].
// All follow a switch between light and dark at once.
class Theme : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QQmlPropertyMap *brand MEMBER m_brand CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *default MEMBER m_default CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *background MEMBER m_background CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *border MEMBER m_border CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *text MEMBER m_text CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *semantic MEMBER m_semantic CONSTANT)
    // The colours of "semantic" for texts
    Q_PROPERTY(QQmlPropertyMap *ink MEMBER m_ink CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *solid MEMBER m_solid CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *surface MEMBER m_surface CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *orange MEMBER m_orange CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *blue MEMBER m_blue CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *kit MEMBER m_kit CONSTANT)
    Q_PROPERTY(QQmlPropertyMap *goals MEMBER m_goals CONSTANT)
    Q_PROPERTY(QColor favorite READ favorite NOTIFY darkChanged)
    // "automatic" follows the system, "light" and "dark" don't. Kept in the settings.
    Q_PROPERTY(QString appearance READ appearance WRITE setAppearance NOTIFY appearanceChanged)
    Q_PROPERTY(bool dark READ dark NOTIFY darkChanged)
    // For texts and lengths that follow the reader's text size in full. Kept in the settings.
    Q_PROPERTY(qreal textScale READ textScale WRITE setTextScale NOTIFY textScaleChanged)
    // The points by which every other text grows with it: small ones become readable, large ones stay within
    // their page.
    Q_PROPERTY(qreal textGrowth READ textGrowth NOTIFY textScaleChanged)
public:
    explicit Theme(QObject *parent = nullptr);

    QColor favorite() const;
    QString appearance() const { return m_appearance; }
    void setAppearance(const QString &appearance);
    bool dark() const { return m_dark; }
    qreal textScale() const { return m_textScale; }
    void setTextScale(qreal scale);
    qreal textGrowth() const;

    // A colour from a text as "#FF5817", "FFF" or, with the opacity first, "80FF0000".
    // Anything of another length is all but invisible.
    Q_INVOKABLE static QColor hex(const QString &text);

    bool eventFilter(QObject *watched, QEvent *event) override;

Q_SIGNALS:
    void appearanceChanged();
    void darkChanged();
    void textScaleChanged();

private:
    void readSettings();
    bool systemIsDark() const;
    void choose();
    void fill();

    QQmlPropertyMap *m_brand;
    QQmlPropertyMap *m_default;
    QQmlPropertyMap *m_background;
    QQmlPropertyMap *m_border;
    QQmlPropertyMap *m_text;
    QQmlPropertyMap *m_semantic;
    QQmlPropertyMap *m_status;
    QQmlPropertyMap *m_ink;
    QQmlPropertyMap *m_solid;
    QQmlPropertyMap *m_surface;
    QQmlPropertyMap *m_orange;
    QQmlPropertyMap *m_blue;
    QQmlPropertyMap *m_kit;
    QQmlPropertyMap *m_goals;
    QHash<QString, QQmlPropertyMap *> m_groups;
    DesktopAppearance m_desktop;
    QString m_appearance;
    bool m_dark = false;
    qreal m_textScale = 1;
};
