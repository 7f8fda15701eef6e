// Talents, their screen, and what levels and houses open.
#include <doctest/doctest.h>

#include "platform/ui/widgets/Label.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/UIController.h"
#include "ui/info/talents/UITalent.h"
#include "ui/info/talents/UITalentTree.h"
#include "ui/info/talents/UITalents.h"

using namespace platform;
using Kind = TalentTree::TalentType;

namespace {

void RiseTo(int level) {
    VidstarController& player = *Engine::Get()->vidstar;
    while (player.mainLevel < level)
        player.AddMainExp(float(VidstarController::getExperienciePerLevel(player.mainLevel + 1) + 1) -
                          player.GetCurrentMainExp());
}

UITalents& Open(LivingHouse& house) {
    UIController& screens = *UIController::instance;
    screens.ShowScreen(EPopup::Talents);
    REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::Talents); }, 1));
    return dynamic_cast<UITalents&>(*screens.activePopup);
}

UITalent& BoxOf(UITalents& screen, Kind kind) {
    const auto boxes = screen.GetObject().FindComponents<UITalent>();
    return **std::ranges::find(boxes, kind, &UITalent::talentID);
}

}  // namespace

TEST_SUITE_BEGIN("talents");

TEST_CASE("every talent of every channel stands on the screen once, right of one that it needs") {
    for (const ChannelType channel :
         {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
        LivingHouse house(channel);
        UITalents& screen = Open(house);
        screen.ToPasives(), screen.ToActives();
        std::vector<UITalent*> boxes = screen.activesTalent->talentBoxes;
        std::ranges::copy(screen.pasivesTalent->talentBoxes, std::back_inserter(boxes));
        const auto& talents = house.engine().talentController->talentTree->talentsData;
        CHECK(boxes.size() == talents.size());
        for (const auto& [kind, talent] : talents) {
            INFO(NameOf(kind));
            REQUIRE(std::ranges::count(boxes, kind, &UITalent::talentID) == 1);
            const auto isToTheLeft = [&](int needed) {
                return BoxOf(screen, Kind(needed)).GetPlaceIn(*screen.activesTalent).Right() <
                       BoxOf(screen, kind).GetPlaceIn(*screen.activesTalent).x;
            };
            const std::vector<int>& needs = talent.conditions.requirementTalents;
            CHECK((needs.empty() || std::ranges::any_of(needs, isToTheLeft)));
        }
    }
}

TEST_CASE("a point buys one rank of a talent whose level has come, and a save keeps it") {
    LivingHouse house(ChannelType::Gaming);
    const auto rankOf = [&](Kind kind) {
        return house.engine().talentController->talentTree->talentsData.at(kind).rank;
    };
    RiseTo(5);
    VidstarController& player = *house.engine().vidstar;
    REQUIRE(player.talentPoints == 2);
    CHECK(rankOf(Kind::Vlog) == 1);  // this talent comes with its level and costs no point
    UITalents& screen = Open(house);
    const struct {
        Kind clicked;
        int rank, points;
    } clicks[] = {{Kind::Unboxing, 0, 2},  // needs `PrimerasImpresiones`
                  {Kind::Casual, 0, 2},    // needs level 9
                  {Kind::PrimerasImpresiones, 1, 1},
                  {Kind::PrimerasImpresiones, 1, 1},  // has only one rank
                  {Kind::Unboxing, 1, 0}};
    for (const auto& click : clicks) {
        INFO(NameOf(click.clicked));
        BoxOf(screen, click.clicked).Click();
        CHECK(rankOf(click.clicked) == click.rank);
        CHECK(player.talentPoints == click.points);
    }
    screen.activesTalent->UpdateLastTalenthovered(BoxOf(screen, Kind::Viciadillo));
    CHECK(screen.GetObject().Need("Needs").NeedComponent<Label>().text.Get() ==
          "Needs: level 33; Velvet Thumb or Iron Thumb, learned twice");
    screen.activesTalent->UpdateLastTalenthovered(BoxOf(screen, Kind::Casual));
    CHECK(screen.GetObject().Need("Needs").NeedComponent<Label>().text.Get() == "Needs: level 9");
    screen.OnButtonClose();

    house.GoOnFrom(house.Save());
    CHECK(rankOf(Kind::Unboxing) == 1);
    CHECK(house.engine().vidstar->talentPoints == 0);
}

TEST_CASE("features open with their level and their house") {
    using enum ProgressController::ProgressElement;
    LivingHouse game(ChannelType::Gaming);
    Engine& engine = game.engine();
    const struct {
        ProgressController::ProgressElement feature;
        int house, level;
        bool isOpen;
    } cases[] = {{NextHome, 0, 4, false},     {NextHome, 0, 5, true},      {NextHome, 1, 9, false},
                 {NextHome, 5, 99, false},    {MaxHome, 0, 6, false},      {MaxHome, 0, 7, true},
                 {MaxHome, 5, 200, false},    {VideoReview, 1, 8, false},  {VideoReview, 1, 9, true},
                 {Vlog, 0, 4, false},         {Vlog, 0, 5, true},          {FoodShop, 0, 7, false},
                 {FoodShop, 1, 1, true},      {Disco, 0, 7, false},        {GamesShop, 0, 1, true},
                 {MusicShop, 0, 1, false},    {MobileSelfie, 0, 1, false}, {NewColaborator, 2, 1, false},
                 {NewColaborator, 3, 1, true}};
    for (const auto& one : cases) {
        INFO(int(one.feature), " in house ", one.house, " at level ", one.level);
        engine.current_house = one.house;
        engine.vidstar->mainLevel = one.level;
        CHECK(engine.progress->CheckProgressElement(one.feature) == one.isOpen);
    }
}
