/*
 * Ends the program at the first frame that meets a condition: for the splash screen a frame is
 * enough, for home the item named "content" must have children and none still loading.
 */
#include "FirstFrame.h"

#include "DesignSystem/Capture/ShownFrame.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <algorithm>

namespace {

// Images and loaders tell it in the same way.
bool isLoading(const QQuickItem *item)
{
    constexpr int loading = 2;
    const QList<QQuickItem *> children = item->childItems();
    // 2 is Loading for both Image and Loader. An item without a status reads as 0 and a failed one
    // as 3, so neither holds home back.
    return item->property("status").toInt() == loading ||
           std::any_of(children.begin(), children.end(), isLoading);
}

} // namespace

std::optional<FirstFrame::Of> FirstFrame::named(const QString &name)
{
    if (name == QLatin1StringView("splash"))
        return Of::splash;
    if (name == QLatin1StringView("home"))
        return Of::home;
    return {};
}

void FirstFrame::quitWith(Of what, QQuickWindow *window)
{
    const auto isThere = [what, window] {
        if (what == Of::splash)
            return true;
        const auto *content = window->findChild<QQuickItem *>(QStringLiteral("content"));
        return !content->childItems().isEmpty() && !isLoading(content);
    };
    // _Exit runs no destructors or exit handlers, so tearing down adds nothing to the measured
    // time.
    ShownFrame::await(window, isThere, [] { std::_Exit(0); });
}
