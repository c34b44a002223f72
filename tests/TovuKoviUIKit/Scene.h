/*
 * Puts a snippet of QML into a real window and drives it with synthetic mouse, wheel and key
 * events. The constructor returns once the window is active, so input can follow at once. Items
 * are then looked up by object name or by visible text, and their centres serve as points to
 * click. A snippet that fails to load ends the process.
 */
#pragma once

#include <QCoreApplication>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickStyle>
#include <QQuickView>
#include <QTest>
#include <QWheelEvent>

// A window that shows what a piece of QML says, and hands that a user would have.
class Scene
{
public:
    explicit Scene(const QByteArray &content, QSize size = {393, 600})
    {
        // The style has to be chosen before QML that imports the controls is loaded.
        QQuickStyle::setStyle(QStringLiteral("Basic"));
        m_view.engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
        QQmlComponent component(m_view.engine());
        // The imports are put in front, so the content is just one root object, and line numbers
        // in its errors are four higher.
        component.setData(
            "import QtQuick\nimport QtQuick.Controls.Basic\nimport DesignSystem\nimport TovuKoviUIKit\n" +
                content,
            {});
        QObject *root = component.create();
        if (!root)
            qFatal("%s", qPrintable(component.errorString()));
        m_view.setContent({}, nullptr, root);
        // The root follows the window, so resizing the window resizes the item under test.
        m_view.setResizeMode(QQuickView::SizeRootObjectToView);
        m_view.resize(size);
        m_view.show();
        m_view.requestActivate();
        if (!QTest::qWaitForWindowActive(&m_view))
            qFatal("The window doesn't become active.");
    }

    QQuickView *window() { return &m_view; }
    QQuickItem *root() const { return m_view.rootObject(); }

    // Searches below the root, not the root itself. Without a name the first descendant of the
    // type is taken; null means nothing matched.
    template<class Type = QQuickItem>
    Type *find(const QString &name = {}) const
    {
        return name.isEmpty() ? root()->findChild<Type *>() : root()->findChild<Type *>(name);
    }

    // What has this text and can be seen; the front one when there are several.
    QQuickItem *labelled(const QString &text) const
    {
        QQuickItem *found = nullptr;
        const QRect window(QPoint(), m_view.size());
        // The lambda receives itself as an argument in order to recurse. A hidden item ends its
        // branch. Children and later siblings are visited afterwards and overwrite the result, so
        // the last match stands.
        const auto search = [&](const auto &self, QQuickItem *item) -> void {
            if (!item->isVisible())
                return;
            if (item->property("text").toString() == text && window.contains(middle(item)))
                found = item;
            for (QQuickItem *child : item->childItems())
                self(self, child);
        };
        search(search, m_view.contentItem());
        return found;
    }

    static QPoint middle(const QQuickItem *item)
    {
        return item->mapToScene(item->boundingRect().center()).toPoint();
    }

    void click(QPoint point) { QTest::mouseClick(&m_view, Qt::LeftButton, {}, point); }
    // Takes Latin-1 text, since toLatin1() turns other characters into 0.
    void type(const QString &text)
    {
        for (const QChar character : text)
            QTest::keyClick(&m_view, character.toLatin1());
    }
    void press(Qt::Key key, int times = 1, Qt::KeyboardModifiers modifiers = {})
    {
        for (int i = 0; i < times; ++i)
            QTest::keyClick(&m_view, key, modifiers);
    }
    void turnWheel(QPoint point, int notches)
    {
        for (int i = 0; i < std::abs(notches); ++i) {
            // One notch is 120 units of angle, and a positive count turns the wheel away from the
            // user.
            QWheelEvent event(point, m_view.mapToGlobal(point), {}, {0, notches > 0 ? 120 : -120}, {}, {},
                              Qt::NoScrollPhase, false);
            QCoreApplication::sendEvent(&m_view, &event);
        }
    }
    // Without `rest` the finger is still moving when it lets go.
    void drag(QPoint from, QPoint by, bool rest = true)
    {
        QTest::mousePress(&m_view, Qt::LeftButton, {}, from);
        constexpr int moves = 8;
        for (int i = 1; i <= moves; ++i)
            QTest::mouseMove(&m_view, from + by * i / moves, 12);
        // A pause of 150 ms lets the speed die down, while 5 ms leaves it for a fling.
        QTest::mouseRelease(&m_view, Qt::LeftButton, {}, from + by, rest ? 150 : 5);
    }

private:
    QQuickView m_view;
};
