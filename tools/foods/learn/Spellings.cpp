/*
 * Measures each spelling row by reading a sentence with the row and without it, wherever the row
 * changes the text. The worker threads share the counters and the place of the next sentence,
 * which are atomic for that reason. Each works on its own copy of the knowledge, because a
 * Sentence sets knowledge.choose.
 */
#include "Spellings.h"

#include <atomic>
#include <thread>

std::vector<int> worthOfSpellings(const MealKnowledge &knowledge, const Rules &rules,
                                  const QList<QStringList> &sentences)
{
    const auto &rows = knowledge.spellings.rows;
    std::vector<std::atomic<int>> worth(rows.size());
    std::atomic<qsizetype> next = 0;
    const auto work = [&] {
        MealKnowledge knows = knowledge;
        knows.spellings.rows.clear(); // the sentences are tidied already
        for (qsizetype at = next++; at < sentences.size(); at = next++) {
            QStringList sentence = sentences[at].mid(0, 4);
            const auto isRight = [&](const QString &text) {
                sentence[1] = text;
                return int(Sentence(sentence, knows, {}).result(rules).isRight);
            };
            QString text = sentence[1];
            const int now = isRight(knowledge.spellings.tidied(text));
            for (size_t row = 0; row < rows.size(); ++row) {
                const QString before = text;
                text.replace(rows[row].first, rows[row].second);
                // `before` already has the earlier rows applied, so going on from row + 1 leaves
                // out just this one. Right with it and wrong without gives 1 - 0 = +1, the reverse
                // -1.
                if (text != before)
                    worth[row] += now - isRight(knowledge.spellings.tidied(before, row + 1));
            }
        }
    };
    {
        std::vector<std::jthread> threads; // it waits for them at its end
        for (uint i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
            threads.emplace_back(work);
    }
    return {worth.begin(), worth.end()};
}
