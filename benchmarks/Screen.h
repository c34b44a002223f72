#pragma once

#include "DesignSystem/Capture/ShownFrame.h"

#include <QElapsedTimer>
#include <QEventLoop>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickView>
#include <QTest>
#include <QTimer>
#include <atomic>

// The main screen of the application for somebody who measures: things are found by their texts, and an
// answer takes from the click until the frame that shows it.
class Screen
{
public:
    Screen()
    {
        m_view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
        m_view.setSource(QUrl(QStringLiteral("qrc:/qt/qml/Nomivo/Base/TabCoordinatorView.qml")));
        m_view.setResizeMode(QQuickView::SizeRootObjectToView);
        m_view.resize(393, 852);
        m_view.show();
        m_view.requestActivate();
        if (!m_view.rootObject() || !QTest::qWaitForWindowActive(&m_view))
            qFatal("The main screen is not there.");
    }

    QQuickView *view() { return &m_view; }
    static void rest() { QTest::qWait(300); }

    // What has this text, or this name, and can be clicked.
    QQuickItem *find(const QString &text, QQuickItem *around = nullptr)
    {
        QQuickItem *item = nullptr;
        if (!QTest::qWaitFor([&] { return (item = shown(around ? around : m_view.contentItem(), text)); },
                             20'000))
            qFatal("There is no \"%s\".", qPrintable(text));
        rest(); // it may just be coming
        return item;
    }
    void click(const QQuickItem *item)
    {
        QTest::mouseClick(&m_view, Qt::LeftButton, {}, middle(item).toPoint());
    }

    // Seconds from `act` until `isAnswered` is seen.
    double answerTime(const std::function<void()> &act, const std::function<bool()> &isAnswered)
    {
        rest();
        QElapsedTimer time;
        std::atomic<qint64> answered = 0;
        // An event loop, as in the program: QTest would sleep between the events.
        QEventLoop loop;
        ShownFrame::await(&m_view, isAnswered, [&] {
            answered = time.nsecsElapsed();
            QMetaObject::invokeMethod(&loop, &QEventLoop::quit, Qt::QueuedConnection);
        });
        QTimer::singleShot(20'000, &loop, [] { qFatal("There is no answer."); });
        time.start();
        act();
        if (!answered) // it may have come while `act` was at work
            loop.exec();
        return double(answered) / 1e9;
    }

    // From the outside inwards; of several the one in front.
    static QQuickItem *shown(QQuickItem *around, const QString &text)
    {
        QList<QQuickItem *> items{around};
        for (qsizetype i = 0; i < items.size(); ++i) {
            if ((items.at(i)->property("text") == text || items.at(i)->objectName() == text) &&
                around->window()->contentItem()->contains(middle(items.at(i))))
                return items.at(i);
            const QList<QQuickItem *> children = items.at(i)->childItems();
            for (auto child = children.rbegin(); child != children.rend(); ++child) {
                if ((*child)->isVisible())
                    items.append(*child);
            }
        }
        return nullptr;
    }

private:
    static QPointF middle(const QQuickItem *item) { return item->mapToScene(item->boundingRect().center()); }

    QQuickView m_view;
};
