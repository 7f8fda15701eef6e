// The menu of a computer.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Technology_item.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/UnexpectedIntruders.h"

enum { repair, replace, createVideo, information, upgrade, continueVideo, shop = 123 };

// Refuses a new video while the player's star is selected and has one that is unfinished or still has to be
// published. A video that waits for something it needs doesn't count.
static Refusal WhyNotMakeVideos() {
    using enum VideoMaker::EState;
    const auto engine = Engine::Get();
    const auto selected = engine->GetSelectedVidstar();
    if (!selected || selected->GetID() != engine->vidstar->GetID()) return {};
    const auto video = engine->GetCurrentWorkingVideo(selected->GetID());
    return RefuseIf(video && video->status < Published && video->status != WaitingNeeds, "refused_video");
}

static void AddVideoOptions(std::vector<MenuData>& options) {
    struct Vertical {
        ChannelType channel;
        const char* create;
    };
    static constexpr Vertical verticals[] = {{ChannelType::Gaming, "create_video_gaming"},
                                             {ChannelType::Music, "create_video_music"},
                                             {ChannelType::Cocina, "create_video_cocina"},
                                             {ChannelType::Moda, "create_video_moda"}};
    const auto engine = Engine::Get();
    const bool manual = engine->IsManualVideoInProgress();
    Refusal refusal = WhyNotMakeVideos();
    for (const Vertical& vertical : verticals) {
        if (!ChannelDAO::getChannel(vertical.channel)) continue;
        if (vertical.channel == ChannelType::Moda && !refusal)
            refusal = RefuseIf(ModaSetOwnedDAO::GetSetsOwnedCount() < 1, "refused_no_outfit");
        if (!manual)
            options.push_back(
                TActionObject::Option(vertical.create, createVideo, !Tutorial::IsRunning()).Unless(refusal));
    }
    // With this option, the star goes on with a video that was left unfinished.
    if (HouseRules::CanFinishVideo())
        options.push_back(TActionObject::Option("continue_video", continueVideo, !Tutorial::IsRunning()));
}

std::vector<MenuData> TComputer::Offer() {
    if (IsTechnicianHere()) return {};
    UpdateIsComplete();

    const auto engine = Engine::Get();
    const bool tutorial = Tutorial::IsRunning();
    const bool isLesson = Tutorial::IsActiveObjective(EObjective::Reparar) ||
                          Tutorial::IsActiveObjective(EObjective::Reparar2);  // about the smoking computer
    const bool canUpgrade =
        engine->progress->CheckProgressElement(ProgressController::ProgressElement::TechShop);
    std::vector<MenuData> options{Option("OA_Shop", shop, Tutorial::IsFreeOr(EObjective::AbreTienda)),
                                  Option("_info", information, isLesson ? IsWorn() : !tutorial),
                                  Option(canUpgrade ? "update_pc" : "_ui_unknown_feature", upgrade,
                                         canUpgrade && Tutorial::IsFreeOr(EObjective::MejorarPC))};

    loadPrice();
    const Repairs possible = GetPossibleRepairs();
    if (!tutorial && possible.replace)
        options.push_back(PaidOption("replace", replace, GetReplacementCost()));
    if (!tutorial && possible.repair && !engine->unexpectedIntruders->oneTimeTechnician) {
        const auto isOut = {EOrderActions::OA_GoParty, EOrderActions::OA_Study,
                            EOrderActions::OA_VideoOutside};
        if (IsRepairPlanned())
            options.push_back(Option("repair", repair).Unless({"refused_planned"}));
        else if (freeRepair())
            options.push_back(Option("repair", repair));
        else if (std::ranges::none_of(isOut, HouseRules::IsOrdered))
            options.push_back(PaidOption("repair", repair, GetRepairCost()));
    }
    AddVideoOptions(options);
    const bool hasMomMonitor = !IAmcomplete && TechnologyDAO::GetTechHasMom();
    return AllUnless(hasMomMonitor ? Refusal{"refused_monitor"} : HouseRules::WhyNotBeforeOuting(), options);
}

void TComputer::OnActionClicked(int action) {
    NotClickedObject();
    PlayerStateManager& player = HouseRules::GetPlayer();
    switch (action) {
        case repair:
            ChooseRepair();
            break;
        case replace:
            Replace();
            break;
        case createVideo:
            Errands::Get().pc_group_selected = group;
            HouseRules::ForgetDuoVideos();
            player.EnqueueAction({EOrderActions::OA_Collection, player,
                                  platform::Ref<TObject>(FindThing<TCollectionGames>()),
                                  Engine::Get()->vidstarSelected()});
            break;
        case information:
            OpenInfoMenu();
            Tutorial::CompleteObjective(EObjective::Reparar);
            break;
        case upgrade:
            HouseRules::OpenWebShop(HouseRules::Store::Technology, this);
            HouseRules::EndTutorialOutline(FindThing<TComputer>());
            Tutorial::CompleteObjective(EObjective::MejorarPC);
            break;
        case continueVideo:
            Errands::Get().pc_group_selected = group;
            player.EnqueueAction({EOrderActions::OA_CreateVideo, player});
            break;
        case shop:
            HouseRules::OpenWebShop(HouseRules::Store::Main, this);
            HouseRules::EndTutorialOutline(this);
            break;
        default:
            break;
    }
}
