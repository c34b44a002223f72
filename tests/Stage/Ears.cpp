/*
 * Walks the accessible tree of a window and turns it into a list, a yes or no, or complaints. The
 * walk starts at the dialog around the focused item, or at the window if there is none.
 * complaints() goes over the window twice: first over the accessible places, gathering every word
 * they say, then over the visual items, whose texts are held against those words. The second round
 * is worthless without the first, so their order matters.
 */
#include "Ears.h"

#include "Reach.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <QRegularExpression>

namespace {

using Visit = std::function<void(QAccessibleInterface *)>;

void walk(QAccessibleInterface *place, const Visit &visit)
{
    // A place that is invisible takes everything below it out of the walk, even children that call
    // themselves visible. Null has to be ruled out first: an object without an interface gives
    // one.
    if (!place || !place->isValid() || place->state().invisible)
        return;
    visit(place);
    for (int i = 0; i < place->childCount(); ++i)
        walk(place->child(i), visit);
}

// The sheet or pop-up in which the keyboard is. A reader stays in it, too.
QQuickItem *frontOf(const QQuickWindow *window)
{
    // The climb starts at the focus and stops at the nearest dialog, so of two nested ones the
    // inner wins. Without a focused item it gives null, and the walk takes the whole window.
    for (QQuickItem *item = window->activeFocusItem(); item; item = item->parentItem()) {
        const QAccessibleInterface *place = QAccessible::queryAccessibleInterface(item);
        if (place && place->role() == QAccessible::Dialog)
            return item;
    }
    return nullptr;
}

void walk(const QQuickWindow *window, const Visit &visit)
{
    // Comes before frontOf, which already asks items for their interfaces.
    QAccessible::setActive(true);
    QObject *front = frontOf(window);
    walk(QAccessible::queryAccessibleInterface(front ? front : const_cast<QQuickWindow *>(window)), visit);
}

bool isText(QAccessible::Role role)
{
    return role == QAccessible::StaticText || role == QAccessible::Paragraph;
}

// The control around a text that says the same.
bool isSaidTwice(const QAccessibleInterface *text)
{
    // An empty name is contained in every button's name, so the caller has to rule it out first.
    // "Save" inside a button called "Save file" counts as said twice.
    const QString words = text->text(QAccessible::Name);
    for (const QAccessibleInterface *around = text->parent(); around; around = around->parent()) {
        if (around->role() == QAccessible::Button && around->text(QAccessible::Name).contains(words))
            return true;
    }
    return false;
}

bool isIgnored(const QQuickItem *item)
{
    // The attached Accessible object is a direct child of its item and is known here by class name
    // alone. An item without one isn't ignored.
    const QObjectList children = item->children();
    return std::any_of(children.begin(), children.end(), [](const QObject *child) {
        return child->inherits("QQuickAccessibleAttached") && child->property("ignored").toBool();
    });
}

Ears::Heard heard(QAccessibleInterface *place)
{
    return {place->role(), place->text(QAccessible::Name), place->text(QAccessible::Description),
            place->state()};
}

bool isControl(QAccessible::Role role)
{
    switch (role) {
    case QAccessible::Button:
    case QAccessible::ButtonMenu:
    case QAccessible::CheckBox:
    case QAccessible::RadioButton:
    case QAccessible::PageTab:
    case QAccessible::MenuItem:
    case QAccessible::ListItem:
    case QAccessible::EditableText:
    case QAccessible::Slider:
    case QAccessible::SpinBox:
    case QAccessible::Dial:
    case QAccessible::Link:
    case QAccessible::Dialog:
        return true;
    default:
        return false;
    }
}

// What the interface calls "chosen", in its own words.
bool looksChosen(const QObject *item)
{
    // An item without such a property gives an invalid value. The check of the type also keeps out
    // a "current" that holds a number or an object: only a real true counts.
    for (const char *word : {"checked", "isSelected", "isChosen", "current", "on"}) {
        const QVariant value = item->property(word);
        if (value.typeId() == QMetaType::Bool && value.toBool())
            return true;
    }
    return false;
}

QString described(const QQuickItem *item, const Ears::Heard &one)
{
    QStringList place;
    // Climbs until four names are gathered. Qt's own items without an object name are passed over
    // and don't count. A type called Foo_QMLTYPE_12 is cut to Foo. A null item leaves the place
    // empty.
    for (; item && place.size() < 4; item = item->parentItem()) {
        const QString type =
            QString::fromLatin1(item->metaObject()->className()).section(QStringLiteral("_QML"), 0, 0);
        if (!item->objectName().isEmpty() || !type.startsWith(QLatin1StringView("QQuick")))
            place.append(item->objectName().isEmpty() ? type : item->objectName());
    }
    // The three texts go in with one call, so a "%4" inside a name isn't taken for a placeholder.
    return QStringLiteral("role %1 \"%2\" \"%3\" in %4")
        .arg(one.role)
        .arg(one.name, one.description, place.join(QStringLiteral(" < ")));
}

} // namespace

QList<Ears::Heard> Ears::listen(const QQuickWindow *window)
{
    QList<Heard> all;
    walk(window, [&all](QAccessibleInterface *place) { all.append(heard(place)); });
    return all;
}

bool Ears::hears(const QQuickWindow *window, QAccessible::Role role, const QString &partOfName)
{
    // Needed here as well, since the way for notifications goes past the walk that switches
    // listening on.
    QAccessible::setActive(true);
    bool isHeard = false;
    const Visit ask = [&](const QAccessibleInterface *place) {
        isHeard |= place->role() == role && place->text(QAccessible::Name).contains(partOfName);
    };
    if (role == QAccessible::Notification) // comes from anywhere
        walk(QAccessible::queryAccessibleInterface(const_cast<QQuickWindow *>(window)), ask);
    else
        walk(window, ask);
    return isHeard;
}

QStringList Ears::complaints(const QQuickWindow *window)
{
    // Upper and lower case count, and null and NaN must be whole words: "null" is found, "nullify"
    // isn't.
    static const QRegularExpression machine(QStringLiteral(
        "0x[0-9a-f]|undefined|\\bnull\\b|\\bNaN\\b|\\[object|QVariant|_QML|%[0-9nL]|<[a-z/]|•"));
    QStringList found;
    QString words;
    walk(window, [&](QAccessibleInterface *place) {
        const Heard one = heard(place);
        // Null for a place that isn't an item, such as the window itself. described() copes with
        // that, looksChosen() doesn't, hence the check of item below.
        const auto *item = qobject_cast<QQuickItem *>(place->object());
        const auto complain = [&](const char *what) {
            found.append(QString::fromLatin1(what) + QStringLiteral(": ") + described(item, one));
        };
        if (isControl(one.role) && one.name.trimmed().isEmpty())
            complain("no name");
        if (machine.match(one.name + u' ' + one.description).hasMatch())
            complain("no text for people");
        if (item && isControl(one.role) && looksChosen(item) && !one.state.checked && !one.state.selected)
            complain("chosen, but doesn't say so");
        if (one.role == QAccessible::Pane && one.name.isEmpty())
            complain("a page without a title");
        if (isText(one.role) && !one.name.isEmpty() && isSaidTwice(place))
            complain("said twice");
        // The line breaks keep neighbours apart: "Mon" and "day" must not add up to a "Monday"
        // that nobody says.
        words += one.name + u'\n' + one.description + u'\n';
    });
    // The keyboard must not come to something that says nothing, and no text be for eyes alone.
    const QQuickItem *front = frontOf(window);
    // The lambda gets itself as an argument to be able to call itself. An item that is hidden,
    // disabled or fully transparent ends the search below it.
    const auto look = [&](const auto &self, QQuickItem *item) -> void {
        if (!item->isVisible() || !item->isEnabled() || item->opacity() == 0)
            return;
        QString text = item->inherits("QQuickText") ? item->property("text").toString() : QString();
        // "Mon • 3" is looked for as "Mon, 3", so the spoken name has to have the comma.
        text.replace(QStringLiteral(" •"), QStringLiteral(","));
        // Only texts set to plain text are checked; Text's default format is another one. While a
        // dialog is in front, texts outside it are left out, as the walk didn't gather their
        // words.
        if (!text.isEmpty() && (!front || front->isAncestorOf(item)) &&
            item->property("textFormat").toInt() == Qt::PlainText && !isIgnored(item) &&
            Reach::isShown(item) && !words.contains(text, Qt::CaseInsensitive))
            found.append(QStringLiteral("a text that nobody hears: ") + text + u' ' + described(item, {}));
        if (item->activeFocusOnTab() && Reach::isShown(item)) {
            QAccessibleInterface *place = QAccessible::queryAccessibleInterface(item);
            // A tab stop without an interface is treated as one without a role and so ends in the
            // same complaint.
            const Heard one = place ? heard(place) : Heard{QAccessible::NoRole, {}, {}, {}};
            if (one.role == QAccessible::NoRole || one.role == QAccessible::Client ||
                one.name.trimmed().isEmpty())
                found.append(QStringLiteral("silent under the keyboard: ") + described(item, one));
        }
        for (QQuickItem *child : item->childItems())
            self(self, child);
    };
    look(look, window->contentItem());
    // Rows of a list may give the same line many times; the first one stays in its place.
    found.removeDuplicates();
    return found;
}
