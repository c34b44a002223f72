#pragma once

#include "MealsScene.h"

#include "WeeklyRecap/Store/RecapStore.h"

#include <QAbstractAnimation>
#include <QElapsedTimer>
#include <QImage>
#include <QPointer>
#include <QQuickItem>
#include <QThread>
#include <QTimer>
#include <QtQml/qqmlregistration.h>

// Shows the falling plates of a recap, and lets one pick them up.
class MealsView : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(RecapStore *store READ store WRITE setStore NOTIFY storeChanged)
    Q_PROPERTY(int count MEMBER m_count NOTIFY countChanged)
    // They stand still while another page is shown, and fall when theirs first comes.
    Q_PROPERTY(bool running READ isRunning WRITE setRunning NOTIFY runningChanged)
    Q_PROPERTY(double tilt READ tilt WRITE setTilt NOTIFY tiltChanged)

public:
    explicit MealsView(QQuickItem *parent = nullptr);
    ~MealsView() override;

    RecapStore *store() const { return m_store; }
    void setStore(RecapStore *store);
    bool isRunning() const { return m_isRunning; }
    void setRunning(bool running);
    double tilt() const { return m_tilt; }
    void setTilt(double tilt);

    // Paints the plates before they are needed.
    Q_INVOKABLE void prepare();

Q_SIGNALS:
    void storeChanged();
    void countChanged();
    void runningChanged();
    void tiltChanged();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;
    void mousePressEvent(QMouseEvent *event) override;
    void mouseMoveEvent(QMouseEvent *event) override;
    void mouseReleaseEvent(QMouseEvent *event) override;
    void mouseUngrabEvent() override;
    QSGNode *updatePaintNode(QSGNode *old, UpdatePaintNodeData *) override;

private:
    void begin();
    void advance();
    void wake();
    void pick();
    void letGo();

    QPointer<RecapStore> m_store;
    std::shared_ptr<MealsScene> m_scene; // of the store's run
    int m_count = 0;
    bool m_isRunning = false;
    double m_tilt = 0;

    std::unique_ptr<QAbstractAnimation> m_motion;
    QElapsedTimer m_clock;
    std::unique_ptr<QThread> m_painting;
    QVector<QImage> m_tiles;

    QPointF m_pressedAt;
    QTimer m_hold; // a finger that rests on a plate takes it
    bool m_isHolding = false;
};
