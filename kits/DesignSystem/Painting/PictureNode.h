#pragma once

#include <QRect>
#include <QSGTransformNode>

class QQuickWindow;
class QSGImageNode;
class QSGNinePatchNode;

// Shows the picture of an item. Wherever that lies, its edges keep to whole pixels, so that it is sharp and
// leaves no gap to its neighbours; only what is turned or scaled lies in between.
class PictureNode : public QSGTransformNode
{
public:
    // One that is stretched keeps its corners as they are.
    PictureNode(QQuickWindow *window, bool isStretched);

    // What was painted, in pixels from the item's upper left corner on, with a clear one all around; `inner`
    // is the size of the item as it was painted.
    void show(const QImage &picture, const QPoint &corner, const QSize &inner, const QSizeF &item);

    void preprocess() override;

private:
    // The item, in pixels
    void place(const QPointF &shift, const QPointF &size, bool isSharp);
    // Of a stretched picture, what is not
    QPoint corner() const;

    QQuickWindow *m_window;
    QSGImageNode *m_whole = nullptr;
    QSGNinePatchNode *m_stretched = nullptr;
    QRect m_painted;
    QSize m_inner;
    QSizeF m_item;
    // As it was placed last
    QPointF m_shift;
    QPointF m_size;
    bool m_isSharp = true;
};
