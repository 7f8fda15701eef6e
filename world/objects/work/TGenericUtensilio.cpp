#include "world/objects/work/TGenericUtensilio.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/sound/SoundSource.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/work/HandHold.h"

COMPONENT_FROM(TGenericUtensilio, TActionObject, group, utensilio, trDuoPassive)

static constexpr int recordTechnique = 1, newRecipe = 2;

void TGenericUtensilio::Awake() {
    TActionObject::Awake();
    for (auto* animator : GetObject().FindComponents<platform::Animator>())
        if (animator->GetObject().IsActiveSelf() && &animator->GetObject() != &GetObject())
            myAnimators.push_back(animator);
    SetInUse(false);
}
void TGenericUtensilio::Start() {
    TActionObject::Start();
    literalName = UtensilioDAO::GetUtensilioName(utensilio);
}
void TGenericUtensilio::SetInUse(bool used) {
    isInUse_ = used;
    for (const auto& animator : myAnimators)
        if (animator) animator->GetObject().SetActive(used);
    for (auto* sound : GetObject().FindComponents<platform::SoundSource>())
        if (used)
            sound->Play();
        else
            sound->Stop();
}

bool TGenericUtensilio::StandsTall() const {
    using enum UtensilioDAO::UtensilioFamilyType;
    const auto row = UtensilioDAO::GetUtensilio(utensilio);
    return row &&
           (row->Id_family == int(Microwave) || row->Id_family == int(Grill) || row->Id_family == int(Fryer));
}
// A machine behind the cook hides nothing, so it may be seen whether or not it is in use.
bool TGenericUtensilio::HidesCook(platform::vec3 cook, platform::vec3 eye) const {
    const platform::vec3 place = GetObject().GetPosition(), onFloor(1, 0, 1);
    const bool isNearer =
        glm::distance(place * onFloor, eye * onFloor) < glm::distance(cook * onFloor, eye * onFloor);
    return StandsTall() && isNearer && !ShowsCookingTo(eye);
}
bool TGenericUtensilio::IsOven() const {
    const auto row = UtensilioDAO::GetUtensilio(utensilio);
    return row && row->Id_family == int(UtensilioDAO::UtensilioFamilyType::Oven);
}
bool TGenericUtensilio::ShowsCookingTo(platform::vec3 eye) const {
    const auto row = UtensilioDAO::GetUtensilio(utensilio);
    const bool isOpenAbove = !row || row->Id_family != int(UtensilioDAO::UtensilioFamilyType::Microwave);
    const platform::SceneObject& box = GetObject();
    return isInUse_ && (isOpenAbove || glm::dot(box.GetForward(), eye - box.GetPosition()) > 0);
}

int TGenericUtensilio::GetUniqueID() const {
    return std::stoi(std::to_string(group) + std::to_string(utensilio));
}
platform::Ref<CameraWebCamRealtimeRT> TGenericUtensilio::GetCameraWebcamController() const {
    return cameraWebRT;
}

// ---- The menu: a new recipe, and a video about how to use the tool.
static bool CanShowTechniques() {
    return Engine::Get()->talentController->talentTree->getProgress(
        TalentTree::TalentType::RepasandoTecnicas);
}
bool TGenericUtensilio::CheckOutline() const {
    return TActionObject::CheckOutline() && !Tutorial::IsRunning();
}
std::vector<MenuData> TGenericUtensilio::Offer() {
    if (!IsPlayerFree() || Tutorial::IsRunning()) return {};
    std::vector<MenuData> options{TReceiptShelf::InventOption(newRecipe)};
    if (CanShowTechniques()) {
        const auto engine = Engine::Get();
        const auto selected = engine->GetSelectedVidstar();
        const bool isBusy = !selected || engine->GetCurrentWorkingVideo(selected->GetID());
        options.push_back(Option("cook_record_tecnica_culinaria", recordTechnique)
                              .Unless(RefuseIf(isBusy, "refused_video"))
                              .Unless(HouseRules::WhyNotBeforeOuting()));
    }
    return options;
}
void TGenericUtensilio::OnActionClicked(int action) {
    NotClickedObject();
    if (action == newRecipe) TReceiptShelf::Invent();
    if (action == recordTechnique)
        VideoOrder::AskToReplace(*Game::instance->GetSelectedPlayerStateManager(),
                                 [self = platform::Ref(this)] {
                                     if (self) self->RecordTechnique();
                                 });
}

void TGenericUtensilio::RecordTechnique() {
    const auto channel = ChannelDAO::getChannel(ChannelType::Cocina);
    const auto row = UtensilioDAO::GetUtensilio(utensilio);
    const auto maker = Engine::Get()->GetSelectedVidstar();
    if (!channel || !row || !maker) return;
    Errands::Get().MultiplayerVideoPending = false;
    PlayerStateManager& body = *Game::instance->GetSelectedPlayerStateManager();
    VideoOrder::DropVideo(body);
    VideoOrder::Begin(body,
                      std::make_shared<VideoMakerCocina>(VideoType::RepasandoTecnica, channel->Id,
                                                         maker->GetID(), nullptr, &*row, nullptr),
                      *this);
}

// ---- In the hands
void TGenericUtensilio::SetParent(platform::SceneObject& parent) {
    PieceHolder::SetUp(GetObject(), parent);
}

void TGenericUtensilio::StartAnimation(Character character) {
    if (!character) return;
    platform::SceneObject& root = GetObject();
    root.SetActive(true);
    const auto row = UtensilioDAO::GetUtensilio(utensilio);
    const bool isSmall = row && row->Size < 1;
    const bool hasPieces = pieces_.GiveToHands(root, *character);
    if (isSmall && hasPieces) {
        root.SetPosition(character->GetObject().GetPosition());
        root.SetTurn(character->GetObject().GetTurn());
    } else if (isSmall && character->HookExtern1) {
        SetParent(*character->HookExtern1);
    }
    HandHold::ApplyAll(root, character->GetObject());
    if (atItsPlace) atItsPlace->GetObject().SetActive(false);
    cooks_.insert(character.Get());
    SetInUse(true);
}

void TGenericUtensilio::StopAnimation(Character character) {
    if (!character) return;
    cooks_.erase(character.Get());
    if (cooks_.empty()) SetInUse(false);
    const auto isInOtherHands = [this](const TGenericUtensilio& one) {
        return one.isInUse_ && one.atItsPlace == atItsPlace;
    };
    if (atItsPlace) atItsPlace->GetObject().SetActive(!FindThing<TGenericUtensilio>(isInOtherHands));
    pieces_.TakeBack();
}
