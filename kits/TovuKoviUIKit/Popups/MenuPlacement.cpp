/*
 * Computes a menu's place from the room around its button in the window, and tells whether
 * keyboard focus is free to return to that button.
 */
#include "MenuPlacement.h"

#include "DesignSystem/Controls/ItemKind.h"

#include <QQuickWindow>

QPointF MenuPlacement::place(QQuickItem *button, const QSizeF &menu)
{
    if (!button || !button->window())
        return {};
    const QSizeF window = button->window()->size();
    const QRectF place = button->mapRectToScene(QRectF(0, 0, button->width(), button->height()));
    const qreal below = window.height() - place.bottom() - gap;
    // In a window 800 high, a button from 660 to 700 has 92 points below; a menu of 200 goes
    // above, at y -208.
    const bool above = menu.height() + gap > below && place.top() > below;
    const bool atRight = place.center().x() > window.width() / 2;
    const qreal middle = (button->width() - menu.width()) / 2;
    // Near the window's middle neither side is clearly closer, so the menu is centred on the
    // button.
    const bool centered = qAbs(place.center().x() - window.width() / 2) < 24;
    return {centered  ? middle
            : atRight ? button->width() - menu.width()
                      : 0,
            above ? -menu.height() - gap : button->height() + gap};
}

bool MenuPlacement::hasNoFocusElsewhere(QQuickItem *button)
{
    const QQuickItem *focus = button->window() ? button->window()->activeFocusItem() : nullptr;
    // Focus on an item around the button, such as its page, doesn't count as elsewhere.
    if (!focus || focus == button || focus->isAncestorOf(button))
        return true;
    // A submenu that is about to go as well.
    return ItemKind::isMenu(ItemKind::popupAround(focus));
}
