#pragma once

#include <QUrl>

// Where the web's questionnaire keeps what people answered: the setting NOMIVO_WEB_QUIZ_URL, or the local
// backend. Not valid when the setting is no address.
QUrl webQuizURL();
