#pragma once

#include "SheetPresenter.h"

#include <QQmlEngine>
#include <QQuickWindow>

class PressEcho;
class SheetScope;

// The open sheets of one window, outermost first. Keyboard focus goes into a new sheet and back to
// where it was, and Escape reaches the innermost sheet wherever the focus is.
// In QML, attached to anything inside a sheet: SheetStack.dismiss() closes that sheet.
class SheetStack : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("Each window has one.")
    QML_ATTACHED(SheetScope)

public:
    static SheetStack *of(QQuickWindow *window);
    static SheetScope *qmlAttachedProperties(QObject *object);
    // Whether a sheet, a question or a menu lies over the window's page, also one that is just leaving.
    static bool isCovered(const QQuickWindow *window);
    // All that lies over the window's page, the top one last.
    static QList<QQuickItem *> popups(const QQuickWindow *window);

    SheetPresenter *innermost() const;
    SheetPresenter *around(const QQuickItem *item) const;
    // The one that lies on this sheet, unless it leaves alone.
    SheetPresenter *next(const SheetPresenter *sheet) const;
    int count() const { return int(m_entries.size()); }
    // Closes the innermost sheet; answers whether there was one.
    bool dismiss();

    // For the sheets themselves.
    void add(SheetPresenter *sheet);
    void release(SheetPresenter *sheet);
    void finishAbove(SheetPresenter *sheet);
    void remove(SheetPresenter *sheet);

protected:
    bool eventFilter(QObject *object, QEvent *event) override;

private:
    friend SheetScope;
    struct Entry
    {
        SheetPresenter *sheet;
        QPointer<QQuickItem> focusBefore;
        bool focusWasVisible;
    };

    explicit SheetStack(QQuickWindow *window);
    qsizetype indexOf(const SheetPresenter *sheet) const;
    QList<SheetPresenter *> above(const SheetPresenter *sheet) const;
    void tellOfOrder() const;

    QQuickWindow *m_window;
    PressEcho *m_echo;
    QList<Entry> m_entries;
    // On the page or in a sheet, not in a menu, which will be gone.
    QPointer<QQuickItem> m_lastFocus;
    QPointer<QQuickItem> m_answered; // the button whose sheet was the last to close, while it has the focus
};

class SheetScope : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    // Whether the item lies in a sheet.
    Q_PROPERTY(bool presented READ isPresented NOTIFY presentedChanged)
    // Whether the user may leave the sheet around the item by Escape, a click outside or a drag.
    Q_PROPERTY(bool isDismissable READ isDismissable WRITE setDismissable NOTIFY isDismissableChanged)
    // The item scrolls by itself where a low window cuts it, so that its buttons stay in view.
    Q_PROPERTY(bool scrollsItself READ scrollsItself WRITE setScrollsItself NOTIFY scrollsItselfChanged)

public:
    explicit SheetScope(QQuickItem *item);
    ~SheetScope() override;
    bool isPresented() const { return m_presented; }
    bool isDismissable() const { return m_isDismissable; }
    void setDismissable(bool dismissable);
    bool scrollsItself() const { return m_scrollsItself; }
    void setScrollsItself(bool scrollsItself);
    // Closes the sheet around the item, with all that lies above it.
    Q_INVOKABLE void dismiss();
    // As Escape does: asks where something would be lost.
    Q_INVOKABLE void leave();
    // The page around the item shows or asks something new: who presses the same twice in haste doesn't
    // answer it.
    Q_INVOKABLE void renew();
    // As SheetStack::isCovered(), for the item's window.
    Q_INVOKABLE bool isPageCovered() const;

Q_SIGNALS:
    void presentedChanged();
    void isDismissableChanged();
    void scrollsItselfChanged();
    // The user wanted to leave the sheet that this item keeps open.
    void refused();
    // The sheet around the item begins to close: what is under way in it ends here.
    void closing();

private:
    SheetPresenter *sheet() const;
    void update();
    void hold();
    void tellOfScrolling();

    QQuickItem *m_item;
    bool m_presented = false;
    bool m_isDismissable = true;
    bool m_scrollsItself = false;
    QPointer<SheetPresenter> m_around;
    QPointer<SheetPresenter> m_held;   // the sheet that this item keeps from being left
    QPointer<SheetPresenter> m_filled; // the sheet that has this item as a page that scrolls
};
