#pragma once

#include <QObject>
#include <QPointer>
#include <QQmlEngine>
#include <QQuickItem>
#include <QTimer>

// Tells people who listen to the screen what others notice by themselves: ScreenReader.say(text).
class ScreenReader : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isThere READ isThere NOTIFY isThereChanged)
public:
    explicit ScreenReader(QQmlEngine *engine);
    static ScreenReader *create(QQmlEngine *engine, QJSEngine *) { return new ScreenReader(engine); }

    bool isThere() const;
    // What follows at once takes its place.
    Q_INVOKABLE void say(const QString &words);
    // Where somebody has come to, if the keyboard is on nothing there that says so.
    Q_INVOKABLE void enter(const QString &place);
    // All texts of a page that comes while the keyboard stays where it is. Its controls are found by
    // keyboard.
    Q_INVOKABLE void read(QQuickItem *page);
    // The same of a page that the keyboard has come to, whose name is said with that.
    Q_INVOKABLE void readOn(QQuickItem *page);

Q_SIGNALS:
    void isThereChanged();

private:
    void tell();
    void read(QQuickItem *page, bool isNamed);

    QQmlEngine *m_engine;
    QString m_words;
    bool m_isPlace = false;
    QPointer<QQuickItem> m_news;
    QTimer m_telling;
    QTimer m_ending;
};
