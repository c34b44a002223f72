#pragma once

#include "Stage.h"

class LocalBackend;

// Ways through the application that pass every screen there is, and press what opens something on it. A new
// screen joins one that passes by, or gets one of its own.
namespace Ways {

struct Way
{
    const char *name;
    QString steps;
};
const QList<Way> &list();
// The same as rows for a test, with the column "way".
void all();

// What has to be there before somebody can go that way. It lives as long as the Stage.
class Surroundings
{
public:
    explicit Surroundings(const QString &way);
    ~Surroundings();
    Q_DISABLE_COPY_MOVE(Surroundings)

    StageSetting setting{.profile = QStringLiteral("S1")};
    QSize size{393, 852};

private:
    QTemporaryDir m_folder;
    std::unique_ptr<LocalBackend> m_photos;
};

enum class By { Mouse, Keyboard };

// From home. `look` is called there and after each step.
void walk(Stage &stage, const QString &way, const std::function<void(const QString &step)> &look,
          By hand = By::Mouse);
// The questionnaire alone in a window, as a scene. Its root shows the "flow" that it's given.
inline constexpr auto questionnaire = R"(import Nomivo.Onboarding
    Item {
        property OnboardingCoordinatorViewModel flow
        property string appearance
        onAppearanceChanged: Theme.appearance = appearance
        Loader {
            anchors.fill: parent
            focus: true
            active: parent.flow
            sourceComponent: OnboardingCoordinatorView { viewModel: parent.parent.flow }
        }
        ToastHost { }
    })";
// Every page of the questionnaire, and all stories, each alone in the window. The stage is one of a first
// start.
void questions(Stage &stage, const QSize &size, const std::function<void(const QString &page)> &look);
void stories(Stage &stage, const QSize &size, const std::function<void(const QString &story)> &look);

} // namespace Ways
