#include "core.h"

#include <QAbstractListModel>
#include <QColor>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QtQml/qqmlmoduleregistration.h>
#include <QtQml/qqmlprivate.h>
#include <QtQml/qqmlregistration.h>
