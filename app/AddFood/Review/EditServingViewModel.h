#pragma once

#include "AddFood/Details/QuantityEditContext.h"

#include "Models/Diary/RMDraftedFood.h"

// The serving of one draft. What the food offers is asked from the food database when the draft doesn't know;
// without an answer there is the serving that the draft has.
class EditServingViewModel : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString draftId READ draftId WRITE setDraftId NOTIFY changed)
    // A QuantityEditContext; none while the servings are on their way.
    Q_PROPERTY(QVariant quantityEdit READ quantityEdit NOTIFY changed)

public:
    using QObject::QObject;

    QString draftId() const { return m_draft.id; }
    void setDraftId(const QString &id);
    QVariant quantityEdit() const { return m_quantityEdit; }

    // False when it could not be stored.
    Q_INVOKABLE bool commit(const QVariant &serving, double quantity);

Q_SIGNALS:
    void changed();

private:
    void offer();

    DraftedFood m_draft;
    QVariant m_quantityEdit;
};
