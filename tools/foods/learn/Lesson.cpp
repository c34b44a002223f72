/*
 * Spreads the sentences over one share per processor thread and lets each thread work on its own
 * share. Since reading a sentence changes what it remembers, a share must never be used by two
 * threads at once. Results are gathered per thread and brought together under one lock, so their
 * order may differ from run to run.
 */
#include "Lesson.h"

#include "Ideas.h"

#include <thread>

Lesson::Lesson(const MealKnowledge &knowledge, const QList<QStringList> &rows)
{
    QHash<QString, const FoodTable::Food *> foods;
    for (const FoodTable::Food &food : knowledge.table.foods())
        foods.insert(food.name, &food);
    // The number of threads is 0 where it isn't known, and there has to be at least one share.
    for (uint i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
        m_shares.push_back({knowledge});
    std::atomic<size_t> first = 0;
    // Each thread draws its first row and then goes on in steps of the number of shares. With 4
    // shares and 10 rows, one reads 0, 4 and 8, another 1, 5 and 9.
    forEachShare([&](Share &share) {
        for (size_t row = first++; row < size_t(rows.size()); row += m_shares.size())
            share.sentences.emplace_back(rows[qsizetype(row)], share.knowledge, foods);
    });
}

std::vector<Change> Lesson::ideas(const Rules &rules)
{
    std::vector<Change> all;
    forEachShare([&](Share &share) {
        const std::vector<Change> own = ::ideas(rules, share.sentences);
        const std::lock_guard lock(m_lock);
        all.insert(all.end(), own.begin(), own.end());
    });
    return all;
}

// The gains are sums over the sentences, in the order of the changes. "several" must not be 0.
// With 4 and version 6, each share looks at its sentences 2, 6, 10 and so on, and the sum is
// multiplied by 4 to stand for all of them.
std::vector<double> Lesson::gains(const Rules &rules, const std::vector<Change> &changes, size_t several)
{
    std::vector<double> sums(changes.size());
    forEachShare([&](Share &share) {
        // Summed up apart, so that the threads need the lock just once each.
        std::vector<double> own(changes.size());
        // After each change of the rules it looks at others
        for (size_t i = rules.version() % several; i < share.sentences.size(); i += several) {
            Sentence &sentence = share.sentences[i];
            const float now = sentence.result(rules).value;
            for (size_t change = 0; change < changes.size(); ++change)
                own[change] += double(sentence.result(rules, changes[change]).value - now);
        }
        const std::lock_guard lock(m_lock);
        for (size_t change = 0; change < changes.size(); ++change)
            sums[change] += double(several) * own[change];
    });
    return sums;
}

QString Lesson::report(const Rules &rules)
{
    size_t all = 0;
    size_t right = 0;
    size_t far = 0;
    forEachShare([&](Share &share) {
        for (Sentence &sentence : share.sentences) {
            const Sentence::Result &result = sentence.result(rules);
            const std::lock_guard lock(m_lock);
            ++all;
            right += result.isRight;
            far += result.isFar;
        }
    });
    const auto percent = [all](size_t part) {
        // Without any sentences this gives 0 instead of dividing by zero.
        return QString::number(100. * double(part) / double(std::max<size_t>(1, all)), 'f', 2);
    };
    return QStringLiteral("%1 % right, %2 % far off").arg(percent(right), percent(far));
}

template<typename Work>
void Lesson::forEachShare(const Work &work)
{
    std::vector<std::jthread> threads; // it waits for them at its end
    // All threads have ended when this returns, so callers can read the results without the lock.
    for (Share &share : m_shares)
        threads.emplace_back([&] { work(share); });
}
