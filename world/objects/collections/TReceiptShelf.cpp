#include "world/objects/collections/TReceiptShelf.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/ShelfOptions.h"

COMPONENT_FROM(TReceiptShelf, TActionObject, trDestiny)

static constexpr int openCookbook = 3, createRecipe = 27;

void TReceiptShelf::Start() {
    TActionObject::Start();
    SetName("receipt_shelf");
    if (!trDestiny) trDestiny = GetObject();
}

static bool MayCreateVideo() {
    const auto engine = Engine::Get();
    const auto selected = engine->GetSelectedVidstar();
    if (!selected || selected->GetID() != 1) return true;
    const auto video = engine->GetCurrentWorkingVideo(selected->GetID());
    return !video || video->status > VideoMaker::EState::Pending;
}

static bool IsOneHalfThoughtUp() {
    return HouseRules::GetPlayer().GoesOnWith(EOrderActions::OA_CreateRecetaAuto);
}
MenuData TReceiptShelf::InventOption(int id) {
    const Refusal outing = HouseRules::WhyNotBeforeOuting();
    return Option(IsOneHalfThoughtUp()                     ? "continue_recipe"
                  : Engine::Get()->vidstar->hasRecetaReady ? "cook_colab_recipe_result"
                                                           : "cook_create_recipe_title",
                  id)
        .Unless(outing
                    ? outing
                    : RefuseIf(HouseRules::IsOrdered(EOrderActions::OA_CreateRecetaAuto), "refused_planned"));
}

bool TReceiptShelf::Invent() {
    if (IsOneHalfThoughtUp()) {
        PlayerStateManager& player = HouseRules::GetPlayer();
        player.EnqueueAction({EOrderActions::OA_CreateRecetaAuto, player});
        return false;
    }
    VidstarController& cook = *Engine::Get()->vidstar;
    if (cook.hasRecetaReady) {  // show the finished recipe first
        Ui::ShowScreen(FinishedRecipe{&cook});
        return false;
    }
    if (const std::string full = CocinaRecetaOwnedDAO::HowToMakeRoom(); !full.empty()) {
        if (!Ui::IsTherePopupVisible() && !Tutorial::IsRunning()) Ui::ShowAlertPopup(full);
        return false;
    }
    Ui::ShowScreen(EPopup::CrearReceta);
    return true;
}

std::vector<MenuData> TReceiptShelf::Offer() {
    if (!IsPlayerFree()) return {};
    if (Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video)) return {};
    const bool tutorial = Tutorial::IsRunning();
    const bool asksForVideo = Tutorial::IsActiveObjective(EObjective::Estanteria) ||
                              Tutorial::IsActiveObjective(EObjective::Creatividad);
    std::vector<MenuData> options;
    if (MayCreateVideo() && (!tutorial || asksForVideo))
        options.push_back(Option("create_video_cocina", ShelfOptions::createVideo));
    if (!tutorial || !asksForVideo) options.push_back(InventOption(createRecipe));
    if (!tutorial) options.push_back(Option("cook_open_cookbook", openCookbook));
    if (ChannelDAO::getChannel(ChannelType::Cocina) && HouseRules::CanFinishVideo())
        options.push_back(Option("continue_video", ShelfOptions::continueVideo));
    return AllUnless(HouseRules::WhyNotBeforeOuting(), options);
}

void TReceiptShelf::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    if (action == ShelfOptions::createVideo) {
        HouseRules::ForgetDuoVideos();
        player.EnqueueAction({EOrderActions::OA_Collection, player, platform::Ref<TObject>(this),
                              Engine::Get()->vidstarSelected()});
        Tutorial::CompleteObjective(EObjective::Estanteria);
        HouseRules::EndTutorialOutline(this);
    }
    if (action == createRecipe && Invent()) {
        Tutorial::CompleteObjective(EObjective::AbreCrearReceta);
        HouseRules::EndTutorialOutline(this);
    }
    if (action == openCookbook) Ui::ShowScreen(EPopup::Recetario);
    if (action == ShelfOptions::continueVideo) {
        HouseRules::ForgetDuoVideos();
        player.EnqueueAction({EOrderActions::OA_CreateVideo, player});
    }
}
