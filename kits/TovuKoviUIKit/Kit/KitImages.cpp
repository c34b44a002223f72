/*
 * Finds the symbol and the two colours that go with the name of an image. The table is built on
 * first use from the activities and apps and stays as it is.
 */
#include "KitImages.h"

#include "DesignSystem/Colors/ColorTable.h"
#include "ValueLooks.h"

#include <map>

namespace {

const std::map<QString, KitImageLook> &looks()
{
    static const std::map<QString, KitImageLook> all = [] {
        std::map<QString, KitImageLook> found;
        const auto add = [&found](const QString &image, const QString &symbol, const QList<QColor> &colors) {
            // The first entry for a name stays, so the order of the calls below matters. A single
            // colour serves as both ends; the list must not be empty.
            found.try_emplace(image, KitImageLook{symbol, colors.front(), colors.back()});
        };
        add(backgroundImage(WorkoutOrigin::koviApp(KoviApp::fitness)),
            KoviKit::icon(WorkoutActivityType::functionalStrengthTraining),
            gradientColors(WorkoutOrigin::koviApp(KoviApp::fitness)));
        // Comes before the loop so that an activity sharing this image can't give it another look.
        // An unknown name falls back on this entry.
        add(KoviKit::backgroundImage(WorkoutActivityType::other), KoviKit::icon(WorkoutActivityType::other),
            KoviKit::gradientColors(WorkoutActivityType::other));
        for (const WorkoutActivityType type : allCases<WorkoutActivityType>())
            add(KoviKit::backgroundImage(type), KoviKit::icon(type), KoviKit::gradientColors(type));
        for (const KoviApp app : allCases<KoviApp>())
            add(KoviKit::logo(app), KoviKit::logo(app), {ColorTable::named(KoviKit::colorName(app), false)});
        return found;
    }();
    return all;
}

} // namespace

KitImageLook KitImages::look(const QString &name)
{
    const auto found = looks().find(name);
    return found != looks().end() ? found->second
                                  : looks().at(KoviKit::backgroundImage(WorkoutActivityType::other));
}

QStringList KitImages::names()
{
    QStringList names;
    for (const auto &[name, look] : looks())
        names.append(name);
    return names;
}
