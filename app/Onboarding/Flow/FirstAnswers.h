#pragma once

#include <QList>
#include <QString>

// What was chosen from the lists of the first questionnaire, kept until that is over: not all of it belongs
// to the profile, and whoever closes the window finds the answers again.
namespace FirstAnswers {

void remember(const QString &page, const QList<int> &chosen);
QList<int> of(const QString &page);
void forget();

} // namespace FirstAnswers
