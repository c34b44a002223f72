/*
 * Keeps the property maps that QML reads its colours from filled with the light or the dark
 * shades, and follows the stored appearance and text scale. A changed setting runs readSettings(),
 * a changed desktop appearance or application palette runs choose(), and readSettings() ends up in
 * choose() as well. Only when the darkness flips does choose() call fill(), which overwrites the
 * values in the same map objects, so bindings to them follow. hex() stands apart and needs none of
 * this state.
 */
#include "Theme.h"

#include "ColorTable.h"
#include "DesignSystem/Buttons/ButtonKeys.h"
#include "system/Storage/Settings.h"

#include <QEvent>
#include <QGuiApplication>
#include <QPalette>

namespace {

const QString appearanceKey = QStringLiteral("appearance");
const QString textScaleKey = QStringLiteral("textScale");
const QString light = QStringLiteral("light");
const QString darkName = QStringLiteral("dark");
const QString automatic = QStringLiteral("automatic");
constexpr qreal smallestText = 0.8;
constexpr qreal largestText = 1.6;
constexpr qreal pointsPerScale = 8;

} // namespace

Theme::Theme(QObject *parent)
    : QObject(parent), m_brand(new QQmlPropertyMap(this)), m_default(new QQmlPropertyMap(this)),
      m_background(new QQmlPropertyMap(this)), m_border(new QQmlPropertyMap(this)),
      m_text(new QQmlPropertyMap(this)), m_semantic(new QQmlPropertyMap(this)),
      m_status(new QQmlPropertyMap(this)), m_ink(new QQmlPropertyMap(this)),
      m_solid(new QQmlPropertyMap(this)), m_surface(new QQmlPropertyMap(this)),
      m_orange(new QQmlPropertyMap(this)), m_blue(new QQmlPropertyMap(this)),
      m_kit(new QQmlPropertyMap(this)), m_goals(new QQmlPropertyMap(this))
{
    // The keys have to cover the groups of ColorTable::tokens() and the prefixes of the kit's
    // names, since fill() uses what it finds here unchecked. m_kit is missing because names
    // without a prefix go there directly.
    m_groups = {{QStringLiteral("brand"), m_brand},
                {QStringLiteral("default"), m_default},
                {QStringLiteral("background"), m_background},
                {QStringLiteral("border"), m_border},
                {QStringLiteral("text"), m_text},
                {QStringLiteral("semantic"), m_semantic},
                {QStringLiteral("semantic.status"), m_status},
                {QStringLiteral("ink"), m_ink},
                {QStringLiteral("solid"), m_solid},
                {QStringLiteral("surface"), m_surface},
                {QStringLiteral("orange"), m_orange},
                {QStringLiteral("blue"), m_blue},
                {QStringLiteral("Goals"), m_goals}};
    // A map within a map makes Theme.semantic.status.success work. It is inserted once; later only
    // its contents change.
    m_semantic->insert(QStringLiteral("status"), QVariant::fromValue<QObject *>(m_status));
    m_appearance = automatic;
    m_dark = systemIsDark();
    readSettings();
    // choose() fills only when m_dark changes, so without this call the maps would stay empty if
    // the settings agree with the system.
    fill();
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &key) {
        if (key == appearanceKey || key == textScaleKey)
            readSettings();
    });
    connect(&m_desktop, &DesktopAppearance::changed, this, &Theme::choose);
    qGuiApp->installEventFilter(this);
    qGuiApp->installEventFilter(new ButtonKeys(this));
}

QColor Theme::favorite() const
{
    return ColorTable::named(u"favorite", m_dark);
}

// A signal from the settings may run readSettings() too; whichever run comes second finds nothing
// changed.
void Theme::setAppearance(const QString &appearance)
{
    Settings::shared().set(appearanceKey, appearance);
    readSettings();
}

void Theme::setTextScale(qreal scale)
{
    Settings::shared().set(textScaleKey, scale);
    readSettings();
}

qreal Theme::textGrowth() const
{
    return qRound((m_textScale - 1) * pointsPerScale);
}

bool Theme::eventFilter(QObject *watched, QEvent *event)
{
    // The filter sees the events of all objects in the application, hence the check. It swallows
    // none of them.
    if (watched == qGuiApp && event->type() == QEvent::ApplicationPaletteChange)
        choose();
    return QObject::eventFilter(watched, event);
}

void Theme::readSettings()
{
    const QString stored = Settings::shared().value(appearanceKey).toString();
    // A missing or unknown value counts as automatic.
    const QString appearance = stored == light || stored == darkName ? stored : automatic;
    if (appearance != m_appearance) {
        m_appearance = appearance;
        Q_EMIT appearanceChanged();
    }
    choose();

    const qreal wanted = Settings::shared().value(textScaleKey, 1).toReal();
    // The limits apply on reading, not on storing: a stored 2 is used as 1.6, and NaN or infinity
    // as 1.
    const qreal scale = qIsFinite(wanted) ? qBound(smallestText, wanted, largestText) : 1;
    if (!qFuzzyCompare(scale, m_textScale)) {
        m_textScale = scale;
        Q_EMIT textScaleChanged();
    }
}

bool Theme::systemIsDark() const
{
    // If the desktop gives no answer, a window colour in the darker half of 0 to 255 counts as
    // dark.
    return m_desktop.isDark().value_or(QGuiApplication::palette().color(QPalette::Window).lightness() < 128);
}

void Theme::choose()
{
    const bool dark = m_appearance == automatic ? systemIsDark() : m_appearance == darkName;
    if (dark == m_dark)
        return;
    // fill() reads m_dark, and listeners to darkChanged() expect the new colours, so this order
    // matters.
    m_dark = dark;
    fill();
    Q_EMIT darkChanged();
}

void Theme::fill()
{
    for (const ColorTable::Token &token : ColorTable::tokens()) {
        QColor color = ColorTable::named(QString::fromLatin1(token.color), m_dark);
        // Setting the alpha at 1 as well would make translucent colours such as "glass" opaque.
        if (token.opacity < 1)
            color.setAlphaF(float(token.opacity));
        m_groups.value(QString::fromLatin1(token.group))->insert(QString::fromLatin1(token.token), color);
    }
    for (const ColorTable::NamedColor &color : ColorTable::kitColors()) {
        const QString name = QString::fromLatin1(color.name);
        const QString group = name.section(u'/', 0, -2);
        QQmlPropertyMap *target = group.isEmpty() ? m_kit : m_groups.value(group);
        target->insert(name.section(u'/', -1), QColor::fromRgba(m_dark ? color.dark : color.light));
    }
}

QColor Theme::hex(const QString &text)
{
    qsizetype first = 0;
    qsizetype last = text.size();
    // Drops signs and spaces at both ends, so " #FF5817 " leaves "FF5817".
    while (first < last && !text.at(first).isLetterOrNumber() && !text.at(first).isMark())
        ++first;
    while (last > first && !text.at(last - 1).isLetterOrNumber() && !text.at(last - 1).isMark())
        --last;
    const QStringView digits = QStringView(text).mid(first, last - first);

    quint64 value = 0;
    const bool prefixed = digits.startsWith(QLatin1String("0x"), Qt::CaseInsensitive);
    for (const QChar character : digits.mid(prefixed ? 2 : 0)) {
        bool isDigit = false;
        const uint digit = QStringView(&character, 1).toUInt(&isDigit, 16);
        // Reading stops at the first character that is no hex digit, but the length below still
        // counts it: "12G" has the value 0x12 and becomes 0, 17, 34.
        if (!isDigit)
            break;
        value = value << 4 | digit;
    }
    const auto byte = [value](int shift) { return int(value >> shift & 0xff); };
    // Times 17 doubles a hex digit: 0xF becomes 255 and 0x8 becomes 136, which is 0x88.
    const auto nibble = [value](int shift) { return int(value >> shift & 0xf) * 17; };
    switch (digits.size()) {
    case 3:
        return QColor(nibble(8), nibble(4), nibble(0));
    case 6:
        return QColor(byte(16), byte(8), byte(0));
    case 8:
        // The opacity stands in the highest byte: "80FF0000" is red with an alpha of 128.
        return QColor(byte(16), byte(8), byte(0), byte(24));
    default:
        return QColor(1, 1, 0, 1);
    }
}
