/*
 * Translates between the places of two wheels and the quantity and serving that the details hold.
 * The wheels keep no choice of their own: a pick goes to the details through applyQuantityEdit(),
 * and follow() passes their changes on. The only state kept here is whether the serving is
 * weighed, which selects the scale that both the texts and the places are counted in.
 */
#include "QuantityWheels.h"

#include "TovuUtils/Format.h"

#include <algorithm>
#include <cmath>

void QuantityWheels::setDetails(ProductDetailsViewModel *details)
{
    m_details = details;
    connect(details, &ProductDetailsViewModel::changed, this, &QuantityWheels::follow);
    follow();
    Q_EMIT servingChanged();
}

void QuantityWheels::follow()
{
    const auto serving = m_details->serving();
    const bool isWeighed = serving && serving->isWeighed();
    // The new flag is stored before the signal, so that whoever reads quantities() in answer gets
    // the new scale. The texts are announced before changed(), which announces the place among
    // them.
    if (isWeighed != std::exchange(m_isWeighed, isWeighed))
        Q_EMIT servingChanged();
    Q_EMIT changed();
}

QuantityWheels::Scale QuantityWheels::scale() const
{
    return m_isWeighed ? Scale{5, 1000, 100} : Scale{0.25, 100, 1};
}

QStringList QuantityWheels::quantities() const
{
    const auto [step, most, usual] = scale();
    QStringList texts;
    // Place i stands for i * step, so place 30 is 150 when weighed and 7.5 otherwise.
    // quantityPlace() and pickQuantity() rely on this.
    for (int i = 0; i * step <= most; ++i)
        texts.append(Format::decimalText(i * step, 2));
    return texts;
}

QStringList QuantityWheels::servings() const
{
    QStringList texts;
    for (const FoodServing &serving : m_details ? m_details->servings() : QList<FoodServing>())
        texts.append(serving.measurementDescription.value_or(QString()));
    return texts;
}

int QuantityWheels::quantityPlace() const
{
    const auto [step, most, usual] = scale();
    // Held quantities needn't fit a step: 152 weighed is 30.4 steps and shows place 30, and
    // anything above the most shows the last place. The held quantity itself isn't changed.
    return m_details ? int(std::lround(std::clamp(m_details->quantity(), 0.0, most) / step)) : 0;
}

int QuantityWheels::servingPlace() const
{
    const auto chosen = m_details ? m_details->serving() : std::nullopt;
    // Servings are matched by their description, so of two with the same one the first is shown.
    // An unknown one gives -1, which becomes place 0.
    return chosen ? std::max(0, int(servings().indexOf(chosen->measurementDescription.value_or(QString()))))
                  : 0;
}

void QuantityWheels::pickQuantity(int place)
{
    if (const auto serving = m_details->serving())
        m_details->applyQuantityEdit(QVariant::fromValue(*serving), place * scale().step);
}

void QuantityWheels::pickServing(int place)
{
    const QList<FoodServing> all = m_details->servings();
    if (place < 0 || place >= all.size())
        return;
    m_details->applyQuantityEdit(QVariant::fromValue(all.at(place)), all.at(place).isWeighed() ? 100 : 1);
}
