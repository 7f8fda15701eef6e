#include "platform/play/MainLoop.h"

#include <SDL.h>
#include <malloc.h>
#include <unistd.h>

#include <chrono>
#include <cstring>
#include <thread>

#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/core/Missing.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/input/ThingsUnderPointer.h"
#include "platform/play/AutomaticPlayer.h"
#include "platform/play/CommandLine.h"
#include "platform/play/FrameTimes.h"
#include "platform/play/ScriptedPlayer.h"
#include "platform/render/Drawing.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/sound/SoundOutput.h"
#include "platform/system/CrashReports.h"
#include "platform/system/EndsFromOutside.h"
#include "platform/system/Http.h"
#include "platform/system/Settings.h"
#include "platform/system/System.h"
#include "platform/ui/Interface.h"

namespace platform {
namespace {

using Clock = std::chrono::steady_clock;
// Seconds. After a longer frame, the game moves on by only this much.
constexpr float longestStep = .1f;

float SecondsSince(Clock::time_point start) {
    return std::chrono::duration<float>(Clock::now() - start).count();
}

// Some graphics drivers lose what was drawn while the computer sleeps, and need a moment to come back.
void DrawAnewAfterSleep() {
    constexpr float moment = 3;           // seconds
    constexpr double shortestSleep = .5;  // seconds; less may pass between two looks at the clocks
    static double slept = System::SecondsSlept();
    static std::optional<Clock::time_point> woke;
    const double before = std::exchange(slept, System::SecondsSlept());
    if (slept > before + shortestSleep) woke = Clock::now();
    if (!woke) return;
    Drawing::Refresh();
    Interface::Refresh();
    if (SecondsSince(*woke) < moment) return;
    woke.reset();
    // Live pictures that stand still are filmed anew, as after the window was minimised.
    World::Get().TellPause(false);
}

void RunFrame(float seconds, AutomaticPlayer* player, bool drawsAll) {
    Devices::Poll(!player);
    // While its window is minimised, the game waits, its sound stops, and the computer may go to sleep.
    const bool waits = !player && !Screen::IsVisible();
    SoundOutput::Hold(waits);
    waits ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
    if (waits) return Screen::Refresh();
    Time::Advance(seconds);
    if (player) player->Update();
    Input::BeginFrame();
    Pointer::Update();
    Http::Update();

    World::Get().Update();
    Interface::Update();
    Animator::UpdateAll();
    World::Get().LateUpdate();
    SoundOutput::Update(seconds);

    Screen::Refresh();
    if (!Screen::IsVisible()) return;
    const bool isSeen = drawsAll || player->WantsPicture();
    DrawAnewAfterSleep();
    // Look at the devices between slow steps, too, so that the moment of a press is known more exactly
    // at low frame rates.
    if (!player) Devices::Poll();
    Drawing::DrawCameras(isSeen, Interface::GetCovered());
    if (!isSeen) return;
    if (!player) Devices::Poll();
    Interface::Draw();
    if (!player) Devices::Poll();
    Screen::Present();
}

// Gives the highest frame rate that the game may reach, so that it doesn't use a whole core.
float WantedRate() {
    if (!Screen::IsVisible()) return 10;
    SDL_DisplayMode mode{};
    const int display = Screen::Window() ? SDL_GetWindowDisplayIndex(Screen::Window()) : -1;
    const bool isKnown =
        display >= 0 && SDL_GetCurrentDisplayMode(display, &mode) == 0 && mode.refresh_rate > 0;
    // This is a little more than the screen's own rate, so that the screen gets a new picture each time.
    return isKnown ? float(mode.refresh_rate) * 1.02f : 60;
}

void Rest(Clock::time_point frameBegan, bool isRealTime) {
    constexpr float longestNap = .005f;
    const float frame = 1 / WantedRate();
    for (float left; (left = frame - SecondsSince(frameBegan)) > 0;) {
        Devices::Poll(isRealTime);
        std::this_thread::sleep_for(std::chrono::duration<float>(std::min(left, longestNap)));
    }
}

void RunFrames(const CommandLine& line, AutomaticPlayer* player) {
    const bool drawsAll = !player || !line.headless || line.times;
    FrameTimes times, interfaceTimes;
    bool openedScene = true;
    const Subscription opened =
        World::Get().sceneLoaded.Subscribe([&](const std::string&) { openedScene = true; });
    Clock::time_point began = Clock::now();
    float seconds = player ? player->SecondsPerFrame() : 1 / 60.f;
    long calls = 0, triangles = 0, frames = 0;
    double drawn = 0;
    while (!System::IsQuitting() && !(player && player->IsDone())) {
        RunFrame(seconds, player, drawsAll);
        times.Add(SecondsSince(began), std::exchange(openedScene, false));
        calls += Drawing::LastFrame().calls;
        triangles += Drawing::LastFrame().triangles;
        drawn += double(Drawing::LastFrame().tiles) / std::max(Drawing::LastFrame().allTiles, 1);
        const Interface::Cost& cost = Interface::LastCost();
        interfaceTimes.Add(float(cost.updateSeconds + cost.drawSeconds), false);
        ++frames;
        if (!line.headless) Rest(began, !player);
        const Clock::time_point now = Clock::now();
        seconds = player ? player->SecondsPerFrame()
                         : std::min(std::chrono::duration<float>(now - began).count(), longestStep);
        began = now;
    }
    if (line.times && frames)
        LogInfo(times.Report(), "; ", calls / frames, " draw calls, ", triangles / frames, " triangles, ",
                Fixed(drawn / double(frames) * 100, 1), "% of the picture, ",
                Fixed(interfaceTimes.Median() * 1000, 2), " ms for the interface a frame");
}

// Gives an automatic run an empty folder for its data, so that it doesn't use the
// player's saves and settings.
struct EmptyDataFolder {
    Path path;
    EmptyDataFolder() {
        std::string name = (std::filesystem::temp_directory_path() / "home-on-air-XXXXXX").string();
        if (!mkdtemp(name.data()))
            throw std::runtime_error(Join("Can't make a folder for this run's data: ", std::strerror(errno)));
        path = name;
        Files::SetData(path);
    }
    ~EmptyDataFolder() { Files::Remove(path); }
};

bool OpenScreen(const GameInfo& info, const CommandLine& line) {
    Screen::Options options;
    options.title = info.product;
    options.icon = info.icon;
    options.hidden = line.headless;
    if (line.size.x) options.size = line.size;
    return Screen::Open(options);
}

// Makes `malloc` return large blocks, such as songs and pictures, to the system as soon as they are freed.
// All threads share one arena, so that each of them can use memory that another has freed.
void ReturnLargeBlocks() {
    constexpr int large = 256 << 10;
    constexpr int spare = 32 << 20;  // free memory that is kept for the next frames
    mallopt(M_MMAP_THRESHOLD, large);
    mallopt(M_ARENA_MAX, 1);
    mallopt(M_TRIM_THRESHOLD, spare);
}

using PlayerMaker = std::function<std::unique_ptr<AutomaticPlayer>()>;

int Play(const GameInfo& info, const CommandLine& line, const PlayerMaker& makePlayer) {
    ReturnLargeBlocks();
    std::optional<EmptyDataFolder> emptyData;
    if (!line.data.empty())
        Files::SetData(line.data);
    else if (makePlayer)
        emptyData.emplace();
    // Scenes for developers get a folder of their own, so that they don't change the player's data.
    else if (line.scene.starts_with("developers/"))
        Files::SetData(Files::Data() / "developers");

    if (makePlayer) {
        Time::StartCalendarAt(1'780'300'800);  // 1 June 2026, 8:00
        World::Get().loadAtOnce = true;
    }
    if (makePlayer || !line.language.empty())
        System::SetLanguage(line.language.empty() ? "en" : line.language);
    if (line.seed || makePlayer) Random::Shared().Seed(line.seed.value_or(1));

    CrashReports::Watch();
    EndsFromOutside::Watch();
    if (line.headless) TreatMissingAsError();
    if (!OpenScreen(info, line)) return 1;
    EndsFromOutside::WatchScreen();
    Devices::Open();
    LetPointerFindThings();
    SoundOutput::Open(makePlayer != nullptr, !line.hear.empty());
    if (info.prepare) info.prepare();
    World::Get().LoadScene(line.scene.empty() ? info.firstScene : line.scene);

    bool failed = false;
    {
        const std::unique_ptr<AutomaticPlayer> player = makePlayer ? makePlayer() : nullptr;
        RunFrames(line, player.get());
        if (player) player->GameEnds();
        failed = player && player->HasFailed();
    }

    World::Get().TellQuit();
    Settings::Save();
    World::Get().Clear();
    if (makePlayer && ErrorCount() > 0) {  // checked after the world is cleared, which can log errors, too
        failed = true;
        LogInfo("The run failed; ", ErrorCount(), " errors were logged");
    }
    Http::Stop();
    SoundOutput::Close();
    if (!line.hear.empty() && !Files::Write(line.hear, SoundOutput::TakeHeard().ToWav())) {
        LogError(Files::Problem());
        failed = true;
    }
    Interface::Close();
    Devices::Close();
    Screen::Close();
    return failed ? 1 : 0;
}

}  // namespace

int RunGame(const GameInfo& info, int argc, char** argv) {
    CommandLine line;
    try {
        line = CommandLine::Read({argv + 1, argv + std::max(argc, 1)});
    } catch (const std::invalid_argument& problem) {
        LogError(problem.what(), ". --help shows what there is.");
        return 2;
    }
    if (line.help) return LogInfo(CommandLine::Help(argv[0])), 0;
    if (line.version) return LogInfo(info.product, " ", info.version), 0;
    if (line.script.empty()) return RunGame(info, line, {});
    try {
        Script script = Script::ReadFile(line.script);
        if (line.neverReload)
            std::erase_if(script.commands,
                          [](const auto& command) { return command.verb == Script::Verb::reload; });
        return RunGame(info, line, [&] {
            return std::make_unique<ScriptedPlayer>(script, line.shots, info.prepareGame, info.reloadGame);
        });
    } catch (const std::exception& problem) {
        LogError(problem.what());
        return 1;
    }
}

int RunGame(const GameInfo& info, const CommandLine& line, const PlayerMaker& makePlayer) {
    System::SetProgram(info.product, info.company, info.version);
    try {
        return Play(info, line, makePlayer);
    } catch (const std::exception& problem) {
        LogError(problem.what());
        return 1;
    }
}

}  // namespace platform
