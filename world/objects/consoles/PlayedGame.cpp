#include "world/objects/consoles/PlayedGame.h"

#include "data/tables/Gaming_game.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/SpriteRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "simulation/video/studio/CoverDesign.h"
#include "world/objects/TObject.h"

using namespace platform;

COMPONENT(PlayedGame, scenery, hero, sidekick)

PlayedGame& PlayedGame::Show(const DAO::Gaming_game& game, const TObject& screen) {
    SceneObject& glass = screen.GetObject().Need("screen");
    SceneObject& object = World::Get().Instantiate("house/played_game", &glass);
    object.SetLocalScale(2 * glass.Need("corner").GetLocalPosition().x);
    auto& played = object.NeedComponent<PlayedGame>();
    played.screen_ = screen.GetObject().GetComponent<ModelRenderer>();

    const CoverDesign design = CoverDesign::Of(game, CoverDesign::Wide);
    played.scenery->texture = std::make_shared<Texture>(*design.Begin({512, 256}).Finish());
    const Ref<SpriteRenderer> places[] = {played.hero, played.sidekick};
    for (std::size_t i = 0; i < std::size(places); ++i)
        if (i < design.figures.size())
            places[i]->texture = Texture::Load(design.figures[i].GetPath());
        else
            places[i]->GetObject().SetActive(false);
    played.LateUpdate();
    return played;
}

// The game fades with its screen, and is hidden with its floor.
void PlayedGame::LateUpdate() {
    if (!screen_) return;
    for (const Ref<SpriteRenderer>& part : {scenery, hero, sidekick}) {
        part->CoverLike(*screen_);
        part->SetEnabled(screen_->IsEnabled());
    }
}
