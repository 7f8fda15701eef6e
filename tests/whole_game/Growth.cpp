// What a grown star spends its points on: talents, and cards for the next videos.
#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/info/talents/UITalent.h"
#include "ui/video/cards/UICardBox.h"

using namespace platform;

namespace {

template <class T>
T* Offered() {
    for (T* one : Touch::Shown<T>())
        if (one->CanBeBought() && Touch::CanClick(one->GetObject())) return one;
    return nullptr;
}
template <class T>
Routine BuyOne() {
    co_await Touch::ScrollUntil([] { return Offered<T>() || Ui::IsTherePopupVisible(); });
    if (const T* one = Offered<T>()) co_await Touch::Click(one->GetObject());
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
