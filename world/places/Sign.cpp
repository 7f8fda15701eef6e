#include "world/places/Sign.h"

#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Collage.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(Sign, key_label, paper, letters)

std::string Sign::GetWords() const {
    return LocaleManager::getLiteral(key_label);
}

void Sign::Start() {
    const std::string words = GetWords();
    if (words.empty()) return;
    constexpr float pixelsOfMetre = 160;
    auto& board = GetObject().NeedComponent<SpriteRenderer>();
    const vec2 size = board.size * pixelsOfMetre;
    Collage card(ivec2(size), paper, paper);
    card.Write(words, size / 2.f, size * .84f,
               {.textColor = letters, .outlineColor = letters, .textSize = int(size.y), .upperCase = true});
    board.texture = std::make_shared<Texture>(*card.Finish());
}
