#include "platform/system/CrashReports.h"

#include <execinfo.h>
#include <fcntl.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <cstring>

#include "platform/core/Text.h"
#include "platform/system/System.h"

namespace platform::CrashReports {
namespace {

constexpr std::size_t kept = 5;

// This memory is reserved beforehand, because a crashing program can't safely ask for more.
char file[1024], head[256];
char stack[64 << 10];  // a stack for the handler, because the crash may come from a full one

void Write(int to, const char* text) {
    (void)!write(to, text, std::strlen(text));
}

void WriteTo(int to, const char* reason) {
    Write(to, head);
    Write(to, reason);
    Write(to, "\n");
    void* functions[64];
    backtrace_symbols_fd(functions, backtrace(functions, 64), to);
}

void Crash(int signal) {
    const char* reason = signal == SIGSEGV   ? "Crashed: memory that isn't there was used"
                         : signal == SIGABRT ? "Crashed: the program gave up"
                         : signal == SIGFPE  ? "Crashed: a number was divided by 0"
                                             : "Crashed";
    WriteTo(STDERR_FILENO, reason);
    if (const int to = open(file, O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0644); to >= 0) {
        WriteTo(to, reason);
        close(to);
    }
    raise(signal);  // now the program ends as usual, because the handler is called only once
}

Path Folder() {
    return Files::Data() / "crashes";
}

}  // namespace

void Watch() {
    std::vector<Path> old = All();
    while (old.size() >= kept) {
        Files::Remove(old.front());
        old.erase(old.begin());
    }
    Files::MakeFolder(Folder());
    using namespace std::chrono;
    const std::int64_t now = duration_cast<seconds>(system_clock::now().time_since_epoch()).count();
    std::strncpy(file, (Folder() / Join(now, ".txt")).c_str(), sizeof file - 1);
    std::strncpy(
        head,
        Join(System::ProductName(), " ", System::Version(), " on ", System::OperatingSystem(), "\n").c_str(),
        sizeof head - 1);
    void* first[1];
    backtrace(first, 1);  // called once beforehand, because the first call loads a library

    stack_t other{stack, 0, sizeof stack};
    sigaltstack(&other, nullptr);
    struct sigaction action{};
    action.sa_handler = Crash;
    action.sa_flags = int(SA_RESETHAND) | SA_ONSTACK | SA_NODEFER;
    for (const int signal : {SIGSEGV, SIGABRT, SIGFPE, SIGILL, SIGBUS}) sigaction(signal, &action, nullptr);
}

std::vector<Path> All() {
    return Files::List(Folder(), ".txt");
}

std::string Last() {
    const std::vector<Path> all = All();
    return all.empty() ? "" : Files::Read(all.back()).value_or("");
}

}  // namespace platform::CrashReports
