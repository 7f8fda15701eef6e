#include "world/places/FilmTitle.h"

#include "data/tables/Event.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/draw/Collage.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"

using namespace platform;

COMPONENT(FilmTitle, paper, letters)

void FilmTitle::Start() {
    StartRoutine(cWrite());
}

Routine FilmTitle::cWrite() {
    co_await Until([] { return Game::instance && Game::instance->loaded; });
    const auto evening = Engine::Get()->eventController->GetEvent();
    if (!evening) co_return;
    constexpr float pixelsOfMetre = 160;
    auto& sign = GetObject().NeedComponent<SpriteRenderer>();
    const vec2 size = sign.size * pixelsOfMetre;
    Collage card(ivec2(size), paper, paper);
    card.Write(EventDAO::GetName(*evening), size / 2.f, size * .84f,
               {.textColor = letters, .outlineColor = letters, .textSize = int(size.y), .upperCase = true});
    sign.texture = std::make_shared<Texture>(*card.Finish());
}
