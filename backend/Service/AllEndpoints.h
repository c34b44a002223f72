#pragma once

#include "Router.h"

#include <QDate>
#include <memory>

class FoodDatabase;

struct BackendOptions
{
    QString content = QStringLiteral(":");                     // the folder that holds "foods" and "recipes"
    QString applicationId = QStringLiteral("com.tovu.nomivo"); // part of the proof for a token
    std::function<QDate()> today = QDate::currentDate;         // asked on the backend's thread
};

// Finds the answers of all services.
Router allEndpoints(const BackendOptions &options, const std::shared_ptr<FoodDatabase> &foods);
