#include "platform/system/EndsFromOutside.h"

#include <dlfcn.h>
#include <unistd.h>

#include <atomic>
#include <csignal>
#include <utility>

#include "platform/core/Log.h"
#include "platform/scene/World.h"
#include "platform/system/Settings.h"
#include "platform/system/System.h"

namespace platform::EndsFromOutside {
namespace {

std::atomic<bool> hasHungUp = false;

void HangUp(int) {
    hasHungUp = true;
}
void GoOn(int) {}  // the write fails, and says so

// The library ends the program as soon as this returns: there is no frame any more to do it in.
int ScreenIsGone(void*) {
    static bool isKnown = false;
    if (std::exchange(isKnown, true)) _exit(1);
    LogWarning("The screen is gone. The game saves and ends");
    bool stays = false;
    System::Closing().Raise(stays);
    World::Get().TellQuit();
    Settings::Save();
    _exit(1);
}

}  // namespace

void Watch() {
    const auto on = [](int signal, void (*handler)(int)) {
        struct sigaction action{};
        action.sa_handler = handler;  // not SIG_IGN, which programs that we start would inherit
        action.sa_flags = SA_RESTART;
        sigaction(signal, &action, nullptr);
    };
    on(SIGHUP, HangUp);
    on(SIGPIPE, GoOn);
    on(SIGXFSZ, GoOn);
}

void WatchScreen() {
    // Only if the window has brought the library with it.
    void* const library = dlopen("libX11.so.6", RTLD_LAZY | RTLD_NOLOAD);
    if (!library) return;
    using Handler = int (*)(void* display);
    if (void* const set = dlsym(library, "XSetIOErrorHandler"))
        reinterpret_cast<Handler (*)(Handler)>(set)(ScreenIsGone);
    dlclose(library);
}

bool TakeHangUp() {
    return hasHungUp.exchange(false);
}

}  // namespace platform::EndsFromOutside
