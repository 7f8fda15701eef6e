// A video from the shelf to its upload: the equipment, the cards, the cut; and beginning the next one.
#include <array>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Action_card.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/options/UIVideoTypeBox.h"
#include "ui/hud/HudRules.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/cards/UISituationBox.h"

using namespace platform;

namespace {

// ---- The equipment

Routine Pick(std::string list, std::string option) {
    const std::string path = list + "/List/Options/" + option;
    if (!Touch::CanClick(list)) co_return;
    co_await Touch::Click(list);
    for (int tries = 0; tries < 10 && !Touch::CanClick(path); ++tries) co_await RealSeconds(.1);
    co_await Touch::Click(path);
    co_await RealSeconds(.2);
}

Routine SetUp() {
    co_await Pick("Resolution", "Decent");
    co_await Pick("Filter", "No filter");
    co_await Pick("Direction", "From the front");
    co_await Touch::Click("StartRecording");
}

// ---- The cards

std::int64_t PointsOf(const DAO::Action_card& card, const UISituationBox* situation) {
    std::int64_t sum = 0;
    for (auto [skill, points] :
         {std::pair(card.Skill, card.Skill_points), {card.Skill2, card.Skill2_points}}) {
        if (situation)
            for (const auto& modifier : situation->modifiers)
                if (modifier.skill == skill && points > 0) points = modifier.CalculateSkillModified(points);
        sum += points;
    }
    return sum;
}

Routine PlayBestCard() {
    const UISituationBox* situation = nullptr;
    for (const UISituationBox* one : Touch::Shown<UISituationBox>())
        if (one->rules && one->rules->IsVisible()) situation = one;
    UICardBox* best = nullptr;
    for (UICardBox* box : Touch::Usable<UICardBox>())
        if (box->card && (!best || PointsOf(*box->card, situation) > PointsOf(*best->card, situation)))
            best = box;
    if (best)
        co_await Touch::Click(best->GetObject());
    else
        co_await Touch::Click("NewHand");
}

// ---- The cut

Routine Cut() {
    for (int clip = 0; clip < 7; ++clip) {
        co_await Touch::Click(Join("Clips/Clip ", clip));
        co_await RealSeconds(.15);
    }
    co_await Touch::Click("FinishVideo");
}

// ---- The next one

Routine GoToComputer() {
    co_await Touch::Choose("Computer", {"Finish the video", "Publish the video", "New game video",
                                        "New music video", "New kitchen video", "New fashion video"});
}

bool Shows(const Ref<SceneObject>& mark) {
    return mark && mark->IsActive();
}

// What somebody asked for, or else the hottest of the best.
Routine TakeFromShelf() {
    UICollectionItemBox* best = nullptr;
    const auto worth = [](const UICollectionItemBox& box) {
        const std::string heat = box.trend ? box.trend->ShownText() : "";
        return (Shows(box.encargoSignObject) ? 1000 : 0) + float(ToNumber(heat).value_or(0)) +
               (box.stars ? 15 * box.stars->count : 0);
    };
    for (UICollectionItemBox* box : Touch::Usable<UICollectionItemBox>())
        if (box->botonCrear && Touch::CanClick(box->botonCrear->GetObject()) &&
            (!best || worth(*box) > worth(*best)))
            best = box;
    if (best) co_await Touch::Click(best->botonCrear->GetObject());
}

Routine ChooseKind() {
    UIVideoTypeBox* best = nullptr;
    const auto worth = [](const UIVideoTypeBox& box) {
        return Shows(box.encargoSign) * 10 + Shows(box.veryGood) * 2 - Shows(box.bad) * 2;
    };
    for (UIVideoTypeBox* box : Touch::Usable<UIVideoTypeBox>())
        if (!Shows(box->lock) && (!best || worth(*box) > worth(*best))) best = box;
    if (best) co_await Touch::Click(best->GetObject());
    co_await RealSeconds(.2);
    co_await Touch::Click("Begin");
    co_await RealSeconds(1);
}

// An order that had to wait, as for a busy computer, goes on when it is clicked.
bool HasPausedOrder() {
    const PlayerStateManager* me = HudRules::Player();
    return Self::IsFree() &&
           std::ranges::any_of(me->actionQueue, [](const auto& order) { return !order->isActive; });
}
Routine Resume() {
    co_await Touch::Click("Order0");
    co_await RealSeconds(1);
}

}  // namespace

Habits VideoSteps() {
    using enum EPopup;
    return {
        {"set up", [] { return Touch::CanClick("Resolution") || Touch::CanClick("StartRecording"); }, SetUp},
        {"play card", [] { return Ui::IsScreenActive(VideoCardsGame); }, PlayBestCard},
        {"cut", [] { return Touch::CanClick("FinishVideo") || Touch::CanClick("Clips/Clip 0"); }, Cut},
        {"choose kind", [] { return Touch::CanClick("Begin"); }, ChooseKind},
        {"take from shelf", [] { return !Touch::Usable<UICollectionItemBox>().empty(); }, TakeFromShelf}};
}

Habits NextVideo() {
    return {{"go on with it", HasPausedOrder, Resume, 8},
            {"go to the computer", [] { return Self::IsFree() && !HasPausedOrder(); }, GoToComputer, 5}};
}
