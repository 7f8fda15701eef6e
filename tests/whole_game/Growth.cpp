// What a grown star spends its points on: talents, and cards for the next videos.
#include "data/tables/Vidstar.h"
#include "platform/play/Hands.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/info/talents/UITalent.h"
#include "ui/video/cards/UICardBox.h"

using namespace platform;

namespace {

// The first that can be bought, wherever it stands on the page.
template <class T>
Routine BuyOne() {
    for (int rows = 0; rows < 40; ++rows) {
        const std::vector<T*> all = Touch::Usable<T>();
        const auto one = std::ranges::find_if(all, [](const T* each) { return each->CanBeBought(); });
        if (one != all.end()) {
            co_await Touch::Click((*one)->GetObject());
            break;
        }
        co_await Hands::Press("Down");
        co_await RealSeconds(.3);
    }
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
