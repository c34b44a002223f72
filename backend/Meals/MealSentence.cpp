/*
 * Turns a sentence into weighed foods in one pass from left to right. The constructor settles the
 * language first, as the searches for names depend on it. Then items() gathers numbers, measures
 * and sizes in m_amount through count() and take() until a food uses them up, or gives them to the
 * food before when they stand behind it. The dish being told can still change in m_told, until
 * finish() moves it to m_items. Since items() moves its result out, a second call wouldn't give
 * the same.
 */
#include "MealSentence.h"

#include "backend/Foods/SearchText.h"

#include <QRegularExpression>

MealSentence::MealSentence(const MealKnowledge &knowledge, const QString &sentence, const QLocale &user)
    : m_knows(knowledge), m_sentence(sentence), m_words(MealWord::of(sentence)),
      m_isBritish(SearchText::isBritish(user.territory()))
{
    int english = 0;
    int french = 0;
    size_t length = 1;
    // Phrases vote for a language, and one of several words is stepped over as a whole. A tie,
    // also 0 to 0, leaves it to the names of the foods.
    for (size_t i = 0; i < m_words.size(); i += length) {
        length = 1;
        if (const Phrase *phrase = phraseAt(m_knows.phrases, m_words, i, &length)) {
            english += phrase->isEnglish;
            french += phrase->isFrench;
        }
    }
    m_isFrench = french == english ? namesAreFrench(user.language() == QLocale::French) : french > english;
}

// "Riz 80 g": nothing but the foods tells the language.
bool MealSentence::namesAreFrench(bool userIsFrench) const
{
    const auto isAny = [this](auto isOfLanguage) {
        return std::any_of(m_words.begin(), m_words.end(),
                           [&](const MealWord &word) { return (m_knows.search.*isOfLanguage)(word.text); });
    };
    // One French name is enough, even beside English ones; the user's language counts only where
    // no word is an English food.
    return isAny(&FoodSearch::isFrench) || (userIsFrench && !isAny(&FoodSearch::isEnglish));
}

std::vector<MealItem> MealSentence::items()
{
    for (size_t i = 0; i < m_words.size();) {
        if (m_words[i].beginsClause) {
            // Must come before beginClause(), which overwrites the m_clause and m_amount of the
            // clause that ends here.
            attachAlone(i);
            beginClause(i);
            // "Sandwich: ham, cheese" says what is in it.
            if (m_told && m_words[i].beginsPart)
                m_told->isOpen = m_words[i].beginsList && m_told->end == i;
        }
        // Foods go first, so that a name holding a number or measure word isn't taken apart as an
        // amount.
        if (const size_t length = takeFood(i)) {
            i += length;
            continue;
        }
        if (specifies(i)) {
            ++i;
            continue;
        }
        size_t length = 1;
        if (m_words[i].number && m_words[i].isTimes && m_canTakeAmount && endsFood(i + 1))
            repeat(*m_words[i].number, i);
        else if (m_words[i].number)
            count(*m_words[i].number, i);
        else if (const Phrase *phrase = phraseAt(m_knows.phrases, m_words, i, &length))
            take(*phrase, i + length - 1);
        i += length;
        attachBehind(i);
    }
    attachAlone(m_words.size());
    finish();
    return std::move(m_items);
}

// "Rice 200 g, chicken 150 g": the amounts stand behind.
void MealSentence::beginClause(size_t first)
{
    m_clause = first;
    m_amount = {};
    m_below = nullptr;
    m_isTopping = m_isMissing = false;
    size_t last = first;
    while (last + 1 < m_words.size() && !m_words[last + 1].beginsClause)
        ++last;
    size_t length = 0;
    // In "rice 200 g" the last word is a unit with a number before it, and the clause begins with
    // no number; in "200 g rice" the last word is no unit.
    const Phrase *unit = last > first && m_words[last - 1].number
                             ? phraseAt(m_knows.phrases, m_words, last, &length)
                             : nullptr;
    m_isAmountBehind = unit && !m_words[first].number &&
                       (unit->role == AmountWords::Gram || unit->role == AmountWords::Millilitre ||
                        unit->role == AmountWords::Serving);
    m_canTakeAmount = false;
}

void MealSentence::attachBehind(size_t next)
{
    if (!m_canTakeAmount || !m_amount.number || m_amountEnd != next)
        return;
    const bool isLast = next >= m_words.size() || m_words[next].beginsClause;
    if (m_amount.measure ? !m_isAmountBehind && !(m_amount.isWeighed() && endsFood(next))
                         : !m_isCountless || !isLast) // "eggs 3"
        return;
    // For "2 steaks of 150 g" m_lastCount is 2, so the item gets 2 × 150 = 300 g.
    recount(m_lastCount, m_amount, said(*m_amount.begin, next - 1));
    // The amount now belongs to the dish: its end moves behind it, so that a filling can follow
    // directly, and the "of" before "150 g" no longer holds the dish open.
    if (m_told->items.size() == 1) {
        m_told->amount = m_amount;
        m_told->end = next;
        m_told->isOpen = m_told->isMadeOf = m_told->isOf = false;
    }
    m_amount = {};
    m_canTakeAmount = false;
    m_specified = next;
}

// "Rice 60 g uncooked": what stands behind the amount says which rice.
bool MealSentence::specifies(size_t place)
{
    // Only the one word right behind the amount is tried: in "rice 60 g uncooked" m_specified is
    // 3, the place of "uncooked".
    if (place != m_specified || m_words[place].beginsClause || m_words[place].number || !m_told)
        return false;
    std::vector<std::string> words = m_told->words;
    words.push_back(m_words[place].text);
    const auto food = m_told->items.size() == 1 ? m_knows.search.called(words, m_isFrench) : std::nullopt;
    if (!food)
        return false;
    m_told->items.front().food = &m_knows.table.foods()[*food];
    m_told->items.front().text += QLatin1Char(' ') + said(place, place);
    return true;
}

// "Dumplings, 6", "pizza, 2 slices": a clause of nothing but an amount says how much there was before it.
void MealSentence::attachAlone(size_t next)
{
    if (!m_isCountless || !m_amount.number || m_amount.begin != m_clause || m_amountEnd != next)
        return;
    recount(1, m_amount, said(m_clause, next - 1));
}

// "Boiled eggs x2"
void MealSentence::repeat(double number, size_t last)
{
    m_canTakeAmount = false;
    recount(1, {number}, QStringLiteral("× ") + said(last, last));
}

// What was said last was so much, and not what people usually have of it.
void MealSentence::recount(double count, const MealAmount &amount, const QString &text)
{
    // Needs a dish in m_told: the callers ask m_canTakeAmount or m_isCountless first, which add()
    // sets along with it.
    MealItem &item = m_told->items.back();
    const double grams = count * m_knows.amounts.grams(*item.food, amount);
    // An amount of nothing or beyond the limit leaves the item its earlier grams and text.
    if (grams <= 0 || grams > heaviest)
        return;
    item.grams = grams;
    item.isCounted = true;
    item.text += QLatin1Char(' ') + text + asWeighed(*item.food, amount);
    m_isCountless = false;
}

// "Chicken 200 g with rice", but not "chicken, 200 g rice".
bool MealSentence::endsFood(size_t next) const
{
    for (; next < m_words.size() && !m_words[next].beginsClause; ++next) {
        size_t length = 0;
        const Phrase *phrase = phraseAt(m_knows.phrases, m_words, next, &length);
        if (phrase && (phrase->role == AmountWords::With || phrase->role == AmountWords::MadeOf ||
                       phrase->role == AmountWords::Without || phrase->role == AmountWords::And))
            return true;
        if (phrase && phrase->role != AmountWords::Story && phrase->role != AmountWords::Size)
            return false;
        if (m_words[next].number || m_knows.search.called({m_words[next].text}, m_isFrench))
            return false;
    }
    return true;
}

void MealSentence::count(double number, size_t last)
{
    // "2 or 3" gives 2.5, a 1 followed by 0.5 gives 1.5, and "2 cans of 33 cl" gives 2 × 33 = 66.
    if (m_isBetween && m_amount.number)
        m_amount.number = (*m_amount.number + number) / 2;
    else if (!m_amount.number)
        m_amount.number = number;
    else if (number < 1 && *m_amount.number >= 1)
        *m_amount.number += number;
    else
        *m_amount.number *= number;
    m_isBetween = false;
    // What a can holds counts, not the can: "2 cans of 33 cl".
    if (m_amount.measure && !m_amount.isWeighed())
        m_amount.measure = nullptr;
    // add() takes the text of the food from m_numberEnd on, since it writes the number itself.
    m_numberEnd = m_amountEnd = last + 1;
    if (!m_amount.begin)
        m_amount.begin = last;
}

void MealSentence::take(const Phrase &phrase, size_t last)
{
    switch (phrase.role) {
    case AmountWords::Number:
        // The 1 of "a" has to go, or 1 and 0.25 would add up to 1.25.
        if (phrase.value < 1 && m_amount.number == 1. &&
            !m_words[*m_amount.begin].number) // "a quarter chicken"
            m_amount.number.reset();
        return count(phrase.value, last);
    case AmountWords::Gram:
    case AmountWords::Millilitre:
        if (m_amount.number) // else it is a letter
            m_amount.measure = &phrase;
        m_amountEnd = last + 1;
        return;
    case AmountWords::Serving:
        if (!m_amount.isWeighed())
            m_amount.measure = &phrase;
        m_amountEnd = last + 1;
        return;
    case AmountWords::Size:
        m_amount.size = &phrase;
        return;
    case AmountWords::With:
    case AmountWords::MadeOf:
        if (m_told) {
            m_told->isOpen = true;
            m_told->isMadeOf = phrase.role == AmountWords::MadeOf;
            m_told->isOf = false;
        }
        [[fallthrough]];
    case AmountWords::And: // "coffee and milk" as well
        // A topping needs a food below it in the same clause, since beginClause() clears m_below.
        m_isTopping = m_below;
        m_amount = {};
        m_isMissing = m_canTakeAmount = false;
        return;
    case AmountWords::Without:
        // Lasts until add() leaves out the next food, or until "and", "with" or a new clause lifts
        // it.
        m_isMissing = true;
        return;
    case AmountWords::Or:
        m_isBetween = m_amount.number.has_value();
        return;
    case AmountWords::Of: // "juice of 2 oranges"
        // Counts only directly behind the food; attachBehind() closes the dish again if what
        // follows is its amount.
        if (m_told && m_told->end == last)
            m_told->isOpen = m_told->isMadeOf = m_told->isOf = true;
        return;
    case AmountWords::Some:
    case AmountWords::Story:
        return;
    }
}

std::vector<std::string> MealSentence::tellingWords(size_t first, size_t end) const
{
    std::vector<std::string> result;
    for (size_t i = first; i < end; ++i) {
        const std::string &text = m_words[i].text;
        if (!m_words[i].number && !SearchText::isFiller(text) && text.back() != '\'')
            result.push_back(text);
    }
    // The British meaning is asked for only when a single word is left; in longer names the words
    // stay as said.
    if (m_isBritish && result.size() == 1)
        result.front() = SearchText::inBritain(result.front());
    return result;
}

QString MealSentence::said(size_t first, size_t last) const
{
    static const QRegularExpression marks(QStringLiteral("[\"«»“”<>\\\\{}\\[\\]()]"));
    // The word at last is included, unlike the one at end in tellingWords(). Cutting from the
    // sentence keeps the user's own spelling and case.
    return m_sentence.mid(m_words[first].begin, m_words[last].end - m_words[first].begin)
        .remove(marks)
        .simplified();
}
