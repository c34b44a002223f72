#pragma once

#include <algorithm>
#include <benchmark/benchmark.h>
#include <cstdio>
#include <map>
#include <ostream>
#include <string>
#include <vector>

// The most that a benchmark may take: milliseconds, or as many times what another one takes.
struct Limit
{
    std::string benchmark; // with all its cases
    double most = 0;
    std::string figure = "ms"; // or one that the benchmark counts itself
    std::string times = {};    // that benchmark
};

// Prints each result in milliseconds, and what exceeds its limit.
class Figures : public benchmark::BenchmarkReporter
{
public:
    explicit Figures(const std::vector<Limit> &limits) : m_limits(limits) {}

    bool hasExceeded() const { return m_hasExceeded; }

    bool ReportContext(const Context &) override { return true; }
    // Of repetitions the median counts, or the least one where the benchmark computes it.
    void ReportRuns(const std::vector<Run> &runs) override
    {
        const auto isLeast = [](const Run &run) { return run.aggregate_name == "least"; };
        const char *counts = std::any_of(runs.begin(), runs.end(), isLeast) ? "least" : "median";
        for (const Run &run : runs) {
            if (run.run_type == Run::RT_Iteration || run.aggregate_name == counts)
                print(run);
        }
    }
    // What another benchmark measures is known once all have run.
    void Finalize() override
    {
        for (const auto &[name, figures] : m_figures) {
            for (const Limit &limit : m_limits) {
                if (limit.times.empty() || !concerns(limit, name) || !m_figures.contains(limit.times))
                    continue;
                GetOutputStream() << name;
                compare(figures.at(limit.figure), limit);
                GetOutputStream() << std::endl;
            }
        }
    }

private:
    static bool concerns(const Limit &limit, const std::string &name)
    {
        return name == limit.benchmark || name.starts_with(limit.benchmark + '/');
    }

    // Newer versions of the library say that a run was skipped.
    static std::string failure(const auto &run)
    {
        if constexpr (requires { run.error_message; })
            return run.error_message;
        else
            return run.skip_message;
    }

    void print(const Run &run)
    {
        const std::string name =
            run.run_name.function_name + (run.run_name.args.empty() ? "" : "/") + run.run_name.args;
        if (const std::string why = failure(run); !why.empty()) {
            m_hasExceeded = true;
            GetOutputStream() << name << "  FAILED: " << why << std::endl;
            return;
        }
        std::map<std::string, double> &figures = m_figures[name];
        figures["ms"] = run.GetAdjustedRealTime() / benchmark::GetTimeUnitMultiplier(run.time_unit) * 1000;
        for (const auto &[counter, value] : run.counters)
            figures[counter] = value;
        char line[200];
        std::snprintf(line, sizeof line, "%-32s %9.3f ms", name.c_str(), figures["ms"]);
        GetOutputStream() << line;
        for (const auto &[counter, value] : run.counters) {
            std::snprintf(line, sizeof line, "  %s %.1f", counter.c_str(), value.value);
            GetOutputStream() << line;
        }
        for (const Limit &limit : m_limits) {
            if (limit.times.empty() && concerns(limit, name))
                compare(figures[limit.figure], limit);
        }
        GetOutputStream() << std::endl;
    }

    void compare(double figure, const Limit &limit)
    {
        const double share = limit.times.empty() ? figure : figure / m_figures[limit.times][limit.figure];
        char text[200] = "";
        if (!limit.times.empty())
            std::snprintf(text, sizeof text, "%.2f times %s, ", share, limit.times.c_str());
        GetOutputStream() << "  " << text << "at most " << limit.most
                          << (limit.figure == "ms" ? "" : " " + limit.figure)
                          << (share > limit.most ? "  EXCEEDED" : "");
        m_hasExceeded |= share > limit.most;
    }

    const std::vector<Limit> m_limits;
    std::map<std::string, std::map<std::string, double>> m_figures;
    bool m_hasExceeded = false;
};

// Runs the benchmarks of the program. What it returns is for main(): 1 when something took too long.
inline int takeFigures(const std::vector<Limit> &limits = {})
{
    Figures figures(limits);
    benchmark::RunSpecifiedBenchmarks(&figures);
    return figures.hasExceeded() ? 1 : 0;
}
