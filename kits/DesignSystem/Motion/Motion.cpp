/*
 * Keeps the wish for less motion in step with the settings and turns springs into a duration and
 * an easing curve for animations.
 */
#include "Motion.h"

#include "Spring.h"
#include "system/Storage/Settings.h"

#include <QtMath>

namespace {

const QString reducedKey = QStringLiteral("reducedMotion");

SpringCurve curve(const Spring &spring)
{
    // Springs count in seconds, animations in whole milliseconds: 0.4 becomes 400.
    return {qRound(spring.duration() * 1000), spring.easing()};
}

} // namespace

Motion::Motion(QObject *parent) : QObject(parent)
{
    readSettings();
    connect(&Settings::shared(), &Settings::changed, this, [this](const QString &key) {
        if (key == reducedKey)
            readSettings();
    });
}

void Motion::setReduced(bool reduced)
{
    Settings::shared().set(reducedKey, reduced);
    // Reading back at once makes reduced() right on return; a further call finds no difference and
    // sends no second signal.
    readSettings();
}

bool Motion::isLessWanted()
{
    return Settings::shared().value(reducedKey).toBool();
}

void Motion::readSettings()
{
    const bool reduced = isLessWanted();
    if (reduced == m_reduced)
        return;
    m_reduced = reduced;
    Q_EMIT reducedChanged();
}

SpringCurve Motion::spring(qreal response, qreal damping, qreal velocity)
{
    return curve(Spring(response, damping, velocity));
}

SpringCurve Motion::springSettlingIn(qreal seconds, qreal damping, qreal velocity)
{
    return curve(Spring::settlingIn(seconds, damping, velocity));
}
