/*
 * Once a screen reader is active, this walks the item tree of each Quick window and gives its
 * texts a spoken name and role. The activation observer starts the walk, an event filter brings in
 * windows shown later, and watch connects each item it meets, so new children and changed texts
 * are noticed. Such changes gather in two lists that catchUp works off in one queued call. A text
 * stays silent if a control around it already says its words.
 */
#include "SpokenTexts.h"

#include "DesignSystem/Skeleton/Skeleton.h"
#include "Spoken.h"

#include <QGuiApplication>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTextDocumentFragment>

namespace {

constexpr const char *namedPage = "namedPage"; // by this heading

// Callers take null to mean that the item says nothing of itself.
QObject *saidOf(const QQuickItem *item)
{
    return Spoken::accessible(item, false);
}

// Frames hold content and don't speak for it, so a text isn't silenced because the dialog or list
// around it has the same words in its name.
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
        // Name and description are searched as one string, ignoring case: a button named "Save
        // file" silences a label "save". Empty words are found in any name.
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
        // The nearest piece that isn't ignored decides, with Client passed over. A text in a
        // Grouping within a Pane therefore gets false, and one with nothing around it true.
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
        // The nearest page decides alone: if it has a name, the search ends with null and doesn't
        // go on to pages further out.
        if (role == QAccessible::Pane || role == QAccessible::Grouping)
            return said->property("name").toString().isEmpty() ? said : nullptr;
    }
    return nullptr;
}

QString wordsOf(const QQuickItem *text)
{
    const QString words = text->property("text").toString();
    const int format = text->property("textFormat").toInt();
    // Only AutoText has to be guessed from the words: "<b>Hi</b>" is then said as "Hi", while
    // PlainText keeps its tags as they are.
    const bool isMarkedUp = format == Qt::AutoText ? Qt::mightBeRichText(words) : format != Qt::PlainText;
    return isMarkedUp ? QTextDocumentFragment::fromHtml(words).toPlainText() : words;
}

} // namespace

SpokenTexts::SpokenTexts(QObject *parent) : QObject(parent)
{
    QAccessible::installActivationObserver(this);
    // The observer hears only of changes, so a reader that was there before has to be asked for
    // here.
    if (QAccessible::isActive())
        accessibilityActiveChanged(true);
}

SpokenTexts::~SpokenTexts()
{
    QAccessible::removeActivationObserver(this);
}

void SpokenTexts::accessibilityActiveChanged(bool active)
{
    s_areHeard = active;
    // Without a reader only the filter goes. The connections made by watch stay, so the lists are
    // still worked off and a later activation finds those trees already followed.
    qGuiApp->removeEventFilter(this);
    if (!active)
        return;
    qGuiApp->installEventFilter(this);
    // Controls learn of the reader, too, and say their own first.
    QMetaObject::invokeMethod(this, &SpokenTexts::watchWindows, Qt::QueuedConnection);
}

void SpokenTexts::watchWindows()
{
    const QWindowList windows = qGuiApp->allWindows();
    for (const QWindow *window : windows) {
        if (const auto *quick = qobject_cast<const QQuickWindow *>(window))
            watch(quick->contentItem());
    }
}

bool SpokenTexts::eventFilter(QObject *watched, QEvent *event)
{
    // This reaches windows made after watchWindows ran. Further expose events cost little, as
    // watch returns at once for a content item it knows.
    if (event->type() == QEvent::Expose) {
        if (const auto *window = qobject_cast<QQuickWindow *>(watched))
            watch(window->contentItem());
    }
    return false;
}

void SpokenTexts::watch(QQuickItem *item)
{
    // The unique connection is also the mark of a seen item: a second attempt fails, which keeps a
    // subtree from being walked again. That needs a member function as the slot, since lambdas
    // can't be connected uniquely.
    if (!connect(item, &QQuickItem::childrenChanged, this, &SpokenTexts::lookInto, Qt::UniqueConnection))
        return; // seen before
    QObject *said = saidOf(item);
    if (said && said->property("role").toInt() == QAccessible::Heading)
        callPageAfter(said);
    if (said && said->property("role").toInt() == QAccessible::StaticText) {
        // This is for texts that came with a name of their own: they keep their words and are only
        // silenced, or made a Paragraph so that they wait to be asked for.
        if (isSaidAround(item, said->property("name").toString()))
            said->setProperty("ignored", true);
        else if (!isSaidUnasked(item))
            said->setProperty("role", QAccessible::Paragraph);
    }
    if (item->inherits("QQuickText")) {
        // Whoever says something of itself knows best.
        if (said && (said->property("ignored").toBool() || !said->property("name").toString().isEmpty()))
            return;
        // QQuickText is no public class, so its signal can only be named as a string, and follow
        // has to be a declared slot.
        connect(item, SIGNAL(textChanged(QString)), this, SLOT(follow()));
        if (const Skeleton *skeleton = Skeleton::of(item))
            connect(skeleton, &Skeleton::shownChanged, this, [this, item] { later(m_changed, item); });
        speak(item);
    }
    const QList<QQuickItem *> children = item->childItems();
    for (QQuickItem *child : children)
        watch(child);
}

void SpokenTexts::lookInto()
{
    later(m_grown, static_cast<QQuickItem *>(sender()));
}

void SpokenTexts::later(Items &items, QQuickItem *item)
{
    // What is around them changes, too, and comes first.
    if (m_grown.isEmpty() && m_changed.isEmpty())
        QMetaObject::invokeMethod(this, &SpokenTexts::catchUp, Qt::QueuedConnection);
    items.append(item);
}

void SpokenTexts::catchUp()
{
    // The lists are emptied before the work starts. Changes that the work itself causes then find
    // them empty and queue another round. An item may be listed twice or be gone by now; watch and
    // the null checks allow for both.
    const Items grown = std::exchange(m_grown, {});
    const Items changed = std::exchange(m_changed, {});
    for (const QPointer<QQuickItem> &item : grown) {
        const QList<QQuickItem *> children = item ? item->childItems() : QList<QQuickItem *>();
        for (QQuickItem *child : children)
            watch(child);
    }
    for (const QPointer<QQuickItem> &text : changed) {
        if (text)
            speak(text);
    }
}

void SpokenTexts::callPageAfter(QObject *heading)
{
    // The heading remembers its page, so it can rename it although the page has a name by then.
    // For a second heading pageWithoutName finds that name and gives null: with "Sound" before
    // "Voices" the page is called "Sound".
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
    // Texts send textChanged themselves, while nameChanged comes from the object attached to a
    // heading. That tells the two apart.
    if (auto *text = qobject_cast<QQuickItem *>(sender()))
        later(m_changed, text);
    else
        callPageAfter(sender());
}

void SpokenTexts::speak(QQuickItem *text)
{
    const Skeleton *skeleton = Skeleton::of(text);
    // While a skeleton stands in for the text its words count as empty, so a name given earlier is
    // cleared until shownChanged brings it back.
    const QString words = skeleton && skeleton->shown() ? QString() : wordsOf(text);
    QObject *said = saidOf(text);
    if (said) {
        said->setProperty("name", words);
        said->setProperty("ignored", isSaidAround(text, words));
    } else if (!words.isEmpty() && !isSaidAround(text, words)) {
        const int role = isSaidUnasked(text) ? QAccessible::StaticText : QAccessible::Paragraph;
        said = Spoken::accessible(text);
        said->setProperty("name", words);
        said->setProperty("role", role);
    }
}
