#pragma once

#include <QStringList>

// Words of lower-case letters and digits without accents: "Crème Brûlée!" becomes creme, brulee.
QStringList plainWords(const QString &text);
