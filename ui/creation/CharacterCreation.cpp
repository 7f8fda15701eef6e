/*
 * Loads what the scene needs, builds a random avatar and lets the player turn the finished body.
 * Awake makes the avatar data before Start runs cLoad, which fetches the images, dresses the body
 * and sets `loaded`. From then on Apply rebuilds the body from `avatar`, which the editor replaces
 * for a new person. Camera input turns the body only while the component is enabled.
 */
#include "ui/creation/CharacterCreation.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/animation/Animator.h"
#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "ui/framework/UILoading.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(CharacterCreation, customizer)

void CharacterCreation::Awake() {
    // The tables are read here only if the cloth table is missing or empty, so an earlier load is
    // not repeated.
    if (!DAO::DAOExcel::Cloth_item || DAO::DAOExcel::Cloth_item->size() == 0) DAO::DAOExcel::loadGame({});
    UILoading::instance().SetPercent(.2f);
    avatar = std::make_shared<AvatarData>(AvatarData::CreateRandom(AvatarData::ESex::Male, true));
}
void CharacterCreation::Start() {
    StartRoutine(cLoad(*this));
}
Routine CharacterCreation::cLoad(Ref<CharacterCreation> self) {
    UILoading& loading = UILoading::instance();
    loading.SetPercent(.3f);
    ClothDAO::GetAll();
    loading.SetPercent(.5f);
    co_await AssetsLoader::Instance().cLoadUIImages();
    loading.SetPercent(.8f);
    co_await self->customizer->cCustomize(self->avatar, {}, true, false);
    for (const Ref<Animator>& body : self->customizer->animatorsBasic)
        if (body) body->Play("anim_dressing_idle");
    loading.SetPercent(.9f);
    co_await NextFrame();
    loading.SetPercent(1);
    // Apply drops both the change and its callback while this is false, so it is set after the
    // first body has been dressed.
    self->loaded = true;
    co_await NextFrame();
    if (loading.IsShowing()) loading.HideLoading();
}

void CharacterCreation::Apply(std::function<void()> callback) {
    if (loaded) customizer->Customize(avatar, std::move(callback), true);
}

void CharacterCreation::OnEnable() {
    ActiveRotateCharacter(true);
}
void CharacterCreation::OnDisable() {
    ActiveRotateCharacter(false);
}
void CharacterCreation::ActiveRotateCharacter(bool active) {
    if (!active) return move_.End();
    move_ = InputEventManager::OnCameraMove.Subscribe([this](float x, float y) { OnCameraRotate(x, y); });
}
void CharacterCreation::OnCameraRotate(float x, float) {
    if (Input::IsHeld(Key::Left) || Input::IsHeld(Key::Right)) return;  // the arrow keys move from box to box
    // Turning by hand ends a running FacePlayer, which would otherwise overwrite the new turn; the
    // exchange also forgets the id.
    GetTweens().Stop(std::exchange(facing_, 0));
    SceneObject& object = GetObject();
    // The new turn is multiplied on the left, so it goes about the vertical axis of the parent: x
    // = 0.5 adds 45 degrees.
    object.SetTurn(TurnFromDegrees({0, x * 90, 0}) * object.GetTurn());
}

void CharacterCreation::FacePlayer() {
    constexpr float seconds = .8f;
    GetTweens().Stop(facing_);
    facing_ = GetTweens().Start(seconds, Ease::InOutQuad,
                                [this, from = GetObject().GetTurn(), ahead = TurnFromDegrees(vec3(0))](
                                    float t) { GetObject().SetTurn(glm::slerp(from, ahead, t)); });
}
