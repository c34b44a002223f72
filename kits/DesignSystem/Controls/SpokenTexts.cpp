#include "SpokenTexts.h"

#include "DesignSystem/Skeleton/Skeleton.h"

#include <QGuiApplication>
#include <QQmlContext>
#include <QQmlProperty>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTextDocumentFragment>

namespace {

constexpr const char *namedPage = "namedPage"; // by this heading

// What QML says of an item with Accessible, if anything.
QObject *saidOf(const QQuickItem *item)
{
    for (QObject *child : item->children()) {
        if (child->inherits("QQuickAccessibleAttached"))
            return child;
    }
    return nullptr;
}

bool isFrame(QAccessible::Role role)
{
    switch (role) {
    case QAccessible::NoRole:
    case QAccessible::Client:
    case QAccessible::Pane:
    case QAccessible::Grouping:
    case QAccessible::List:
    case QAccessible::Table:
    case QAccessible::Dialog:
    case QAccessible::Window:
    case QAccessible::PopupMenu:
    case QAccessible::PageTabList:
        return true;
    default:
        return false;
    }
}

// A control, or another piece around the text, says these words already.
bool isSaidAround(const QQuickItem *text, const QString &words)
{
    for (QQuickItem *around = text->parentItem(); around; around = around->parentItem()) {
        const QObject *said = saidOf(around);
        if (!said || said->property("ignored").toBool())
            continue;
        const QAccessibleInterface *place = QAccessible::queryAccessibleInterface(around);
        if (place && !isFrame(place->role()) &&
            (place->text(QAccessible::Name) + u' ' + place->text(QAccessible::Description))
                .contains(words, Qt::CaseInsensitive))
            return true;
    }
    return false;
}

// Readers say all labels of a page when the keyboard comes to it. That is right for a question, and too much
// for a page that one looks through: there, and inside controls, texts wait to be asked for.
bool isSaidUnasked(const QQuickItem *item)
{
    for (QQuickItem *around = item->parentItem(); around; around = around->parentItem()) {
        const QObject *said = saidOf(around);
        if (!said || said->property("ignored").toBool())
            continue;
        const QAccessibleInterface *place = QAccessible::queryAccessibleInterface(around);
        if (!place || place->role() == QAccessible::Client)
            continue;
        return place->role() == QAccessible::Pane || place->role() == QAccessible::Dialog;
    }
    return true;
}

// The page around a heading, if it isn't called something already.
QObject *pageWithoutName(const QQuickItem *heading)
{
    for (const QQuickItem *around = heading->parentItem(); around; around = around->parentItem()) {
        QObject *said = saidOf(around);
        const int role = said ? said->property("role").toInt() : QAccessible::NoRole;
        if (role == QAccessible::Pane || role == QAccessible::Grouping)
            return said->property("name").toString().isEmpty() ? said : nullptr;
    }
    return nullptr;
}

QString wordsOf(const QQuickItem *text)
{
    const QString words = text->property("text").toString();
    const int format = text->property("textFormat").toInt();
    const bool isMarkedUp = format == Qt::AutoText ? Qt::mightBeRichText(words) : format != Qt::PlainText;
    return isMarkedUp ? QTextDocumentFragment::fromHtml(words).toPlainText() : words;
}

} // namespace

SpokenTexts::SpokenTexts(QObject *parent) : QObject(parent)
{
    QAccessible::installActivationObserver(this);
    if (QAccessible::isActive())
        accessibilityActiveChanged(true);
}

SpokenTexts::~SpokenTexts()
{
    QAccessible::removeActivationObserver(this);
}

void SpokenTexts::accessibilityActiveChanged(bool active)
{
    qGuiApp->removeEventFilter(this);
    if (!active)
        return;
    qGuiApp->installEventFilter(this);
    const QWindowList windows = qGuiApp->allWindows();
    for (const QWindow *window : windows) {
        if (const auto *quick = qobject_cast<const QQuickWindow *>(window))
            watch(quick->contentItem());
    }
}

bool SpokenTexts::eventFilter(QObject *watched, QEvent *event)
{
    if (event->type() == QEvent::Expose) {
        if (const auto *window = qobject_cast<QQuickWindow *>(watched))
            watch(window->contentItem());
    }
    return false;
}

void SpokenTexts::watch(QQuickItem *item)
{
    if (!connect(item, &QQuickItem::childrenChanged, this, &SpokenTexts::lookInto, Qt::UniqueConnection))
        return; // seen before
    QObject *said = saidOf(item);
    if (said && said->property("role").toInt() == QAccessible::Heading)
        callPageAfter(said);
    if (said && said->property("role").toInt() == QAccessible::StaticText) {
        if (isSaidAround(item, said->property("name").toString()))
            said->setProperty("ignored", true);
        else if (!isSaidUnasked(item))
            said->setProperty("role", QAccessible::Paragraph);
    }
    if (item->inherits("QQuickText")) {
        // Whoever says something of itself knows best.
        if (said && (said->property("ignored").toBool() || !said->property("name").toString().isEmpty()))
            return;
        connect(item, SIGNAL(textChanged(QString)), this, SLOT(follow()));
        if (const Skeleton *skeleton = Skeleton::of(item))
            connect(skeleton, &Skeleton::shownChanged, this, [this, item] { speak(item); });
        speak(item);
    }
    const QList<QQuickItem *> children = item->childItems();
    for (QQuickItem *child : children)
        watch(child);
}

void SpokenTexts::lookInto()
{
    // A control puts its parts together first.
    if (m_grown.isEmpty())
        QMetaObject::invokeMethod(this, &SpokenTexts::watchGrown, Qt::QueuedConnection);
    m_grown.append(static_cast<QQuickItem *>(sender()));
}

void SpokenTexts::watchGrown()
{
    const QList<QPointer<QQuickItem>> all = std::exchange(m_grown, {});
    for (const QPointer<QQuickItem> &item : all) {
        if (!item)
            continue;
        const QList<QQuickItem *> children = item->childItems();
        for (QQuickItem *child : children)
            watch(child);
    }
}

void SpokenTexts::callPageAfter(QObject *heading)
{
    auto page = heading->property(namedPage).value<QPointer<QObject>>();
    if (!page) {
        page = pageWithoutName(static_cast<QQuickItem *>(heading->parent()));
        if (!page)
            return;
        heading->setProperty(namedPage, QVariant::fromValue(page));
        connect(heading, SIGNAL(nameChanged()), this, SLOT(follow()));
    }
    page->setProperty("name", heading->property("name"));
}

void SpokenTexts::follow()
{
    if (auto *text = qobject_cast<QQuickItem *>(sender()))
        speak(text);
    else
        callPageAfter(sender());
}

void SpokenTexts::speak(QQuickItem *text)
{
    // What a Loader has let go of is still there for a moment.
    if (const QQmlContext *context = qmlContext(text); !context || !context->isValid())
        return;
    const Skeleton *skeleton = Skeleton::of(text);
    const QString words = skeleton && skeleton->shown() ? QString() : wordsOf(text);
    if (QObject *said = saidOf(text))
        said->setProperty("name", words);
    else if (!words.isEmpty() && !isSaidAround(text, words)) {
        QQmlProperty(text, QStringLiteral("Accessible.name"), qmlContext(text)).write(words);
        saidOf(text)->setProperty("role",
                                  isSaidUnasked(text) ? QAccessible::StaticText : QAccessible::Paragraph);
    }
}
