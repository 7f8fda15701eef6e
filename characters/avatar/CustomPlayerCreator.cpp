/*
 * Makes a look from the text in `data` and has a PlayerCustomizer on or below this object turn it
 * into a body, then starts an animation if one is named.
 */
#include "characters/avatar/CustomPlayerCreator.h"

#include "characters/avatar/AvatarData.h"
#include "characters/avatar/CustomizerDAO.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT(CustomPlayerCreator, data, animation_start)

static AvatarData MakeLook(const std::string& data) {
    if (data == "player") {
        // The look is a copy, so that changes to this body don't reach the Vidstar's own. Without
        // a running game it is a random one.
        if (const Engine* game = Game::currentEngine ? Game::currentEngine.get() : Engine::Get().Get())
            return game->vidstar->avatar->GetCopy();
        return AvatarData::CreateRandom();
    }
    if (data.empty()) return AvatarData::CreateRandom();
    // The order matters: only text without '#' gets to the last line, where "1" gives a woman and
    // anything else a man.
    if (data.find('#') != std::string::npos) return CustomizerDAO::ReadAvatar(data);
    return AvatarData::CreateRandom(data == "1" ? AvatarData::ESex::Female : AvatarData::ESex::Male, false);
}

void CustomPlayerCreator::Start() {
    // Looks are made from rows of the catalogue, so it must be loaded first.
    if (!DAO::DAOExcel::Cloth_item || DAO::DAOExcel::Cloth_item->size() == 0) DAO::DAOExcel::loadGame({});
    avatar = std::make_shared<AvatarData>(MakeLook(data));
    PlayerCustomizer* customizer = GetObject().FindComponent<PlayerCustomizer>();
    if (!customizer) customizer = &GetObject().AddComponent<PlayerCustomizer>();
    customizer->Customize(avatar);
    if (!animation_start.empty())
        for (const auto& body : customizer->animatorsBasic) body->Play(animation_start);
}
