#pragma once

#include <QPointer>
#include <QQuickItem>
#include <QVariant>

class SheetStack;

// What a sheet does, without its looks: it is open while `item` is set or between open() and close(),
// and tells once, after its closing animation, that it is gone.
//
// `item` is an optional value with an identity (its `id`, else the value itself). Another identity
// closes the sheet and opens it again; undefined, null, "" and false mean none. The owner of a bound
// item takes it back in `dismissed`, which comes when anything but the item closes the sheet.
class SheetPresenter : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QVariant item READ item WRITE setItem NOTIFY itemChanged)
    // The item on screen; stays until the sheet is gone.
    Q_PROPERTY(QVariant presentedItem READ presentedItem NOTIFY presentedItemChanged)
    // From the moment it begins to open until it begins to close.
    Q_PROPERTY(bool isOpen READ isOpen NOTIFY phaseChanged)
    // Something inside scrolls what a low window has no room for; else the sheet scrolls as a whole.
    Q_PROPERTY(bool hasScrollingPage READ hasScrollingPage NOTIFY hasScrollingPageChanged)
    // For the view that animates the sheet.
    Q_PROPERTY(Phase phase READ phase NOTIFY phaseChanged)
    Q_PROPERTY(Kind kind MEMBER m_kind NOTIFY kindChanged)
    Q_PROPERTY(bool isDismissable READ isDismissable WRITE setDismissable NOTIFY isDismissableChanged)
    Q_PROPERTY(QQuickItem *panel MEMBER m_panel NOTIFY panelChanged)
    // The sheet that lies on this one, unless it leaves alone.
    Q_PROPERTY(SheetPresenter *above READ above NOTIFY aboveChanged)

public:
    enum Kind {
        Fitted,         // as high as its content, and follows it
        Fixed,          // of a given height
        Floating,       // the same as a card just above the lower edge
        CenterFloating, // the same in the middle
        Medium,         // half the window; can be pulled up to the whole height
        Large,          // nearly the whole window; a page of one column in a wide one
        Page,           // the same, but no higher in a wide window than what it shows, if that tells
        Spread,         // nearly the whole window, also a wide one: room for two columns
        Full,           // all of it, without what lies below
        Top             // hangs from the upper edge, as high as its content
    };
    Q_ENUM(Kind)
    enum Phase { Closed, Opening, Open, Closing };
    Q_ENUM(Phase)

    explicit SheetPresenter(QQuickItem *parent = nullptr);
    ~SheetPresenter() override;

    QVariant item() const { return m_item; }
    void setItem(const QVariant &item);
    QVariant presentedItem() const { return m_presentedItem; }
    Phase phase() const { return m_phase; }
    bool isOpen() const { return m_phase == Opening || m_phase == Open; }
    bool isDismissable() const { return m_isDismissable && m_holders == 0; }
    void setDismissable(bool isDismissable);
    // Something inside keeps the sheet open, until it lets go.
    void hold(bool isHeld);
    bool hasScrollingPage() const { return m_scrollingPages > 0; }
    // A page that scrolls by itself is there, until it goes.
    void countScrollingPage(bool isThere);
    QQuickItem *panel() const { return m_panel; }
    SheetPresenter *above() const;

    Q_INVOKABLE void open();
    Q_INVOKABLE void close();
    // The user's way out: Escape, a click outside, a drag down. Where something would be lost, refused()
    // comes instead, and whoever keeps the sheet open asks.
    Q_INVOKABLE void dismiss();

    // For the view that animates the sheet.
    Q_INVOKABLE void finishOpening();
    Q_INVOKABLE void finishClosing();

Q_SIGNALS:
    void itemChanged();
    void presentedItemChanged();
    void phaseChanged();
    void kindChanged();
    void isDismissableChanged();
    void hasScrollingPageChanged();
    void panelChanged();
    void aboveChanged();
    // Comes before anything of the sheet is made.
    void aboutToOpen();
    void opened();
    void dismissed();
    void refused();
    void closed();

protected:
    void componentComplete() override;
    void itemChange(ItemChange change, const ItemChangeData &data) override;

private:
    void openIfAwaited();
    void beginOpening();
    // By others than the item.
    void beginClosing(bool byOthers = false);
    void setPhase(Phase phase);
    void setPresentedItem(const QVariant &item);

    QVariant m_item;
    QVariant m_presentedItem;
    Kind m_kind = Fitted;
    Phase m_phase = Closed;
    bool m_isDismissable = true;
    int m_holders = 0;
    int m_scrollingPages = 0;
    bool m_opensAgain = false;
    QPointer<QQuickItem> m_panel;
    QPointer<SheetStack> m_stack;
};
