/*
 * Renders one JPEG per row of the Action_card table, plus one error picture, by letting a member
 * of the cast act the card out in front of a shared camera. PhotographAll awaits Photograph for
 * one card at a time, since camera, cast and propSpot are used again for the next. Within one
 * picture the order is fixed: pose the actor, add the prop, wait, draw large, paint the rays
 * behind, scale down, save.
 */
#include "tools/photos/CardPhotographer.h"

#include <cmath>

#include "characters/avatar/PlayerCustomizer.h"
#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/video/cards/CardAct.h"
#include "ui/video/scores/CardSkill.h"

using namespace platform;

COMPONENT(CardPhotographer, camera, cast, propSpot, done)

namespace {

// Pictures are drawn `finer` times as large, here 864 by 648, and then scaled down to smooth the
// edges.
constexpr ivec2 pictureSize{288, 216};
constexpr int finer = 3, rays = 9;

// Paints rays behind the thing in the picture. The colours are paler near `middle`.
void PaintBehind(Picture& picture, vec2 middle, Tone tone) {
    for (int y = 0; y < picture.GetSize().y; ++y)
        for (int x = 0; x < picture.GetSize().x; ++x) {
            // Offsets are divided by the width on both axes, so the rays stay round and a distance
            // of 1 is one picture width.
            const vec2 way = (vec2(x, y) - middle) / float(picture.GetSize().x);
            // The sine is positive on nine of the eighteen equal sectors around `middle`, which
            // gives nine rays.
            const bool isRay = std::sin(rays * std::atan2(way.y, way.x)) > 0;
            // The share of `tone` is .16 at the middle and grows to .62 at about .61 widths; a ray
            // adds .1 to that.
            const Colour back =
                Mix(Style::white, tone, std::min(.16f + .75f * glm::length(way), .62f) + (isRay ? .1f : 0))
                    .colour;
            const Colour front = picture.Get({x, y});
            // The drawn pixel covers the backdrop according to its alpha, and the result is opaque
            // because JPEG keeps no transparency.
            picture.Set({x, y}, {Between(back.r, front.r, front.a), Between(back.g, front.g, front.a),
                                 Between(back.b, front.b, front.a), 1});
        }
}

}  // namespace

void CardPhotographer::Start() {
    // The tables have to be loaded before the routine reads Action_card.
    DAO::DAOExcel::loadGame(std::nullopt);
    StartRoutine(PhotographAll());
}

Routine CardPhotographer::PhotographAll() {
    co_await NextFrame();  // until the people in the pictures are dressed
    // Card 0 stands for the error picture and is acted by the first of the cast.
    co_await Photograph(0, Style::dim, "ClipsScreenshots/error");
    for (const DAO::Action_card* card : DAO::DAOExcel::Action_card->FillData()) {
        const CardSkill* const skill = CardSkill::Of(card->Skill);
        co_await Photograph(card->Id, skill ? skill->fill : Style::dim,
                            Join("Cards/action_card_", std::int64_t(card->Id)));
    }
    done->SetActive(true);
}

Routine CardPhotographer::Photograph(std::int64_t card, Tone backing, std::string picture) {
    // The id picks the actor, so a card keeps its actor as long as the cast stays the same: with
    // four people, card 6 gets cast[2]. The cast must not be empty.
    const Ref<SceneObject> actor = cast[std::size_t(card) % cast.size()];
    // The others are moved 50 units aside rather than hidden, and come back when it is their turn.
    for (const Ref<SceneObject>& one : cast) one->SetLocalPosition({one == actor ? 0 : 50, 0, 0});
    const CardAct& act = CardAct::Of(card);
    act.Begin(*actor->FindComponent<PlayerCustomizer>());
    CardAct::SetStrength(*actor->FindComponent<PlayerCustomizer>(), 1);
    const Ref<SceneObject> prop = act.MakeProp();
    prop->SetParent(*propSpot, false);
    // Gives the pose and the prop time to take effect before the camera draws.
    co_await Seconds(.3);

    camera->target = std::make_shared<RenderTexture>(pictureSize * finer);
    camera->Refresh();
    camera->Draw();
    Picture drawn = camera->target->Read();
    // The rays start from the prop. They are painted before scaling, so that their edges are
    // smoothed too.
    PaintBehind(drawn, vec2(camera->WorldToScreen(propSpot->GetPosition())), backing);
    const auto file = Files::Assets() / (picture + ".jpg");
    // A failure is logged and the run goes on with the next card.
    if (!Files::MakeFolder(file.parent_path()) || !Files::Write(file, drawn.Scaled(pictureSize).ToJpeg(86)))
        LogError(Files::Problem());
    prop->Destroy();
}
