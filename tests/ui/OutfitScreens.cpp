// How the screens of outfits open.
#include "data/DAOExcel.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/ui/EveryScreen.h"

static const ScreenOpens design({.kind = EPopup::CreateModaSet,
                                 .open = [](LivingHouse&) { Ui::ShowScreen(EPopup::CreateModaSet); },
                                 .channel = ChannelType::Moda,
                                 .closesOnCancel = false});  // it asks first

static void ShowFinished(LivingHouse& house) {
    VidstarController& me = *house.engine().vidstar;
    me.createModaSetInfo = ModaSetCreatorDAO::CreateModaSet(
        me.GetID(), "", {ClothDAO::GetCloth(ClothType::torso, 0).front()}, nullptr);
    me.ShowFinishedOutfit();
}
static const ScreenOpens result({.kind = EPopup::CreateModaSetResult,
                                 .open = ShowFinished,
                                 .channel = ChannelType::Moda,
                                 .closesOnCancel = false});  // one keeps it or not

static const ScreenOpens album({EPopup::ModaOutfitAlbum,
                                [](LivingHouse&) { Ui::ShowScreen(EPopup::ModaOutfitAlbum); },
                                ChannelType::Moda,
                                {"wardrobe=2"}});
static const ScreenOpens makeups({EPopup::MakeUpCollection,
                                  [](LivingHouse&) { Ui::ShowScreen(EPopup::MakeUpCollection); },
                                  ChannelType::Moda});
static const ScreenOpens desk({EPopup::ManageWorkshopsDesk,
                               [](LivingHouse&) { Ui::ShowScreen(EPopup::ManageWorkshopsDesk); },
                               ChannelType::Moda});

static void OrderOutfit(LivingHouse& house) {
    Ui::ShowScreen(OutfitToOrder{Game::instance->player.at(1)});
}
static const ScreenOpens order(
    {EPopup::CreateModaSetCollaborator, OrderOutfit, ChannelType::Moda, {"house=2", "team=1"}});
