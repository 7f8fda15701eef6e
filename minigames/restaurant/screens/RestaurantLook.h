// What the screens around a restaurant night show alike.
#pragma once
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/vidstar/VidstarController.h"

namespace RestaurantLook {

inline std::shared_ptr<platform::Picture> PictureOf(int restaurant) {
    return platform::Picture::Load(platform::Join("GUI2.0/Cocina/Minigame/icon_restaurante_0", restaurant));
}
inline std::string NameOf(int restaurant) {
    return LocaleManager::getLiteral(platform::Join("cook_minigame_restaurant_", restaurant));
}
inline std::string NameOfTopic(std::int64_t topic) {
    return LocaleManager::getLiteral(platform::Join("cook_minigame_topic_", topic));
}
inline std::string NameAndLevelOf(const VidstarController& cook) {
    return platform::Join(cook.name(), " · ",
                          LocaleManager::getLiteral("level_n", "n", platform::Join(cook.mainLevel)));
}
inline void ShowDifficulty(platform::Tag& tag, RestaurantPlan::Dificultad difficulty) {
    constexpr std::array kinds{platform::TagKind::Good, platform::TagKind::Warn, platform::TagKind::Bad};
    tag.kind = kinds.at(std::size_t(difficulty));
    tag.text = LocaleManager::getLiteral(platform::Join("_dificultad_", platform::NameOf(difficulty)));
}

}  // namespace RestaurantLook
