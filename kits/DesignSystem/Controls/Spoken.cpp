/*
 * Carries what an item is to say over to its Accessible object, where screen readers find it. The
 * setters emit changed(), and applySoon() gathers several changes into one queued apply(); while
 * nobody listens the values are only kept, and they are applied once a reader appears. For texts,
 * sayText() picks a role by what stands around them, and a heading also lends its words to its
 * page through namePage().
 */
#include "Spoken.h"

#include "ItemKind.h"
#include "Listener.h"

#include "DesignSystem/Texts/Typography.h"

#include <QAccessible>
#include <QTextDocumentFragment>

namespace {

// What QML knows as an item's Accessible; null for one that has none, unless it's made.
QObject *accessible(const QQuickItem *item, bool isMade = true)
{
    // The class is private to Qt, so it is reached by its name in the meta-type system. Both
    // lookups are done once and kept.
    static const QMetaObject *type = QMetaType::fromName("QQuickAccessibleAttached*").metaObject();
    static const auto attach = qmlAttachedPropertiesFunction(nullptr, type);
    return qmlAttachedPropertiesObject(const_cast<QQuickItem *>(item), attach, isMade);
}

bool isIgnored(const QObject *said)
{
    return said->property("ignored").toBool();
}

// Client stands for an item that readers don't get to know. Asking doesn't create an Accessible
// object, so looking at an item leaves it as it was.
QAccessible::Role roleOf(const QQuickItem *item)
{
    const QObject *said = accessible(item, false);
    const QAccessibleInterface *place =
        said && !isIgnored(said) ? QAccessible::queryAccessibleInterface(const_cast<QQuickItem *>(item))
                                 : nullptr;
    return place ? place->role() : QAccessible::Client;
}

const Spoken *spokenOf(const QObject *object)
{
    return qobject_cast<Spoken *>(qmlAttachedPropertiesObject<Spoken>(const_cast<QObject *>(object), false));
}

// What the sheet around a page says already, the page doesn't say again.
QString besideSheet(const QQuickItem *page, const QString &name)
{
    // The search starts above the page. In a sheet named "Goals", the name "Goals, Weight" becomes
    // "Weight", and "Goals" becomes empty.
    const QObject *sheet = ItemKind::popupAround(page->parentItem());
    const Spoken *spoken = sheet ? spokenOf(sheet) : nullptr;
    if (!spoken || !name.startsWith(spoken->name()))
        return name;
    const QString rest = name.mid(spoken->name().size());
    return rest.startsWith(QLatin1StringView(", ")) ? rest.mid(2) : rest;
}

// The control needs an accessible interface. roleAmong() ensures that by asking only after
// roleOf() has found a role.
bool names(const QQuickItem *control, const QString &words)
{
    const QAccessibleInterface *said =
        QAccessible::queryAccessibleInterface(const_cast<QQuickItem *>(control));
    return (said->text(QAccessible::Name) + u' ' + said->text(QAccessible::Description))
        .contains(words, Qt::CaseInsensitive);
}

// Readers say all labels of a page when the keyboard comes to it. That is right for a question, and too much
// for a page that one looks through: there, and inside controls, texts wait to be asked for. None: it's
// silent, since a text or a control around it says these words already.
QAccessible::Role roleAmong(const QQuickItem *text, const QString &words)
{
    // The innermost place decides the role, but the climb goes on to the top, since a control or a
    // spoken text further out can still silence this one. A text directly in a pane is StaticText;
    // one in a grouping within that pane is a Paragraph.
    QAccessible::Role role = QAccessible::NoRole;
    for (QQuickItem *around = text->parentItem(); around; around = around->parentItem()) {
        const Spoken *spoken = spokenOf(around);
        if (spoken && !spoken->text().isEmpty())
            return QAccessible::NoRole;
        QAccessible::Role found = QAccessible::Paragraph;
        switch (roleOf(around)) {
        case QAccessible::Client:
            continue;
        case QAccessible::Pane:
        case QAccessible::Dialog:
            found = QAccessible::StaticText;
            break;
        case QAccessible::Grouping:
        case QAccessible::List:
        case QAccessible::Table:
        case QAccessible::Window:
        case QAccessible::PopupMenu:
        case QAccessible::PageTabList:
            break;
        default:
            // A button named "Save changes" silences a text "save" within it. A control that
            // doesn't say the words counts as a place with paragraphs.
            if (names(around, words))
                return QAccessible::NoRole;
        }
        if (role == QAccessible::NoRole)
            role = found;
    }
    // Nothing that readers know stands around the text.
    return role == QAccessible::NoRole ? QAccessible::StaticText : role;
}

} // namespace

Spoken::Spoken(QObject *owner) : QObject(owner)
{
    Listener &listener = Listener::shared();
    connect(&listener, &Listener::isThereChanged, this, &Spoken::applySoon);
    connect(this, &Spoken::changed, this, &Spoken::applySoon);
    // A reader keeps the first role that it hears, so it has to be right before anybody can ask.
    if (listener.isThere())
        connect(qmlAttachedPropertiesObject<QQmlComponent>(owner), SIGNAL(completed()), this, SLOT(apply()));
}

void Spoken::setText(const QString &text)
{
    // A text that was never set differs from an empty one, so setting "" for the first time still
    // counts as a change.
    if (m_text == text)
        return;
    m_text = text;
    Q_EMIT changed();
}

void Spoken::setName(const QString &name)
{
    if (m_name == name)
        return;
    m_name = name;
    Q_EMIT changed();
}

void Spoken::setChecked(bool checked)
{
    if (m_checked == checked)
        return;
    m_checked = checked;
    Q_EMIT changed();
}

void Spoken::setSelected(bool selected)
{
    if (m_selected == selected)
        return;
    m_selected = selected;
    Q_EMIT changed();
}

void Spoken::applySoon()
{
    // The flag is set only while somebody listens; otherwise it would stay set with no call under
    // way and block later ones.
    if (!Listener::shared().isThere() || std::exchange(m_isWaiting, true))
        return;
    QMetaObject::invokeMethod(this, &Spoken::apply, Qt::QueuedConnection);
}

void Spoken::apply()
{
    // Cleared first, so that a change made during this run queues another one.
    m_isWaiting = false;
    // A pop-up is heard through the item around its content.
    const auto *content = parent()->property("contentItem").value<QQuickItem *>();
    auto *control = qobject_cast<QQuickItem *>(parent());
    QQuickItem *item = control || !content ? control : content->parentItem();
    if (!item)
        return;
    // The text goes first, so that a name given explicitly replaces the words that sayText() sets
    // as the name.
    if (m_text)
        sayText(item);
    const auto say = [item](const char *name, const QVariant &value) {
        accessible(item)->setProperty(name, value);
    };
    if (!m_name.isEmpty())
        say("name", besideSheet(item, m_name));
    // This asks whether a state was ever given, not whether it is true: an item set to false is
    // announced as checkable and unchecked.
    if (m_checked) {
        say("checkable", true);
        say("checked", *m_checked);
        // A control with a checked state of its own is kept in step with what is said.
        if (parent()->property("checkable").toBool())
            parent()->setProperty("checked", *m_checked);
    }
    if (m_selected) {
        say("selectable", true);
        say("selected", *m_selected);
    }
}

void Spoken::sayText(QQuickItem *item)
{
    // m_saysText tells a name that was set here from one that the item brought along; without it,
    // the second call would take its own words for somebody else's and stop.
    QObject *said = accessible(item, false);
    // Whoever says something else of itself knows best.
    if (said && !m_saysText && (isIgnored(said) || !said->property("name").toString().isEmpty()))
        return;
    // An item without textFormat yields 0, which is Qt::PlainText. Any other format, AutoText
    // included, has its markup removed.
    const bool isMarkedUp = item->property("textFormat").toInt() != Qt::PlainText;
    const QString words =
        Typography::spoken(isMarkedUp ? QTextDocumentFragment::fromHtml(*m_text).toPlainText() : *m_text);
    const bool isHeading = said && said->property("role").toInt() == QAccessible::Heading;
    const QAccessible::Role role = isHeading ? QAccessible::Heading : roleAmong(item, words);
    const bool isSaid = role != QAccessible::NoRole && !words.isEmpty();
    // A silent text without an Accessible object doesn't get one. One that has it is marked as
    // ignored below, which a later run can undo.
    if (!said && !isSaid)
        return;
    m_saysText = true;
    said = accessible(item);
    said->setProperty("name", words);
    said->setProperty("ignored", !isSaid);
    if (isHeading && isSaid)
        namePage(item, words);
    else if (isSaid)
        said->setProperty("role", role);
}

// Only the nearest pane or grouping is considered: if it has a name already, the heading names
// nothing. The page found is remembered, so that a heading that changes later renames it, although
// by then it has a name.
void Spoken::namePage(const QQuickItem *heading, const QString &name)
{
    for (const QQuickItem *around = heading->parentItem(); around && !m_namedPage;
         around = around->parentItem()) {
        const QAccessible::Role role = roleOf(around);
        if (role != QAccessible::Pane && role != QAccessible::Grouping)
            continue;
        QObject *page = accessible(around);
        const Spoken *spoken = spokenOf(around);
        const bool isNamed =
            !page->property("name").toString().isEmpty() || (spoken && !spoken->name().isEmpty());
        if (isNamed)
            return;
        m_namedPage = page;
    }
    // An empty result is possible where the sheet around says the same words already.
    if (m_namedPage)
        m_namedPage->setProperty("name", besideSheet(heading, name));
}
