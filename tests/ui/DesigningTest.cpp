// An outfit is designed, made, interrupted, and named. Nothing of it is lost on the way.
#include <doctest/doctest.h>

#include "characters/avatar/AvatarData.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/Video.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/creation/UICCEditorBox.h"
#include "ui/fashion/album/UIModaOutfitAlbum.h"
#include "ui/fashion/album/UIModaOutfitInfo.h"
#include "ui/fashion/closet/PlaceTabs.h"
#include "ui/fashion/sets/OutfitAdvice.h"
#include "ui/fashion/sets/UIModaSetCollabCreation.h"
#include "ui/fashion/sets/UIModaSetCollabCreation_ToggleGroup.h"
#include "ui/fashion/sets/UIModaSetCollabCreation_TogglePair.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "ui/fashion/sets/UIModaSetCreationClothes.h"
#include "ui/fashion/sets/UIModaSetCreationResult.h"
#include "ui/fashion/workshops/UIInkingWorkSpace.h"
#include "ui/fashion/workshops/UIInkingWorkSpaceColourSelector.h"
#include "ui/framework/UIController.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using enum ClothType;

namespace {

constexpr int newOutfit = 3;  // an option of the desk's menu

struct Atelier : LivingHouse {
    Atelier()
        : LivingHouse(ChannelType::Moda, 5,
                      {"house=1", "level=9", "wardrobe=4", "cosmetics=1", "workbench=6", "workbench=9",
                       "workbench=14"}) {}

    VidstarController& Me() const { return *engine().vidstar; }
    const DAO::Cloth_item& Owned(ClothType place, std::size_t number = 0) const {
        ClothDAO::Clothes all = ClothDAO::GetClothPurchased(place, 0);
        std::erase_if(all, [](auto* cloth) { return ClothDAO::IsBasicCloth(*cloth); });
        return *all.at(number);
    }
    UIModaSetCreation& GoToDesk() {
        FindThing<TModaDesk>()->OnActionClicked(newOutfit);
        REQUIRE(LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateModaSet); }, 60));
        LiveSeconds(1);
        return *World::Get().FindComponent<UIModaSetCreation>();
    }
    UIModaSetCreationResult& LookAtResult() {
        Me().ShowFinishedOutfit();
        REQUIRE(LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateModaSetResult); }, 10));
        LiveSeconds(1);
        return *World::Get().FindComponent<UIModaSetCreationResult>();
    }
    static int Powder() {
        return ModaShopDAO::GetConsumableAmount(*ModaShopDAO::GetProductByName("cosmetic_powder"));
    }
};

const DAO::Moda_makeup_data& SundayFace() {
    return *ModaLibraryDAO::GetModaMakeupByName("makeup_sunday_face");
}

}  // namespace

TEST_SUITE_BEGIN("outfits");

TEST_CASE("an outfit is made, named and owned; the same one isn't made twice") {
    Atelier house;
    const std::int64_t wornBefore = house.Me().avatar->GetPiece(torso)->Id_cloth;
    UIModaSetCreation* screen = &house.GoToDesk();
    screen->SelectNewCloth(house.Owned(torso));
    screen->SelectNewCloth(house.Owned(legs));
    screen->SelectNewCloth(house.Owned(dress));
    CHECK(screen->SelectedClothsCount() == 1);
    screen->SelectNewCloth(house.Owned(torso));
    screen->SelectNewCloth(house.Owned(legs));
    CHECK(screen->SelectedClothsCount() == 2);
    screen->SelectMakeup(SundayFace());
    CHECK(screen->OpenCreationResult());
    CHECK(Atelier::Powder() == 0);
    CHECK(ModaLibraryDAO::GetAllSetsCreatedByPlayer().empty());
    REQUIRE(house.LiveUntil([&] { return house.Me().hasModaSetReady; }, 90));

    UIModaSetCreationResult& result = house.LookAtResult();
    CHECK(result.saveButton->IsDisabled());
    result.cancelButton->Click();
    CHECK(result.IsShown());
    UIController::instance->globalAlertPopup->Out();
    result.randomNameButton->Click();
    result.saveButton->Click();
    const auto outfits = ModaLibraryDAO::GetAllSetsCreatedByPlayer();
    REQUIRE(outfits.size() == 1);
    CHECK(ModaSetOwnedDAO::isSetOwned(outfits[0]->Id) == PuchaseState::Purchased);
    CHECK_FALSE(house.Me().createModaSetInfo);
    CHECK(house.Me().avatar->GetPiece(torso)->Id_cloth == wornBefore);

    ModaShopDAO::PurchaseConsumable(*ModaShopDAO::GetProductByName("cosmetic_powder"), 1);
    house.LiveSeconds(1);
    screen = &house.GoToDesk();
    screen->SelectNewCloth(house.Owned(legs));
    screen->SelectNewCloth(house.Owned(torso));
    screen->SelectMakeup(SundayFace());
    CHECK_FALSE(screen->OpenCreationResult());
    CHECK(Ui::IsTherePopupVisible());
}

TEST_CASE("for the first outfit, only places for which something is laid out are open") {
    LivingHouse house(ChannelType::Moda, 1, {"tutorial=1"});
    REQUIRE(house.LiveUntil([] { return Tutorial::IsMainRunning(); }, 10));
    for (const ClothType place : {torso, jacket, piercing})
        ClothDAO::AddPurchaseCloth(ClothDAO::GetCloth(place, 0).back()->Id);
    Ui::ShowScreen(EPopup::CreateModaSet);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateModaSet); }, 5));
    house.LiveSeconds(1);
    std::vector<std::string> open;
    for (const Tab* tab : World::Get().FindComponent<PlaceTabs>()->GetObject().FindComponents<Tab>())
        if (!tab->isLocked) open.push_back(tab->icon);
    CHECK(open == std::vector<std::string>{"wear_torso", "wear_legs", "wear_shoes"});
}

TEST_CASE("an outfit with few stars says why, but not what only viewers can teach") {
    LivingHouse house(ChannelType::Moda);
    const DAO::Moda_adeq_style& clash = *DAO::DAOExcel::Moda_adeq_style->getByAdequation("bad");
    DAO::Moda_set outfit;
    outfit.Id_style1 = int(ModaLibraryDAO::GetStyleByName(clash.Style_1));
    outfit.Id_style2 = int(ModaLibraryDAO::GetStyleByName(clash.Style_2));
    outfit.Id_color1 = outfit.Id_color2 = ModaLibraryDAO::COLOR_NONE->Id;
    const auto says = [&](std::string_view key) {
        return AdviceFor(outfit) == LocaleManager::getLiteral(key);
    };
    outfit.Valoracion = 3;
    CHECK(AdviceFor(outfit).empty());
    outfit.Valoracion = 1;
    CHECK(says("outfit_bad_match"));
    ChannelDAO::addHint(clash.Id, 0, int(CommentHintType::Style));
    CHECK(says("outfit_bad_styles"));
    outfit.Id_style2 = outfit.Id_style1;
    CHECK(says("outfit_few_pieces"));
}

TEST_CASE("whoever mixes too many styles reads all of them before the outfit is made") {
    const LivingHouse house(ChannelType::Moda);
    const auto piece = [](ClothType place, std::string_view style) {
        return DAO::DAOExcel::Cloth_item
            ->FillData([=](const DAO::Cloth_item& one) {
                return one.Type == int(place) && one.Style_1 == style && !ClothDAO::IsBasicCloth(one);
            })
            .at(0);
    };
    ModaSetCreatorDAO::Clothes clothes{piece(torso, "Boho"), piece(legs, "Basic")};
    CHECK(ManyStylesAdvice(ModaSetCreatorDAO::Describe(0, clothes, nullptr)).empty());
    clothes.push_back(piece(shoes, "Psychodelic"));
    const std::string advice = ManyStylesAdvice(ModaSetCreatorDAO::Describe(0, clothes, nullptr));
    for (const ModaStyle style : {ModaStyle::Boho, ModaStyle::Basic, ModaStyle::Psychodelic})
        CHECK(advice.find(ModaLibraryDAO::GetStyleName(style)) != std::string::npos);
}

TEST_CASE("a haircut that is chosen for an outfit stays on") {
    Atelier house;
    const auto chair = ModaShopDAO::GetProductByName("hairdress_level_1");
    ModaShopDAO::PurchaseProduct(*chair, 0);
    ModaShopDAO::SetProductCompleted(chair->Id);
    const ClothDAO::Clothes haircuts = ClothDAO::GetCloth(hair, 0);
    for (std::size_t i = 0; i < 3; ++i) ClothDAO::AddPurchaseCloth(haircuts[i]->Id);

    UIModaSetCreation& screen = house.GoToDesk();
    const SceneObject& tick = screen.clothesPanel->places->GetObject().GetChildren()[0]->Need("Worn");
    CHECK_FALSE(tick.IsActiveSelf());  // the star's own haircut doesn't count as chosen
    screen.SelectNewCloth(*haircuts[2]);
    screen.clothesPanel->OnRightTab();
    screen.clothesPanel->OnLeftTab();
    CHECK(tick.IsActiveSelf());
    REQUIRE(Focus::Get());
    CHECK(Focus::Get()->GetObject().name == LocaleManager::getLiteral(haircuts[2]->Title));
}

TEST_CASE("a dye that can't be paid can't be ordered") {
    Atelier house;
    Ui::ShowScreen(EPopup::TallerTintes);
    house.LiveSeconds(1);
    const auto& screen = *World::Get().FindComponent<UIInkingWorkSpace>();
    UIInkingWorkSpaceColourSelector& colors = *screen.colourSelectorBox;
    const auto isAskedToPay = [&](float money, const std::string& color) {
        house.engine().SetMoney(money);
        colors.OpenColourPickerPanel(0);
        colors.ChangeColour(color);
        REQUIRE(screen.InkButton->IsActive());
        screen.InkButton->Click();
        house.LiveSeconds(.5f);
        return UIController::instance->IsTherePopupVisible();
    };
    CHECK_FALSE(isAskedToPay(3, "color_tomato_hex"));
    CHECK(isAskedToPay(900, "color_paper_hex"));
}

TEST_CASE("who dyes a garment's other colour while the first one is being dyed gets both") {
    Atelier house;
    house.engine().SetMoney(900);
    const auto dye = [&](int colour, const std::string& name) {
        Ui::ShowScreen(EPopup::TallerTintes);
        house.LiveSeconds(1);
        const auto& screen = *World::Get().FindComponent<UIInkingWorkSpace>();
        UIInkingWorkSpaceColourSelector& colors = *screen.colourSelectorBox;
        const DAO::Cloth_item& garment = *colors.GetClothItem();
        REQUIRE(garment.Num_editable_colors > 1);
        colors.OpenColourPickerPanel(colour);
        colors.ChangeColour(name);
        REQUIRE(screen.InkButton->IsActive());
        screen.InkButton->Click();
        house.LiveSeconds(.5f);
        UIController::instance->globalAlertPopup->OnButtonAccept();
        house.LiveSeconds(3);
        return &garment;
    };
    const DAO::Cloth_item* const garment = dye(0, "color_tomato_hex");
    REQUIRE(dye(1, "color_tram_hex") == garment);
    CHECK(house.LiveUntil([&] { return ClothDAO::GetColor2_Owned(*garment) == "color_tram_hex"; }, 60));
    CHECK(ClothDAO::GetColor1_Owned(*garment) == "color_tomato_hex");
}

TEST_CASE("beside the picture of a dyed garment, the album shows the colours it came in") {
    Atelier house;
    const DAO::Cloth_item& top = house.Owned(torso);
    ClothDAO::GetOwned(top.Id)->Color_1 = "color_tomato_hex";
    Ui::ShowScreen(EPopup::ModaOutfitAlbum);
    house.LiveSeconds(1);
    UIModaOutfitAlbum& album = *World::Get().FindComponent<UIModaOutfitAlbum>();
    album.ShowOutfitInformation(ModaSetCreatorDAO::Describe(house.Me().GetID(), {&top}, nullptr));
    const auto* const garment = album._outfitInfo->ofBody->FindComponent<UICCEditorBox>();
    CHECK(garment->coloursImage[0]->fill.Get() == Tone(ClothDAO::GetColorEngine(top.Color_1)));
}

TEST_CASE("an outfit that is called off is sewn on, or lies on the desk again for who learns it") {
    Atelier house;
    UIModaSetCreation* screen = &house.GoToDesk();
    const DAO::Cloth_item &top = house.Owned(torso), &sold = house.Owned(hat);
    screen->SelectNewCloth(top);
    screen->SelectNewCloth(sold);
    screen->SelectMakeup(SundayFace());
    REQUIRE(screen->OpenCreationResult());
    house.LiveSeconds(4);
    const float left = house.Me().createModaSetThink_RemainingTime;
    house.player().CancelCurrentAction();
    house.LiveSeconds(1);
    FindThing<TModaDesk>()->OnActionClicked(newOutfit);
    CHECK(house.LiveUntil([&] { return house.Me().createModaSetThink_RemainingTime < left; }, 20));
    house.player().CancelCurrentAction();
    house.LiveSeconds(1);
    ClothDAO::RemoveCloth(sold.Id);

    Ui::ShowScreen(EPopup::CreateModaSet);
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateModaSet); }, 5));
    house.LiveSeconds(1);
    screen = World::Get().FindComponent<UIModaSetCreation>();
    CHECK(screen->DoesModaSetContainsCloth(top));
    CHECK_FALSE(screen->DoesModaSetContainsCloth(sold));
    CHECK(screen->GetMakeup() == &SundayFace());
    CHECK(Atelier::Powder() == 1);
    CHECK(DAO::DAOExcel::Moda_set->fill().empty());
}

TEST_CASE("an outfit in work is given up after a question, and only its powder comes back") {
    Atelier house;
    UIModaSetCreation& screen = house.GoToDesk();
    screen.SelectNewCloth(house.Owned(torso));
    screen.SelectMakeup(SundayFace());
    REQUIRE(screen.OpenCreationResult());
    house.LiveSeconds(4);
    const auto orders = World::Get().FindComponents<UIGameBoxAction>();
    (*std::ranges::find_if(orders, [](const auto* box) { return !box->IsFree(); }))->button->Click();
    house.LiveSeconds(1.5f);
    CHECK(house.Me().createModaSetInfo);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    CHECK_FALSE(house.Me().createModaSetInfo);
    CHECK(Atelier::Powder() == 1);
    CHECK(DAO::DAOExcel::Moda_set->fill().empty());
}

TEST_CASE("an outfit in work is finished when the game goes on from a save") {
    Atelier house;
    UIModaSetCreation& screen = house.GoToDesk();
    screen.SelectNewCloth(house.Owned(torso, 1));
    const std::int64_t top = house.Owned(torso, 1).Id;
    REQUIRE(screen.OpenCreationResult());
    house.LiveSeconds(4);
    house.GoOnFrom(house.Save());
    REQUIRE(house.LiveUntil([&] { return house.Me().hasModaSetReady; }, 60));
    house.LookAtResult();
    house.GoOnFrom(house.Save());
    REQUIRE(house.Me().hasModaSetReady);
    house.LookAtResult().cancelButton->Click();
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    CHECK_FALSE(house.Me().hasModaSetReady);
    CHECK(DAO::DAOExcel::Moda_set->fill().empty());
    CHECK(ClothDAO::GetOwned(top));
}

TEST_CASE("a teammate who is dancing goes shopping at once for an outfit that is ordered") {
    // There is one sewing place, so one of the two dances.
    LivingHouse house(ChannelType::Moda, 5,
                      {"house=2", "team=2", "hour=10", "money=9000", "outfits=1", "quiet=1"});
    const auto dances = [](const Game::Character& one) {
        return one->currentStateEnum == EPlayerStates::PS_Dance;
    };
    REQUIRE(house.LiveUntil([&] { return std::ranges::any_of(Game::instance->player, dances); }, 60));
    PlayerStateManager& designer = **std::ranges::find_if(Game::instance->player, dances);
    Ui::ShowScreen(OutfitToOrder{designer});
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::CreateModaSetCollaborator); }, 5));
    house.LiveSeconds(1);
    const auto& order = *World::Get().FindComponent<UIModaSetCollabCreation>();
    for (const auto& group :
         {order.styleGroup, order.brandGroup, order.seasonGroup, order.budgetGroup, order.clothGroup})
        if (group->GetSelectedValues().empty())
            group->GetObject().FindComponent<UIModaSetCollabCreation_TogglePair>()->Click();
    order.createButton->Click();
    CHECK(house.LiveUntil(
        [&] {
            UIController::instance->HideAllPopups();
            return designer.vidstar->action() == VidstarAction::CreateModaSetOutside;
        },
        30));
    CHECK(house.LiveUntil([&] { return designer.vidstar->hasModaSetReady; }, 200));
}

TEST_CASE("a teammate who is called away from the shopping still makes the outfit that was paid for") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2", "team=1", "hour=8"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    VidstarController& designer = *teammate.vidstar;
    const ModaSetCreatorDAO::Order order{.styles = {ModaStyle::Rock}, .brands = {1}, .clothes = {torso}};
    ModaSetCreatorDAO::OrderFrom(designer, order, 0);
    teammate.EnqueueAction({EOrderActions::OA_CreateModaSetAuto, teammate});
    REQUIRE(house.LiveUntil([&] { return teammate.currentStateEnum == EPlayerStates::PS_ExitHouse; }, 10));
    teammate.CancelAllOrders();
    CHECK(house.LiveUntil([&] { return designer.hasModaSetReady; }, 200));
}

TEST_CASE("a contract that runs out waits until the player has seen the outfit that was paid for") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2", "team=1", "hour=8", "quiet=1"});
    PlayerStateManager& teammate = *Game::instance->player.at(1);
    VidstarController& designer = *teammate.vidstar;
    const ModaSetCreatorDAO::Order order{.styles = {ModaStyle::Rock}, .brands = {1}, .clothes = {torso}};
    ModaSetCreatorDAO::OrderFrom(designer, order, 0);
    teammate.EnqueueAction({EOrderActions::OA_CreateModaSetAuto, teammate});
    Collaborators& team = *house.engine().collaborators;
    const auto endContract = [&] {
        team.GetContract(designer.GetID())->End_date = house.engine().current_day - .05f;
        team.UpdateDay(house.engine().current_day);
    };
    endContract();
    REQUIRE(house.LiveUntil([&] { return designer.hasModaSetReady; }, 200));
    endContract();
    CHECK(team.IsCollaborator(designer.GetID()));
    ModaSetCreatorDAO::DropModaSet(designer);
    endContract();
    CHECK_FALSE(team.IsCollaborator(designer.GetID()));
}

TEST_CASE("the question before a designer is fired names the outfit and the video that go, too") {
    LivingHouse house(ChannelType::Moda, 5, {"house=2", "team=1", "hour=8", "quiet=1", "outfits=1"});
    VidstarController& designer = *Game::instance->player.at(1)->vidstar;
    UIMenuConfirmation& popup = *UIController::instance->globalAlertPopup;
    const auto question = [&] {
        TeamDecisions::OfferFiring(designer);
        house.LiveSeconds(1);
        popup.OnButtonCancel();
        house.LiveSeconds(1);
        const std::string title = popup.popup->title.Get();  // a short first sentence, without its stop
        return (title.empty() ? "" : title + ". ") + popup.popup->text.Get();
    };
    const auto named = [&](std::string_view key, const std::string& title) {
        const float cost = house.engine().collaborators->GetMoneyFirecollaborator(designer);
        return LocaleManager::getLiteral(key, {{"collab_name", designer.name()},
                                               {"cost_fire_collab", LocaleManager::Dollars(cost)},
                                               {"title", title}});
    };
    CHECK(question() == named("_manage_collab_popup_confirmation_fire_desc", ""));
    const ModaSetCreatorDAO::Order order{.styles = {ModaStyle::Rock}, .brands = {1}, .clothes = {torso}};
    ModaSetCreatorDAO::OrderFrom(designer, order, 0);
    CHECK(question() == named("fire_loses_outfit", ""));
    const auto video = std::make_shared<VideoMakerModa>(
        VideoType::Haul, ChannelDAO::getChannel()->Id, designer.GetID(),
        ModaLibraryDAO::GetOwnedSets(0, -1, -1).at(0), ModaLibraryDAO::GetOwnedAtrezzos().at(0));
    video->data->Title = "Sixteen hats";
    video->status = VideoMaker::EState::Pending;
    house.engine().videoMaker.push_back(video);
    CHECK(question() == named("fire_loses_film_and_outfit", "Sixteen hats"));
}

TEST_CASE(
    "the player hears of an ordered outfit that an angry designer takes along, but not after a firing") {
    for (const bool isFired : {false, true}) {
        CAPTURE(isFired);
        LivingHouse house(ChannelType::Moda, 5,
                          {"house=2", "team=1", "hour=8", "quiet=1", "outfits=1", "money=90000"});
        VidstarController& designer = *Game::instance->player.at(1)->vidstar;
        const ModaSetCreatorDAO::Order order{.styles = {ModaStyle::Rock}, .brands = {1}, .clothes = {torso}};
        ModaSetCreatorDAO::OrderFrom(designer, order, 0);
        if (isFired) {
            TeamDecisions::OfferFiring(designer);
            house.LiveSeconds(1);
            UIController::instance->globalAlertPopup->OnButtonAccept();
        } else {
            DAO::Friend_data& row = *FriendData::GetByVidstar(designer.GetID());
            row.Level = -1;
            row.Affinity = -1000;
            CHECK_FALSE(house.engine().npc->WillAcceptAction(EFriendActions::Talk, designer.GetID()));
        }
        house.LiveSeconds(20);
        CHECK_FALSE(house.engine().collaborators->IsCollaborator(designer.GetID()));
        CHECK_FALSE(designer.hasModaSetReady);
        const std::string news =
            LocaleManager::getLiteral("teammate_outfit_gone_des", "name", designer.name());
        CHECK(std::ranges::count(DAO::DAOExcel::Notificaciones->fill(), news, &DAO::Notificaciones::Des) ==
              !isFired);
    }
}

TEST_SUITE_END();
