#include "characters/states/phone/HeldPhone.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/shops/TechnologyDAO.h"

using namespace platform;

namespace {

constexpr std::string_view name = "HeldPhone";
constexpr Props::Hold flatInPalm{{-.018f, -.001f, -.001f}, {4, -95, -167}};

SceneObject* HandOf(const PlayerStateManager& character) {
    const BipedBones* bones = character.GetBipedbones();
    return bones ? bones->handBoneL.Get() : nullptr;
}

void ForEachPhone(const PlayerStateManager& character, const std::function<void(SceneObject&)>& visit) {
    if (const SceneObject* hand = HandOf(character))
        for (const auto& thing : hand->GetChildren())
            if (thing->name == name) visit(*thing);
}

}  // namespace

void HeldPhone::Take(PlayerStateManager& character) {
    SceneObject* hand = HandOf(character);
    if (!hand) return;
    SetVisible(character, false);  // hide a phone that is still being put away
    SceneObject& phone =
        World::Get().Instantiate(Join("PC_PARTS/MOBILE/MOBILE_", int(TechnologyDAO::GetBestMobile())), hand);
    phone.name = name;
    Props::Put(phone, *hand, flatInPalm);
}

void HeldPhone::PutAway(PlayerStateManager& character, float afterSeconds) {
    ForEachPhone(character, [&](SceneObject& phone) { phone.Destroy(afterSeconds); });
}

void HeldPhone::SetVisible(PlayerStateManager& character, bool visible) {
    ForEachPhone(character, [&](SceneObject& phone) { phone.SetActive(visible); });
}
