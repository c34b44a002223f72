#include "ProcessTuning.h"

#include <QFile>
#include <QList>
#include <vector>

#if defined(__GLIBC__)
#include <cstdint>
#include <cstdlib>
#include <malloc.h>
#include <sys/mman.h>
#endif
#include <unistd.h>

namespace {

// A start writes to some 30 MB for the first time. In small pages that stops the program thousands of times,
// so the heap is taken in one large piece that the system may back with large pages.
void takeMemoryInLargePieces()
{
#if defined(__GLIBC__)
    constexpr std::uintptr_t largePage = 2 << 20;
    constexpr int piece = 64 << 20; // of addresses; memory is used only where it is written to
    mallopt(M_ARENA_MAX, 1);        // else each thread begins a small heap of its own
    mallopt(M_MMAP_THRESHOLD, piece / 2);
    mallopt(M_TOP_PAD, piece);
    mallopt(M_TRIM_THRESHOLD, 2 * piece);

    const auto before = reinterpret_cast<std::uintptr_t>(sbrk(0));
    void *volatile more = std::malloc(largePage); // than there is yet, so the heap grows
    std::free(more);
    const auto after = reinterpret_cast<std::uintptr_t>(sbrk(0));
    const std::uintptr_t first = (before + largePage - 1) / largePage * largePage;
    if (first < after)
        madvise(reinterpret_cast<void *>(first), after - first, MADV_HUGEPAGE); // a wish: it may be refused
#endif
}

} // namespace

void tuneProcess()
{
    takeMemoryInLargePieces();
    // Qt would wait 5 ms for further changes before it draws a frame. Ours arrive together.
    if (!qEnvironmentVariableIsSet("QT_QPA_UPDATE_IDLE_TIME"))
        qputenv("QT_QPA_UPDATE_IDLE_TIME", "0");
#if QT_VERSION < QT_VERSION_CHECK(6, 8, 0)
    // QML is compiled while it is read: as quickly as it would come from files that keep the result, and to
    // write these takes half a second at the first start.
    if (!qEnvironmentVariableIsSet("QML_DISABLE_DISK_CACHE"))
        qputenv("QML_DISABLE_DISK_CACHE", "1");
#else
    // QML was compiled ahead. For any other the same holds as above.
    if (!qEnvironmentVariableIsSet("QML_DISK_CACHE"))
        qputenv("QML_DISK_CACHE", "aot");
#endif
    // Machine code is hardly worth it before a binding has run often: to write some means to change the
    // rights of memory, which takes longer than the binding.
    if (!qEnvironmentVariableIsSet("QV4_JIT_CALL_THRESHOLD"))
        qputenv("QV4_JIT_CALL_THRESHOLD", "1000");
    // Of Qt's two ways to cameras and films this is the one that doesn't crash. It has to be said this early.
    if (!qEnvironmentVariableIsSet("QT_MEDIA_BACKEND"))
        qputenv("QT_MEDIA_BACKEND", "ffmpeg");
}

void restartProcess()
{
    QFile line(QStringLiteral("/proc/self/cmdline")); // Qt has taken its own arguments out of argv
    if (!line.open(QIODevice::ReadOnly))
        return;
    QList<QByteArray> arguments = line.readAll().split('\0');
    arguments.removeLast(); // each ends with a zero
    std::vector<char *> pointers;
    for (QByteArray &argument : arguments)
        pointers.push_back(argument.data());
    pointers.push_back(nullptr);
    execv("/proc/self/exe", pointers.data());
}
