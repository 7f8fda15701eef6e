#include "platform/system/System.h"

#include <SDL.h>
#include <fcntl.h>
#include <spawn.h>
#include <sys/utsname.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstring>
#include <ctime>
#include <thread>

#include "platform/core/Files.h"
#include "platform/core/Log.h"

extern char** environ;

namespace platform::System {
namespace {

std::string product = "Game", company, version = "0";
bool isQuitting = false;
std::string clipboard;  // used if there is no window

// Finds the value of a key in a file with lines such as NAME="value" or name : value.
std::string FindLine(const char* file, std::string_view key, char separator) {
    const std::string text = Files::Read(file).value_or("");
    for (const std::string_view line : Split(text, '\n')) {
        const std::size_t at = line.find(separator);
        if (at == line.npos || Trim(line.substr(0, at)) != key) continue;
        std::string_view value = Trim(line.substr(at + 1));
        if (value.size() > 1 && value.front() == '"' && value.back() == '"')
            value = value.substr(1, value.size() - 2);
        return std::string(value);
    }
    return {};
}

// Gives the locale for texts, such as "de_DE.UTF-8", as other programs find it.
std::string_view LocaleOfTexts() {
    const auto valueOf = [](const char* name) {
        const char* const value = std::getenv(name);
        return std::string_view(value ? value : "");
    };
    std::string_view locale;
    for (const char* const name : {"LC_ALL", "LC_MESSAGES", "LANG"})
        if (locale.empty()) locale = valueOf(name);
    const std::string_view wishes = valueOf("LANGUAGE");  // such as "en_US:de"
    const bool isTranslated = !locale.empty() && locale != "C" && locale != "POSIX";
    return isTranslated && !wishes.empty() ? wishes.substr(0, wishes.find(':')) : locale;
}

}  // namespace

const std::string& ProductName() {
    return product;
}
const std::string& CompanyName() {
    return company;
}
const std::string& Version() {
    return version;
}
void SetProgram(std::string newProduct, std::string newCompany, std::string newVersion) {
    product = std::move(newProduct);
    company = std::move(newCompany);
    version = std::move(newVersion);
}

void Quit() {
    isQuitting = true;
}
bool IsQuitting() {
    return isQuitting;
}
Event<bool&>& Closing() {
    static Event<bool&> event;
    return event;
}
void Close() {
    bool stays = false;
    Closing().Raise(stays);
    if (!stays) Quit();
}

std::string Language() {
    const std::string_view locale = LocaleOfTexts(), language = locale.substr(0, locale.find_first_of("_.@"));
    for (const std::string_view country : {"zh_TW", "zh_HK", "zh_MO"})
        if (locale.starts_with(country)) return "tw";
    return std::string(language.size() == 2 ? language
                                            : "en");  // the locale may be "C", which is no language
}

void SetLanguage(const std::string& code) {
    setenv("LANG", Replace(code, "-", "_").c_str(), 1);
    for (const char* const stronger : {"LANGUAGE", "LC_ALL", "LC_MESSAGES"}) unsetenv(stronger);
}

std::string OperatingSystem() {
    const std::string name = FindLine("/etc/os-release", "PRETTY_NAME", '=');
    utsname kernel{};
    return !name.empty() ? name : uname(&kernel) == 0 ? Join(kernel.sysname, " ", kernel.release) : "unknown";
}

std::string Processor() {
    const std::string name = FindLine("/proc/cpuinfo", "model name", ':');
    return name.empty() ? "unknown" : name;
}
int MemoryInMegabytes() {
    return SDL_GetSystemRAM();
}

std::string DeviceName() {
    char name[256] = "";
    return gethostname(name, sizeof name - 1) == 0 ? name : "unknown";
}

double SecondsSlept() {
    const auto read = [](clockid_t clock) {
        timespec time{};
        clock_gettime(clock, &time);
        return double(time.tv_sec) + double(time.tv_nsec) * 1e-9;
    };
    return read(CLOCK_BOOTTIME) - read(CLOCK_MONOTONIC);  // only the first one goes on during sleep
}

bool OpenLink(std::string_view address) {
    const std::string link(address);
    const bool isWeb = link.starts_with("https://") || link.starts_with("http://");
    if (!isWeb || std::ranges::any_of(link, [](unsigned char c) { return c <= ' ' || c == 127; })) {
        LogWarning("Only web addresses are opened, not ", link);
        return false;
    }
    // Start the browser without a shell, so that the address can't become a command, and in a session of its
    // own, so that Ctrl+C in the game's terminal doesn't end the browser.
    const char* arguments[] = {"xdg-open", link.c_str(), nullptr};
    posix_spawnattr_t attributes;
    posix_spawnattr_init(&attributes);
    posix_spawnattr_setflags(&attributes, POSIX_SPAWN_SETSID);
    pid_t child = 0;
    const int problem =
        posix_spawnp(&child, "xdg-open", nullptr, &attributes, const_cast<char**>(arguments), environ);
    posix_spawnattr_destroy(&attributes);
    if (problem != 0) {
        LogWarning("No browser could be opened for ", link, ": ", std::strerror(problem));
        return false;
    }
    std::thread([child] { waitpid(child, nullptr, 0); }).detach();
    return true;
}

std::string Clipboard() {
    if (!SDL_WasInit(SDL_INIT_VIDEO)) return clipboard;
    char* text = SDL_GetClipboardText();
    std::string copy = text ? text : "";
    SDL_free(text);
    return copy;
}

void SetClipboard(std::string_view text) {
    clipboard = text;
    if (SDL_WasInit(SDL_INIT_VIDEO) && SDL_SetClipboardText(clipboard.c_str()) != 0)
        LogWarning("The clipboard can't be used: ", SDL_GetError());
}

}  // namespace platform::System
