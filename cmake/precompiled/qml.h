#include "core.h"

#include <QQmlEngine>
#include <QQuickItem>
#include <QtQml/qqmlprivate.h>
