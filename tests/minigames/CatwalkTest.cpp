#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_catwalk_data.h"
#include "data/tables/Moda_minigame_shows.h"
#include "data/tables/Vidstar.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/catwalk/ModaPlayerView.h"
#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/CatwalkPlan.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/simulation/NewGame.h"
#include "tests/world/GoingOut.h"
#include "ui/fashion/catwalk/UIModaMiniGameWearing.h"
#include "ui/fashion/catwalk/UIModaMiniGameWearingItem.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameResult.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameResultBrand.h"
#include "ui/fashion/shows/UIModaCreateCatwalk.h"
#include "ui/popups/UIMenuConfirmation.h"

using enum EModaMinigameState;

namespace {

using Wardrobes = std::map<std::int64_t, std::string>;

Wardrobes ClothesOfEverybody() {
    Wardrobes all;
    for (const DAO::Vidstar* star : DAO::DAOExcel::Vidstar->fill())
        if (const auto who = VidstarDAO::GetVidstarController(star->Id); who && who->avatar)
            for (const AvatarData::Piece& piece : who->avatar->pieces)
                all[star->Id] += std::to_string(piece.Id_cloth) + piece.Color_1 + " ";
    return all;
}

struct Backstage {
    LivingHouse life{ChannelType::Moda, 5, {"house=1", "subs=12000", "catwalk=0"}};
    Wardrobes clothes;

    Backstage() {
        REQUIRE(LiveUntilScene(life, "Moda_Camerino"));
        clothes = ClothesOfEverybody();
    }
    static ModaMinigameController& show() { return *ModaMinigameController::instance; }
    void Reach(EModaMinigameState state, float seconds = 90) {
        REQUIRE(life.LiveUntil([state] { return show().currentState == state; }, seconds));
    }
    void Choose(bool right) {
        const int place = (show().getCurentRoundData()->posBuena + (right ? 0 : 1)) % 4;
        for (auto* box : show()._ui_wearing->GetObject().FindComponents<UIModaMiniGameWearingItem>(false))
            box->clothesButtons[std::size_t(place)]->Click();
    }
    // Dresses a model in the right clothes or in wrong ones, and waits until the walk is over.
    void PlayModel(bool right) {
        Reach(MoodBoard);
        show().continueButton_click();
        while (show().currentState == Wearing) {
            Choose(right);
            life.LiveSeconds(.5f);
        }
        REQUIRE(show().currentState == Pasarela);
        REQUIRE(life.LiveUntil([] { return show().currentState != Pasarela; }, 60));
    }
};

}  // namespace

TEST_CASE("a fashion show counts, pays once, and leaves everybody in their own clothes") {
    Backstage stage;
    auto& show = Backstage::show();
    DAO::Event& event = *show.evento;
    show.continueButton_click();
    stage.PlayModel(true);
    const ModaMinigameData::RoundData& first = show.data->roundData.at(0);
    const std::int64_t asked = show.data->show_config->Clothing;
    CHECK(first.clothesGoods == asked);
    CHECK(first.qTEGoods == 0);
    CHECK(first.SecondsScore > 0);
    CHECK(first.totalScore == 50 * asked + first.SecondsScore);

    const DAO::Moda_minigame_shows& row = *show.data->show_config;
    std::int64_t& paid = (*ModaMinigameController::m_catwalkData)->Price_paid;
    bool isInvited = false;
    SUBCASE("the player has booked it") {
        paid = row.Price;
    }
    SUBCASE("the player was invited, and gets into debt") {
        isInvited = true;
        paid = 0;
        stage.life.engine().SetMoney(0);
    }
    event.Cost = 25;  // the ticket
    const float money = stage.life.engine().Money();
    const std::int64_t subscribers = ChannelDAO::getChannel()->Subscribers;
    CHECK(event.Assisted == 0);
    stage.PlayModel(false);
    const ModaMinigameData::RoundData& second = show.data->roundData.at(1);
    CHECK(second.clothesGoods == 0);
    CHECK(second.clothesResult.size() == std::size_t(asked));
    CHECK(second.totalScore == 0);
    CHECK(ModaMinigameController::Catwalk().Score == first.totalScore);

    REQUIRE(show.currentState == Result);
    CHECK(event.Assisted == 1);  // so a save that is made now doesn't begin the show again
    const std::int64_t earned = ModaCatwalkDAO::GetRewardCash(row, first.totalScore * 100 / row.Max_score);
    const std::int64_t rent = isInvited ? std::int64_t(row.Price) : 0;
    CHECK(stage.life.engine().Money() == doctest::Approx(money + float(earned - rent)));
    const std::int64_t more = ChannelDAO::getChannel()->Subscribers;
    CHECK(more > subscribers);

    show.startGameResult();  // shows the earnings, but doesn't pay them again
    CHECK(stage.life.engine().Money() == doctest::Approx(money + float(earned - rent)));
    CHECK(ChannelDAO::getChannel()->Subscribers == more);
    const std::int64_t spent = row.Price + event.Cost;
    CHECK(show._ui_moda_game_result->expenses->text.Get() == LocaleManager::formatMoney(float(spent), 0));

    show.EndGame();
    REQUIRE(LiveUntilScene(stage.life, "habitacio_tavo_house1"));
    const Wardrobes now = ClothesOfEverybody();
    for (const auto& [who, worn] : stage.clothes) CHECK_MESSAGE(now.at(who) == worn, who);
}

TEST_CASE("who closes a pause over the card that explains the show still reads the card") {
    Backstage stage;
    stage.Reach(RoundInfo);
    stage.life.LiveSeconds(3);
    const auto press = [&](platform::Key key) {
        for (const bool down : {true, false}) {
            platform::Input::FeedKey(key, down);
            stage.life.LiveSeconds(1);
        }
    };
    for (const bool isPaused : {true, false}) {
        press(platform::Key::Escape);
        CHECK(Ui::IsPauseActive() == isPaused);
    }
    CHECK(Backstage::show().currentState == RoundInfo);
    press(platform::Key::Return);
    CHECK(Backstage::show().currentState != RoundInfo);
}

TEST_CASE("what the player has to choose is taken off the model, and no other garment takes its place") {
    Backstage stage;
    auto& show = Backstage::show();
    show.continueButton_click();
    stage.Reach(MoodBoard);
    auto& outfit = show.getCurentRoundData()->avatar_pieces;
    outfit = {};
    for (const ClothType type : {ClothType::torso, ClothType::legs, ClothType::shoes})
        outfit[std::size_t(ModaMinigameController::TipoSimplificado::convierte(type))] =
            ClothDAO::GetCloth(type, int(show.getAvatarData()->sex), true).front();
    show.continueButton_click();
    REQUIRE(show.getCurentRoundData()->selected_piezes.size() == 3);
    for (const DAO::Cloth_item* piece : show.getCurentRoundData()->selected_piezes) {
        const std::int64_t worn = show.getAvatarData()->GetPiece(ClothType(piece->Type))->Id_cloth;
        CHECK(ClothDAO::IsBasicCloth(*ClothDAO::GetCloth(worn)));
    }
}

TEST_CASE("the last garment and the end of the time send the model out once") {
    Backstage stage;
    auto& show = Backstage::show();
    show.continueButton_click();
    stage.Reach(MoodBoard);
    show.continueButton_click();
    REQUIRE(stage.life.LiveUntil([&] { return show.secondsLeft == 0; }, 90));
    show.GoToPasarela();  // as if the last garment had been chosen just now
    stage.life.LiveSeconds(.9f);
    const float onTheWay = show.modelView->GetObject().GetPosition().z;
    stage.life.LiveSeconds(.6f);
    CHECK(show.modelView->GetObject().GetPosition().z > onTheWay);
    REQUIRE(stage.life.LiveUntil([&] { return show.currentState == RoundCountDown; }, 60));
    CHECK(show.currentRound == 1);
}

TEST_CASE("a fashion house that a show has made known is presented at home, too") {
    Backstage stage;
    auto& show = Backstage::show();
    show.currentRound = int(show.data->roundData.size()) - 1;
    show.continueButton_click();
    stage.Reach(MoodBoard);
    show.continueButton_click();
    show.GoToPasarela();
    const std::int64_t rival = show.data->company->Id_competency;
    REQUIRE_FALSE(ModaCatwalkDAO::IsKnownBrand(rival));
    show.GoToCamerino();
    REQUIRE(show.currentState == Result);
    REQUIRE(ModaCatwalkDAO::IsKnownBrand(rival));
    show.startGameResult();
    stage.life.LiveSeconds(2);
    show.EndGame();
    REQUIRE(LiveUntilScene(stage.life, "habitacio_tavo_house1"));
    std::string said;
    CHECK(stage.life.LiveUntil(
        [&] {
            if (const auto& popup = UIController::instance->popBi; popup->isVisible)
                said += popup->textDes->text.Get();
            Ui::HideAllScreens();
            AgreeToAll();
            return said.find(CompanyDAO::GetCompanyName(rival)) != std::string::npos;
        },
        60));
}

TEST_CASE("booking a fashion show costs money, takes a free day, and blocks the next for a week") {
    NewGame game(ChannelType::Moda);
    game.engine().current_day = 50.3f;
    game.engine().SetMoney(200);
    CatwalkPlan plan{.showKey = "moda_show_01", .day = OwnEvening::FreeDay(2), .brand = 1, .models = 2};
    CHECK(plan.day == 52);
    CHECK(ModaCatwalkDAO::CanCreateCatwalk());
    CHECK(plan.Book());
    CHECK(game.engine().Money() == 75);
    CHECK(OwnEvening::FreeDay(2) == 53);
    CHECK_FALSE(plan.Book());
    CHECK(game.engine().Money() == 75);

    const DAO::Event& event = *EventDAO::GetEventByDay(52);
    CHECK(std::fmod(event.Day, 1.f) * 24 == doctest::Approx(19).epsilon(.001));
    CHECK(event.Id_company == 0);
    const DAO::Moda_catwalk_data& row = *ModaCatwalkDAO::GetCatwalkData(event);
    CHECK(row.Difficulty == "easy");
    CHECK(ModaCatwalkDAO::GetShow(row)->Models == 2);
    game.engine().current_day = 57;
    CHECK_FALSE(ModaCatwalkDAO::CanCreateCatwalk());
    ModaCatwalkDAO::UpdateCatwalkData(*ModaCatwalkDAO::GetCatwalkData(event), "moda_show_01", 1, 2, false,
                                      ModaCatwalkDAO::EDifficulty::EASY);
    game.engine().current_day = 57.4f;
    CHECK(ModaCatwalkDAO::CanCreateCatwalk());  // changing the plan doesn't make the player wait longer
}

TEST_CASE("a fashion show's mark decides what it brings") {
    NewGame game(ChannelType::Moda);
    const DAO::Moda_minigame_shows& show = *DAO::DAOExcel::Moda_minigame_shows->getByid(1);
    ChannelDAO::getChannel()->Subscribers = 100000;
    struct Row {
        int percent, comments, interest;
        std::int64_t cash, subscribers;
    };
    for (const auto& [percent, comments, interest, cash, subscribers] : {Row{0, 0, 0, 15, 300},
                                                                         {5, 0, 0, 15, 300},
                                                                         Row{25, 1, 28, 46, 900},
                                                                         Row{84, 2, 70, 217, 4200},
                                                                         Row{85, 3, 84, 279, 5400},
                                                                         Row{100, 3, 98, 310, 6000}}) {
        CAPTURE(percent);
        CHECK(ModaCatwalkDAO::GetCommentResult(percent) == comments);
        CHECK(ModaCatwalkDAO::GetInterestResult(percent) == interest);
        CHECK(ModaCatwalkDAO::GetRewardCash(show, percent) == cash);
        CHECK(ModaCatwalkDAO::GetRewardSubs(show, percent) == subscribers);
    }
    ChannelDAO::getChannel()->Subscribers = 100;
    CHECK(ModaCatwalkDAO::GetRewardSubs(show, 0) == 50);
    ChannelDAO::getChannel()->Subscribers = 900000000;
    CHECK(ModaCatwalkDAO::GetRewardSubs(show, 100) == 6000);
    CHECK(ModaCatwalkDAO::GetRewardSubs(show, 0) == 300);
}

TEST_CASE("the offer of fashion houses is the same for the same day, and the player knows some of them") {
    NewGame game(ChannelType::Moda);
    const auto offered = ModaCatwalkDAO::GetAvailableBrands(12);
    CHECK(offered.size() == 3);
    CHECK(offered == ModaCatwalkDAO::GetAvailableBrands(12));
    CHECK_FALSE(ModaCatwalkDAO::IsKnownBrand(offered.back()));
    CompanyDAO::UnlockCompany(offered.back());
    CHECK(ModaCatwalkDAO::IsKnownBrand(offered.back()));
}

TEST_CASE("the player who is invited to give a show reads that the hall wants its rent afterwards") {
    LivingHouse life(ChannelType::Moda, 5, {"house=3", "money=0"});
    const std::int64_t kind = DAO::DAOExcel::Moda_minigame_shows->fill().front()->Id;
    DAO::Moda_catwalk_data& show = *ModaCatwalkDAO::GetCatwalkData(
        *life.engine().narrativa->CreatePasarelaModa(EventDAO::EType::Pasarela1, kind, 1, 0, 3, 0));
    for (const bool isPaid : {false, true}) {
        CAPTURE(isPaid);
        show.Price_paid =
            isPaid ? std::int64_t(DAO::DAOExcel::Moda_minigame_shows->fill().front()->Price) : 0;
        Ui::ShowScreen(PlannedCatwalk{&show});
        REQUIRE(life.LiveUntil([] { return Ui::IsScreenActive(EPopup::ModaCatwalk); }, 10));
        life.LiveSeconds(1);
        const auto& page = *platform::World::Get().FindComponent<UIModaCreateCatwalk>();
        CHECK(page.rentLaterText->IsActive() == !isPaid);
        CHECK_FALSE(page.nextButton->isTooDear);
        Ui::HideAllScreens();
        life.LiveSeconds(1);
    }
}

TEST_CASE("how a brand's affinity fills its bar") {
    using Bar = UIModaMiniGameResultBrand;
    for (const auto& [affinity, level, part] : {std::tuple(0.f, 0, 0.f), std::tuple(28.f, 1, .9f),
                                                std::tuple(98.f, 3, .95f), std::tuple(103.f, 4, 3 / 49.f)}) {
        CAPTURE(affinity);
        CHECK(Bar::GetAffinityLevelValues(affinity).first == level);
        CHECK(Bar::GetAffinityLevelValues(affinity).second == doctest::Approx(part));
    }
}

TEST_CASE("a fashion show that can't be held is paid back, and the player gets home") {
    LivingHouse life(ChannelType::Moda, 5, {"house=1", "catwalk=0"});
    DAO::Moda_catwalk_data& row = *DAO::DAOExcel::Moda_catwalk_data->FillData().back();
    REQUIRE(row.Price_paid > 0);
    const float money = life.engine().Money() + float(row.Price_paid);
    SUBCASE("its kind isn't there any more") {
        row.Show_id = 999;
        REQUIRE(LiveUntilScene(life, "Moda_Camerino"));
    }
    SUBCASE("there is nobody to dress") {
        REQUIRE(LiveUntilScene(life, "Moda_Camerino"));
        for (DAO::Vidstar* star : DAO::DAOExcel::Vidstar->fill()) star->Is_professional = 2;
        ModaMinigameController::instance->continueButton_click();
    }
    UIMenuConfirmation& alert = *UIController::instance->globalAlertPopup;
    REQUIRE(life.LiveUntil([&] { return alert.isVisible(); }, 20));
    life.LiveSeconds(2);
    alert.OnButtonAccept();
    REQUIRE(LiveUntilScene(life, "habitacio_tavo_house1"));
    CHECK(life.engine().Money() >= money);
    platform::ForgetErrors();
}
