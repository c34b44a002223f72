#include "patience.h"
#include "qml.h"

#include <QDir>
#include <QImage>
#include <QQuickView>
#include <QSignalSpy>
#include <QTemporaryDir>
