// Spends the star's points on talents, and on cards for the next videos.
#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/Talent.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/info/talents/UITalent.h"
#include "ui/video/cards/UICardBox.h"

using namespace platform;

namespace {

// Prefers talents for the player's channel, and among them those with a single rank, because most of these
// open a new kind of video.
int WorthOf(const UITalent& box) {
    const bool isOwn = box.talent->channel_id == int(Engine::GetChannelType());
    return isOwn ? 1 + (box.talent->rankMax == 1) : 0;
}
int WorthOf(const UICardBox&) {
    return 0;
}

template <class T>
Ref<T> Best() {
    T* best = nullptr;
    for (T* one : Touch::Shown<T>())
        if (one->CanBeBought() && (!best || WorthOf(*one) > WorthOf(*best))) best = one;
    return best;
}
template <class T>
Routine BuyOne() {
    const Ref<T> best = Best<T>();
    if (!best) co_return;
    co_await Touch::ScrollUntil(
        [best] { return !best || Touch::CanClick(best->GetObject()) || Ui::IsTherePopupVisible(); });
    if (best) co_await Touch::Click(best->GetObject());
    co_await RealSeconds(.5);
}

Routine Learn() {
    co_await Touch::ClickInTurn({"BarTalents"});
    co_await BuyOne<UITalent>();
    co_await Touch::ClickInTurn({"Back"});
}

Routine BuyCard() {
    co_await Touch::ClickInTurn({"BarCards"});
    co_await BuyOne<UICardBox>();
    co_await Touch::ClickInTurn({"All right", "Back"});
}

}  // namespace

Habits Growth() {
    return {
        {"learn a talent", [] { return Self::IsFree() && Self::Star().data->Talent_points > 0; }, Learn, 300},
        {"buy a card", [] { return Self::IsFree() && CardsDAO::enoughtToBuyCards(); }, BuyCard, 60}};
}
