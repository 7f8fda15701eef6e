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
void GoOn(int) {}  // ignore the signal: the write that caused it reports the error

// Called when the connection to the X server is lost. This is the last chance to save, because the X11
// library ends the program after this function.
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
        // To ignore a signal, use an empty function, because programs that we start would inherit SIG_IGN.
        action.sa_handler = handler;
        action.sa_flags = SA_RESTART;
        sigaction(signal, &action, nullptr);
    };
    on(SIGHUP, HangUp);
    on(SIGPIPE, GoOn);
    on(SIGXFSZ, GoOn);
}

void WatchScreen() {
    // RTLD_NOLOAD finds the library only if the program has already loaded it.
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
