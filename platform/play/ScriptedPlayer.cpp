#include "platform/play/ScriptedPlayer.h"

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Devices.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/render/Drawing.h"
#include "platform/render/Screen.h"
#include "platform/scene/World.h"
#include "platform/system/Settings.h"
#include "platform/ui/Focus.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"

namespace platform {
namespace {

constexpr double patience = 5;  // seconds that a thing may take to come, to be free or to show a text

bool IsWritingIn(std::string_view name) {  // no click is needed there, and a second one would select the text
    const Control* field = Focus::Get();
    return Input::IsTyping() && field && ThingFinder::Find(name) == &field->GetObject();
}

}  // namespace

ScriptedPlayer::ScriptedPlayer(Script script, Path shots, GameMaker prepareGame, GameReloader reloadGame)
    : script_(std::move(script)),
      shots_(std::move(shots)),
      prepareGame_(prepareGame),
      reloadGame_(reloadGame) {
    playing_ = routines_.Start(Play());
}

void ScriptedPlayer::Update() {
    routines_.Update();
}

// True if this frame must be drawn. The others may be left out, because drawing takes long.
bool ScriptedPlayer::WantsPicture() const {
    const bool waitsLong = Time::RealNow() > commandBegan_ + 2;
    return wantsPicture_ || Time::Frame() % (waitsLong ? 240 : 15) == 0;
}

void ScriptedPlayer::GameEnds() {
    if (!IsDone() && at_ + 1 != script_.commands.size()) Fail("the game ended here");
}

void ScriptedPlayer::Fail(std::string_view reason) {
    const Script::Command& command = script_.commands[at_];
    if (!std::exchange(failed_, true)) LogError(command.file, ":", command.line, ": ", reason);
}

Routine ScriptedPlayer::Play() {
    co_await NextFrame();  // until the first scene is open
    for (at_ = 0; at_ < script_.commands.size(); ++at_) {
        commandBegan_ = Time::RealNow();
        if (!co_await Run(script_.commands[at_])) failed_ = true;
        if (failed_) {
            co_await Shoot("failed");
            co_return;
        }
    }
    LogInfo("Played with ", Hands::CountPresses(), " presses");
}

Routine ScriptedPlayer::Run(Script::Command command) {
    using Verb = Script::Verb;
    switch (command.verb) {
        case Verb::click:
            co_await Click(command.name);
            break;
        case Verb::move:
            co_await MoveTo(command.name);
            break;
        case Verb::hold:
            co_await MoveTo(command.name);
            if (!failed_) Hands::Grab();
            co_await NextFrame();
            break;
        case Verb::drop:
            co_await Drop(command.name);
            break;
        case Verb::finger:
            Hands::UseFinger(command.x != 0);
            break;
        case Verb::type:
            if (!IsWritingIn(command.name)) co_await Click(command.name);
            if (!failed_) Input::FeedText(command.text);
            co_await NextFrame();
            break;
        case Verb::press:
            co_await Hands::Press(command.name, command.x);
            break;
        case Verb::stick: {
            using enum PadAxis;
            const auto [first, second] = command.name == "left"    ? std::pair(LeftX, LeftY)
                                         : command.name == "right" ? std::pair(RightX, RightY)
                                                                   : std::pair(LeftTrigger, RightTrigger);
            Input::FeedPadAxis(first, command.x);
            Input::FeedPadAxis(second, command.y);
            break;
        }
        case Verb::steer:
            co_await Steer(command.name);
            break;
        case Verb::wait:
            co_await RealSeconds(command.x);
            break;
        case Verb::until:
        case Verb::gone: {
            const bool wanted = command.verb == Verb::until;
            const double end = Time::RealNow() + command.x;
            while ((ThingFinder::Find(command.name) != nullptr) != wanted) {
                if (Time::RealNow() >= end) {
                    Fail(Join("after ", command.x, " seconds \"", command.name,
                              wanted ? "\" hasn't come" : "\" is still there"));
                    break;
                }
                co_await NextFrame();
            }
            break;
        }
        case Verb::keep:
            co_await Keep(command.words);
            break;
        case Verb::meet:
            co_await Meet(command.name, command.text, command.x);
            break;
        case Verb::expect:
            co_await Expect(command.name, command.text);
            break;
        case Verb::focus:
            co_await ExpectFocus(command.name);
            break;
        case Verb::setting:
            if (const std::string held = Settings::GetText(command.name, "");
                !ThingFinder::Matches(held, command.text))
                Fail(Join("the setting ", command.name, " is \"", held, "\", not \"", command.text, "\""));
            break;
        case Verb::set:
            Settings::SetText(command.name, command.text);
            break;
        case Verb::scene:
            co_await Open(command.name);
            break;
        case Verb::game:
            co_await Open(prepareGame_(command.words));
            break;
        case Verb::reload:
            co_await reloadGame_();
            break;
        case Verb::slow:
            slowness_ = command.x;
            break;
        case Verb::away:
            Devices::ChangeFocus(false);
            if (command.x > 0) co_await RealSeconds(command.x);
            Devices::ChangeFocus(true);
            break;
        case Verb::shot:
            co_await Shoot(command.name);
            break;
        case Verb::view:
            co_await Shoot(command.name, false);
            break;
        case Verb::include:  // replaced by the file's lines when the script is read
            break;
    }
}

Routine ScriptedPlayer::MoveTo(std::string name) {
    constexpr double longestFlight = .5;
    const double end = Time::RealNow() + patience;
    double landed = 0;
    std::string problem;
    std::optional<vec2> spot;
    for (;;) {
        const std::optional<vec2> before = spot;
        spot = ThingFinder::FindSpot(name, problem);
        const double now = Time::RealNow();
        if (spot) {
            // Let an option fly to its place first, or it leaves the pointer behind. Some signs never rest.
            if (landed == 0) landed = now + longestFlight;
            const SceneObject* const thing = ThingFinder::Find(name);
            if (spot == before || now >= landed || !thing || !thing->GetComponent<Widget>()) break;
        } else if (now >= end) {
            Fail(problem);
            co_return;
        }
        co_await NextFrame();
    }
    co_await Hands::PointAt(*spot);
}

Routine ScriptedPlayer::Click(std::string name) {
    if (name == "anywhere") {
        co_await Hands::ClickAt(vec2(Screen::Size()) / 2.f);
        co_return;
    }
    co_await MoveTo(name);
    if (failed_) co_return;
    if (const int count = ThingFinder::CountButtons(name); count > 1)
        LogWarning("\"", name, "\" is on ", count,
                   " buttons, and the uppermost was clicked. Its path says which.");
    const SceneObject* const thing = ThingFinder::Find(name);
    const bool isWidget = thing && thing->GetComponent<Widget>();
    const std::string hit = Pointer::Current().object ? Pointer::Current().object->Path() : "nothing";
    co_await Hands::Click();
    if (isWidget && !Pointer::WasClickUsed())
        Fail(Join("a click on \"", name, "\" does nothing: it hit ", hit));
}

Routine ScriptedPlayer::Drop(std::string name) {
    std::string problem;
    const std::optional<vec2> spot = ThingFinder::FindSpot(name, problem);
    if (!spot) {
        Fail(problem);
        co_return;
    }
    co_await Hands::DropAt(*spot);
}

// Moves the cursor to a thing with the left stick, and more slowly when the thing is near.
Routine ScriptedPlayer::Steer(std::string name) {
    constexpr float near = 5, slowsWithin = 120, gentlest = .35f;  // pixels; part of a whole push
    const double end = Time::RealNow() + patience;
    for (;;) {
        const Widget* cursor = Interface::Find("Cursor");
        std::string problem = "no cursor can be seen";
        const std::optional<vec2> spot = cursor ? ThingFinder::FindSpot(name, problem) : std::nullopt;
        const Rect at = cursor ? cursor->GetScreenRect() : Rect();
        const vec2 way = spot ? *spot - vec2(at.x, at.y) : vec2(0);
        const float distance = glm::length(way);
        const vec2 push = way / std::max(distance, 1.f) * glm::clamp(distance / slowsWithin, gentlest, 1.f);
        const bool isThere = spot && distance < near;
        Input::FeedPadAxis(PadAxis::LeftX, isThere ? 0 : push.x);
        Input::FeedPadAxis(PadAxis::LeftY, isThere ? 0 : -push.y);
        if (isThere) break;
        if (Time::RealNow() >= end) {
            Fail(spot ? Join("the cursor doesn't reach \"", name, "\"") : problem);
            break;
        }
        co_await NextFrame();
    }
    co_await NextFrame();
}

Routine ScriptedPlayer::Keep(std::vector<std::string> words) {
    constexpr double longest = 240, between = .5;  // seconds
    const double end = Time::RealNow() + longest;
    while (!failed_ && !ThingFinder::Find(words[0])) {
        if (Time::RealNow() >= end) Fail(Join("after ", longest, " seconds \"", words[0], "\" hasn't come"));
        std::string problem;
        const auto usable = std::find_if(words.begin() + 1, words.end(), [&](const std::string& word) {
            return word.starts_with("Pad.") || ThingFinder::FindSpot(word, problem);
        });
        if (usable != words.end())
            co_await (usable->starts_with("Pad.") ? Hands::Press(*usable) : Click(*usable));
        co_await RealSeconds(between);
    }
}

Routine ScriptedPlayer::Meet(std::string name, std::string other, float seconds) {
    constexpr float near = 1;  // metres, over the floor
    const double end = Time::RealNow() + seconds;
    for (;;) {
        const SceneObject *one = ThingFinder::Find(name), *two = ThingFinder::Find(other);
        const vec3 way = one && two ? one->GetPosition() - two->GetPosition() : vec3(1e9f);
        if (glm::length(vec2(way.x, way.z)) < near) break;
        if (Time::RealNow() >= end) {
            Fail(Join("after ", seconds, " seconds \"", name, "\" isn't at \"", other, "\""));
            break;
        }
        co_await NextFrame();
    }
}

Routine ScriptedPlayer::Expect(std::string name, std::string text) {
    const double end = Time::RealNow() + patience;
    for (;;) {
        const SceneObject* thing = ThingFinder::Find(name);
        const std::string shown = thing ? ThingFinder::TextOn(*thing) : std::string();
        if (thing && ThingFinder::Matches(shown, text)) co_return;
        if (Time::RealNow() >= end) {
            Fail(thing ? Join("\"", name, "\" shows \"", shown, "\", not \"", text, "\"")
                       : Join("nothing called \"", name, "\" can be seen"));
            co_return;
        }
        co_await NextFrame();
    }
}

Routine ScriptedPlayer::ExpectFocus(std::string name) {
    const double end = Time::RealNow() + patience;
    while (!Focus::Get() || &Focus::Get()->GetObject() != ThingFinder::Find(name)) {
        if (Time::RealNow() >= end) {
            Fail(Join("the focus is on ", Focus::Get() ? Focus::Get()->GetObject().Path() : "nothing",
                      ", not on \"", name, "\""));
            co_return;
        }
        co_await NextFrame();
    }
}

Routine ScriptedPlayer::Open(std::string scene) {
    const std::shared_ptr<SceneLoading> loading = World::Get().LoadSceneInBackground(scene);
    while (!loading->IsDone()) co_await NextFrame();
    if (loading->HasFailed()) Fail(Join("the scene ", scene, " can't be opened"));
    co_await NextFrame();
}

Routine ScriptedPlayer::Shoot(std::string file, bool withInterface) {
    wantsPicture_ = true;
    // Wait for some frames, so that live pictures on the screen, such as a mirror's, are drawn, too.
    for (int frame = 0; frame < 3; ++frame) co_await NextFrame();
    wantsPicture_ = false;
    if (!withInterface) {
        Drawing::Refresh();
        Drawing::DrawCameras();
        Screen::Present();
    }
    Path path = shots_ / file;
    if (!path.has_extension()) path += ".png";
    if (!Files::MakeFolder(path.parent_path()) || !Screen::SaveShot(path)) co_return Fail(Files::Problem());
    LogInfo("Picture ", file, " after ", int(Time::RealNow()), " s");
}

}  // namespace platform
