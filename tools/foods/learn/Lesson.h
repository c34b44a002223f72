#pragma once

#include "Sentence.h"

#include <deque>
#include <mutex>

// Sentences to learn from. Each thread has its share of them.
class Lesson
{
public:
    // rows: see Sentence
    Lesson(const MealKnowledge &knowledge, const QList<QStringList> &rows);

    std::vector<Change> ideas(const Rules &rules);
    // How much better each change makes the sentences. To be quick, look at one of several of them only.
    std::vector<double> gains(const Rules &rules, const std::vector<Change> &changes, size_t several = 1);
    // How many are read rightly.
    QString report(const Rules &rules);

private:
    struct Share
    {
        MealKnowledge knowledge; // its own, as the sentences change what it chooses
        std::deque<Sentence> sentences = {};
    };

    template<typename Work>
    void forEachShare(const Work &work);

    std::deque<Share> m_shares;
    std::mutex m_lock; // of what the threads bring together
};
