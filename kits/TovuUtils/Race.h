#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <optional>
#include <thread>
#include <tl/expected.hpp>
#include <vector>

// Something that takes its time. It ends early when it is told to stop.
template<class Result>
using Operation = std::function<Result(const std::stop_token &)>;

struct TimedOutError
{
    bool operator==(const TimedOutError &) const = default;
};

// Runs all operations at once, on threads of their own, and answers what the first one does. The others are
// told to stop and waited for. There must be one at least.
template<class Result>
Result race(const std::vector<Operation<Result>> &operations)
{
    std::mutex mutex;
    std::condition_variable arrived;
    std::optional<Result> first;
    std::vector<std::jthread> runners;
    for (const Operation<Result> &operation : operations) {
        runners.emplace_back([&](const std::stop_token &stop) {
            Result result = operation(stop);
            const std::lock_guard lock(mutex);
            if (!first)
                first = std::move(result);
            arrived.notify_one();
        });
    }
    {
        std::unique_lock lock(mutex);
        arrived.wait(lock, [&] { return first.has_value(); });
    }
    for (std::jthread &runner : runners)
        runner.request_stop();
    runners.clear();
    return std::move(*first);
}

template<class Result>
tl::expected<Result, TimedOutError> withTimeout(std::chrono::milliseconds time,
                                                const Operation<Result> &operation)
{
    using Outcome = tl::expected<Result, TimedOutError>;
    return race<Outcome>({[&](const std::stop_token &stop) -> Outcome { return operation(stop); },
                          [time](const std::stop_token &stop) -> Outcome {
                              std::mutex mutex;
                              std::unique_lock lock(mutex);
                              std::condition_variable_any().wait_for(lock, stop, time, [] { return false; });
                              return tl::unexpected(TimedOutError());
                          }});
}
