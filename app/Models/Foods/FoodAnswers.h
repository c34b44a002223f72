#pragma once

#include "Food.h"

#include <QDateTime>

// What the food database and its token endpoint answer.

struct BarcodeResult
{
    QString foodId;
};

struct FoodGetResponse
{
    Food food;
};

// A search without hits has no list, one with a single hit no array. A food that can't be read is left out.
struct FoodsSearchResponse
{
    QList<Food> foods;
};

struct AuthorizationToken
{
    QString token;
    QDateTime expiration;
};

// Only the refused token is an error that the client can do something about.
struct ErrorResponse
{
    enum class Code { invalidToken = 13 };
    Code code = Code::invalidToken;
    QString message;
};

void readJson(const JsonNode &node, BarcodeResult &answer);
void readJson(const JsonNode &node, FoodGetResponse &answer);
void readJson(const JsonNode &node, FoodsSearchResponse &answer);
void readJson(const JsonNode &node, AuthorizationToken &answer);
void readJson(const JsonNode &node, ErrorResponse &answer);
