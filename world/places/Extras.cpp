#include "world/places/Extras.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <string_view>

#include "characters/avatar/Stature.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "platform/animation/Animator.h"
#include "platform/animation/Controller.h"
#include "platform/animation/Rig.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/render/Camera.h"
#include "platform/render/Model.h"
#include "platform/render/ModelRenderer.h"
#include "platform/render/SkinnedModel.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "world/places/EveningCrowd.h"

using namespace platform;

COMPONENT(Extras, does, count, area, turning, holds, wears)

namespace {

constexpr std::size_t looks = 12;
// Shares of the picture's height. A figure smaller than `farBelow` gets the simple model, and one larger than
// `nearAbove` the detailed one.
constexpr float farBelow = .17f, nearAbove = .19f;
constexpr std::array skins{"F6CFB0", "F0B892", "DDA078", "C2845A", "96603E", "70452E"};
constexpr std::array hairs{"3A2E38", "3A2E38", "2A2228", "5C3B2A", "5C3B2A", "8A5634",
                           "A5653A", "C8602F", "E5B860", "CFC8CC", "7A5CC0"};
constexpr std::array tops{"2F9C8D", "EA7762", "F6BF45", "74B1E6", "9A83E2",
                          "F5A5BC", "55A56D", "F3EBDF", "D9534A"};
constexpr std::array trousers{"4F6A9C", "40375A", "7A92B8", "A88660", "2D7468", "5A5668"};

constexpr std::array seated{"sit", "watch", "popcorn", "game", "eat", "moved", "sit_clap"};
constexpr float seat = .34f;

Colour OneOf(const auto& colours, Random& chance) {
    return Colour::FromHex(colours[chance.Index(colours.size())]);
}

// Gives the number for which `uses` is smallest, by chance if there are several.
std::size_t Rarest(std::size_t count, Random& chance, const auto& uses) {
    const std::size_t first = chance.Index(count);
    std::size_t best = first;
    for (std::size_t i = 1; i < count; ++i)
        if (const std::size_t other = (first + i) % count; uses(other) < uses(best)) best = other;
    return best;
}

// Lets a model move with a joint, as a thing in the hand or on the head.
void HangOn(Skeleton& skeleton, std::string_view joint, std::string_view model) {
    ModelRenderer& prop = skeleton.Joint(joint).AddChild("Prop").AddComponent<ModelRenderer>();
    prop.castsShadow = false;
    prop.SetModel(Model::Load(model));
}

}  // namespace

void Extras::Start() {
    Fill();
}

// Each object draws its people from a seed of its own, so the same ones are there at every visit.
void Extras::Fill() {
    if (!figures_.empty() || does.empty()) return;
    Random chance(std::hash<std::string>()(GetObject().Path()) + std::uint64_t(GetObject().GetIndex()));
    Spread(chance);
    const std::vector<Extras*> crowds = World::Get().FindComponents<Extras>();
    const EveningCrowd* const evening = World::Get().FindComponent<EveningCrowd>();
    if (evening && !evening->tops.empty()) wears = evening->tops;
    for (const auto& place : GetObject().GetChildren()) {
        const std::string& state = does[figures_.size() % does.size()];
        const bool isSeated = std::ranges::find(seated, std::string_view(state)) != seated.end();
        figures_.push_back(Make(*place, Dress(crowds, chance), isSeated, chance));
        if (!figures_.back().animator->Play(state, 0, chance.Value()))
            LogError(Path(), ": nobody can do ", state);
        if (evening) FollowEvening(*evening);
    }
}

// Gives the last one who came what belongs to this kind of evening.
void Extras::FollowEvening(const EveningCrowd& evening) {
    Animator& last = *figures_.back().animator;
    last.speed *= evening.pace;
    if (evening.onHead.empty()) return;
    const std::string& worn = evening.onHead[figures_.back().look % evening.onHead.size()];
    if (worn != "-") HangOn(last.GetObject().NeedComponent<Skeleton>(), "head", worn);
}

// Spreads the people over the cells of a grid, so that nobody stands in somebody else.
void Extras::Spread(Random& chance) {
    if (count < 1) return;
    const int columns =
        glm::clamp(int(std::round(std::sqrt(float(count) * area.x / std::max(area.y, .01f)))), 1, count);
    const vec2 cell = area / vec2(columns, (count + columns - 1) / columns);
    for (int i = 0; i < count; ++i) {
        const vec2 aside(chance.Range(-.22f, .22f), chance.Range(-.22f, .22f));
        const vec2 at = (vec2(i % columns, i / columns) + .5f + aside) * cell - area / 2.f;
        SceneObject& place = GetObject().AddChild("Extra");
        place.SetLocalPosition({at.x, 0, at.y});
        place.SetLocalDegrees({0, chance.Range(-turning, turning), 0});
    }
}

// Chooses the look and the colour of the top that are rarest in this scene, so that few people look alike.
Extras::Figure Extras::Dress(const std::vector<Extras*>& crowds, Random& chance) const {
    Figure figure;
    std::vector<const Figure*> others;
    for (const Extras* extras : crowds)
        for (const Figure& other : extras->figures_) others.push_back(&other);
    const auto count = [&](const auto& isAlike) { return std::ranges::count_if(others, isAlike); };
    figure.look = Rarest(looks, chance, [&](std::size_t look) {
        return count([&](const Figure* other) { return other->look == look; });
    });
    const std::size_t colours = wears.empty() ? tops.size() : wears.size();
    figure.top = Rarest(colours, chance, [&](std::size_t top) {
        return count([&](const Figure* other) { return other->top == top; }) +
               100 * count([&](const Figure* other) {
                   return other->top == top && other->look == figure.look;
               });
    });
    return figure;
}

Extras::Figure Extras::Make(SceneObject& place, Figure figure, bool isSeated, Random& chance) const {
    const std::string look = Join("people/extras/extra", figure.look);
    figure.near = Model::Load(look), figure.far = Model::Load(look + "_far");
    auto object = std::make_unique<SceneObject>("Figure");
    Skeleton& skeleton = object->AddComponent<Skeleton>();
    skeleton.rig = Rig::Load("people/skeleton");
    figure.animator = &object->AddComponent<Animator>();
    figure.animator->controller = Controller::Load("Animator/extra");
    figure.animator->speed = chance.Range(.92f, 1.08f);
    SkinnedModel& body = object->AddComponent<SkinnedModel>();
    body.model = figure.far;
    body.castsShadow = false;
    body.tint1 = OneOf(skins, chance);
    body.tint2 = OneOf(hairs, chance);
    body.tint3 = wears.empty() ? Colour::FromHex(tops[figure.top]) : wears[figure.top];
    body.tint4 = OneOf(trousers, chance);
    figure.body = &body;
    object->AddComponent<NavObstacle>();
    const Stature stature = Stature::Draw(chance, .9f, isSeated ? 1.02f : 1.08f);
    stature.Give(skeleton);
    if (isSeated) object->SetLocalPosition({0, seat * (1 - stature.height), 0});
    place.AddChild(std::move(object));
    if (!holds.empty()) HangOn(skeleton, "grip_r", holds);
    return figure;
}

void Extras::Do(std::string_view state) {
    Fill();
    Random& chance = Random::Looks();
    for (const Figure& figure : figures_)
        figure.animator->FadeTo(state, chance.Range(.3f, 1.f), 0, chance.Value());
}

void Extras::GoOn() {
    for (std::size_t i = 0; i < figures_.size(); ++i)
        figures_[i].animator->FadeTo(does[i % does.size()], .8f, 0, Random::Looks().Value());
}

// Shows this share of the people and hides the others, evenly over the whole crowd.
void Extras::ShowOnly(float share) {
    Fill();
    for (std::size_t i = 0; i < figures_.size(); ++i)
        figures_[i].body->GetObject().SetActive(std::fmod(float(i) * .618034f, 1.f) < share);
}

void Extras::LateUpdate() {
    if (!camera_ || !camera_->IsActive()) camera_ = Camera::Main();
    // While a webcam films, choose the models for its view, because it stands among the people.
    const Ref<Camera>& onAir = CameraWebCamRealtimeRT::eyeOnAir;
    const Camera* camera = onAir && onAir->IsActive() ? onAir.Get() : camera_.Get();
    if (!camera) return;
    const vec3 eye = camera->GetObject().GetPosition();
    const float heightAtAMetre = .8f / std::tan(glm::radians(camera->fieldOfView) / 2);
    for (const Figure& figure : figures_) {
        const float height = heightAtAMetre / glm::distance(eye, figure.body->GetObject().GetPosition());
        if (height < farBelow && figure.body->model != figure.far) figure.body->SetModel(figure.far);
        if (height > nearAbove && figure.body->model != figure.near) figure.body->SetModel(figure.near);
    }
}
