#include "Scene.h"

#include "system/Storage/Settings.h"

#include <QQmlEngine>
#include <QQuickStyle>
#include <QTest>

Scene::Scene(const QByteArray &content, QSize size, Movement movement)
{
    Settings::useMemory();
    Settings::shared().set(QStringLiteral("reducedMotion"), movement == Movement::Reduced);
    QQuickStyle::setStyle(QStringLiteral("Basic"));
    m_view->engine()->addImportPath(QStringLiteral("qrc:/qt/qml"));
    QQmlComponent component(m_view->engine());
    component.setData("import QtQuick\nimport QtQuick.Controls.Basic\nimport DesignSystem\n"
                      "import TovuKoviUIKit\n" +
                          content,
                      {});
    QObject *root = component.create();
    if (!root)
        qFatal("%s", qPrintable(component.errorString()));
    m_view->setContent({}, nullptr, root);
    m_view->setResizeMode(QQuickView::SizeRootObjectToView);
    m_view->resize(size);
    m_view->show();
    m_view->requestActivate();
    if (!QTest::qWaitForWindowActive(m_view.get(), 15'000))
        qFatal("The window doesn't become active.");
}
