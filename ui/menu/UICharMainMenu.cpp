#include "ui/menu/UICharMainMenu.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(UICharMainMenu, customizer, does, holds)

void UICharMainMenu::Start() {
    DAO::DAOExcel::loadGame({});  // the tables hold the clothes for the random person
    if (!customizer || !customizer->GetObject().IsActive()) return;
    customizer->Customize(std::make_shared<AvatarData>(AvatarData::CreateRandom()));
    anim = customizer->CurrentAnimatorRoot();
    anim->Play(does);
    if (holds) holds->SetParent(*customizer->bipedBones->handBoneR, false);
}
