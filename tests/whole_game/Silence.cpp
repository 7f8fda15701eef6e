#include "tests/whole_game/Silence.h"

#include <algorithm>
#include <cctype>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"

using namespace platform;

namespace {

constexpr double patience = 2;  // seconds

// Ignores texts with few letters, because clocks and counters change by themselves.
bool IsWord(const std::string& text) {
    return std::ranges::count_if(text, [](unsigned char one) { return std::isalpha(one) != 0; }) > 5;
}

Silence::Look Words() {
    Silence::Look words;
    for (const Label* label : Touch::Shown<Label>())
        if (std::string text = label->ShownText(); label->IsVisible() && IsWord(text))
            words.push_back(std::move(text));
    return words;
}

bool HasNewWord(const Silence::Look& before) {
    return std::ranges::any_of(Words(), [&](const auto& word) { return !std::ranges::count(before, word); });
}

// What a press can change: texts, controls, orders, the money, the speed and the camera.
Silence::Look LookAround() {
    Silence::Look all = Words();
    for (const Control* control : Touch::Shown<Control>())
        if (control->IsVisible())
            all.push_back(Join(control->GetObject().Path(), control->ShownText(), control->IsDisabled(),
                               dynamic_cast<const Field*>(control) && control->IsFocused()));
    if (const PlayerStateManager* star = HudRules::Player()) {
        for (const auto& order : star->actionQueue) all.push_back(Join("order ", order->id, order->isActive));
        all.push_back(Join("does ", int(star->currentStateEnum)));
    }
    if (const Engine* engine = HudRules::RunningGame())
        all.push_back(Join("has ", engine->Money(), ", runs at ", engine->SpeedFactor()));
    if (const Camera* camera = Camera::Main()) {
        const vec3 place = camera->GetObject().GetPosition();
        all.push_back(Join("sees from ", Fixed(place.x, 1), " ", Fixed(place.y, 1), " ", Fixed(place.z, 1)));
    }
    return all;
}

}  // namespace

void Silence::NotePress(std::string control) {
    pressed_ = std::move(control);
    before_ = LookAround();
}

bool Silence::IsBroken() const {
    return LookAround() != before_;
}

void Silence::Listen() {
    PlayerStateManager* star = HudRules::Player();
    if (star != star_.Get()) {
        star_ = star;
        heard_.clear();
        gone_.clear();
        orders_.clear();
        if (star) {
            heard_.push_back(star->event_OrderCancelled.Subscribe([this](int id) {
                if (orders_.contains(id)) Lose(orders_[id], "cancelled");
            }));
            heard_.push_back(star->event_OrderPaused.Subscribe([this] {
                for (const auto& order : star_->actionQueue)
                    if (!order->isActive && orders_.contains(order->id) &&
                        !orders_[order->id].ends_with("paused"))
                        Lose(orders_[order->id], "paused");
            }));
        }
    }
    if (star)
        for (const auto& order : star->actionQueue)
            orders_[order->id] = Join(NameOf(order->order), order->isActive ? "" : " paused");
    std::erase_if(gone_, [](const Gone& one) {
        if (HasNewWord(one.before)) return true;
        if (Time::RealNow() < one.time + patience) return false;
        LogInfo("WITHOUT A WORD ", one.order, "   (", NameOf(Loader::ActualScene), ")");
        return true;
    });
}

void Silence::Lose(const std::string& order, std::string_view how) {
    if (pressed_.find("/Orders/") != std::string::npos) return;  // the player has clicked the order away
    gone_.push_back({Join(order, " ", how), Time::RealNow(), Words()});
}
