#include "world/places/EveningTitle.h"

#include "data/tables/Event.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Collage.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"

using namespace platform;

COMPONENT(EveningTitle, paper, letters)

void EveningTitle::Start() {
    const DAO::Event* const evening = Tonight::GetEvent();
    if (!evening) return;
    constexpr float pixelsOfMetre = 160;
    auto& sign = GetObject().NeedComponent<SpriteRenderer>();
    const vec2 size = sign.size * pixelsOfMetre;
    Collage card(ivec2(size), paper, paper);
    card.Write(EventDAO::GetName(*evening), size / 2.f, size * .84f,
               {.textColor = letters, .outlineColor = letters, .textSize = int(size.y), .upperCase = true});
    sign.texture = std::make_shared<Texture>(*card.Finish());
}
