#include "world/places/Extras.h"

#include <array>
#include <cmath>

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
#include "platform/space/NavAgent.h"

using namespace platform;

COMPONENT(Extras, does, count, area, turning, holds, wears)

namespace {

constexpr int looks = 8;
constexpr float farBelow = .17f, nearAbove = .19f;  // a figure's height, in parts of the picture's
constexpr std::array skins{"F6CFB0", "F0B892", "DDA078", "C2845A", "96603E", "70452E"};
constexpr std::array hairs{"3A2E38", "3A2E38", "5C3B2A", "8A5634", "C8602F", "E5B860", "CFC8CC", "7A5CC0"};
constexpr std::array tops{"2F9C8D", "EA7762", "F6BF45", "74B1E6", "9A83E2",
                          "F5A5BC", "55A56D", "F3EBDF", "D9534A"};
constexpr std::array trousers{"4F6A9C", "40375A", "7A92B8", "A88660", "2D7468", "5A5668"};

Colour OneOf(const auto& colours, Random& chance) {
    return Colour::FromHex(colours[chance.Index(colours.size())]);
}

}  // namespace

void Extras::Start() {
    Fill();
}

// The same people at every visit: a crowd that looks good stays so.
void Extras::Fill() {
    if (!figures_.empty() || does.empty()) return;
    Random chance(std::hash<std::string>()(GetObject().Path()) + std::uint64_t(GetObject().GetIndex()));
    Spread(chance);
    for (const auto& place : GetObject().GetChildren()) {
        const std::string& state = does[figures_.size() % does.size()];
        figures_.push_back(Make(*place, chance));
        if (!figures_.back().animator->Play(state, 0, chance.Value()))
            LogError(Path(), ": nobody can do ", state);
    }
}

// In rows that aren't straight, so that nobody stands in somebody.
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

Extras::Figure Extras::Make(SceneObject& place, Random& chance) const {
    const std::string look = Join("people/extras/extra", chance.Range(0, looks));
    Figure figure{.near = Model::Load(look), .far = Model::Load(look + "_far")};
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
    body.tint3 = wears.empty() ? OneOf(tops, chance) : wears[chance.Index(wears.size())];
    body.tint4 = OneOf(trousers, chance);
    figure.body = &body;
    object->AddComponent<NavObstacle>();
    place.AddChild(std::move(object));
    if (!holds.empty()) {
        ModelRenderer& prop = skeleton.Joint("grip_r").AddChild("Prop").AddComponent<ModelRenderer>();
        prop.castsShadow = false;
        prop.SetModel(Model::Load(holds));
    }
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

// The golden ratio leaves gaps everywhere, rather than an empty corner.
void Extras::ShowOnly(float share) {
    Fill();
    for (std::size_t i = 0; i < figures_.size(); ++i)
        figures_[i].body->GetObject().SetActive(std::fmod(float(i) * .618034f, 1.f) < share);
}

void Extras::LateUpdate() {
    if (!camera_ || !camera_->IsActive()) camera_ = Camera::Main();
    const Camera* camera = camera_.Get();
    if (!camera) return;
    const vec3 eye = camera->GetObject().GetPosition();
    const float heightAtAMetre = .8f / std::tan(glm::radians(camera->fieldOfView) / 2);
    for (const Figure& figure : figures_) {
        const float height = heightAtAMetre / glm::distance(eye, figure.body->GetObject().GetPosition());
        if (height < farBelow && figure.body->model != figure.far) figure.body->SetModel(figure.far);
        if (height > nearAbove && figure.body->model != figure.near) figure.body->SetModel(figure.near);
    }
}
