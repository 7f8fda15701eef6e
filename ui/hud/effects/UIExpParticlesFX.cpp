#include "ui/hud/effects/UIExpParticlesFX.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Interface.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/VidstarsEnums.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/effects/ParticleFX.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(UIExpParticlesFX, desti, TimeTotalUp, TimeFirstUp, TimeSecondDown, TimeThirdDestination,
          timeBetweenFXs)

namespace {

constexpr int most = 20;
constexpr float rise = 64, drop = 14;  // design pixels

std::string_view IconOf(FXType type) {
    using enum FXType;
    switch (type) {
        case money:
            return "money";
        case publish:
            return "wall";
        case content:
            return "video";
        case exposure:
            return "ticket";
        case green:
            return "script";
        case orange:
            return "acting";
        case brown:
            return "camera";
        case violet:
            return "sound";
        case blue:
            return "edit";
        case views:
            return "views";
        case subs:
            return "fans";
        case carisma:
            return "idea";
        default:
            return "experience";
    }
}

Tone ToneOf(FXType type) {
    return type == FXType::money                           ? Style::good
           : type == FXType::views || type == FXType::subs ? Style::info
                                                           : Style::accentDark;
}

vec2 PlaceOnScreen(vec3 inScene) {
    const Camera* const camera = Camera::Main();
    return camera ? vec2(camera->WorldToScreen(inScene)) / Interface::GetScale() : Interface::GetSize() / 2.f;
}
vec2 PlaceOf(const SceneObject* thing) {
    const auto* const widget = thing ? thing->FindComponent<Widget>() : nullptr;
    return widget ? widget->GetScreenRect().Centre() / Interface::GetScale() : Interface::GetSize() / 2.f;
}

}  // namespace

void UIExpParticlesFX::Start() {
    for (int i = 0; i < most; ++i) {
        SceneObject& particle = World::Get().Instantiate("Prefabs/FlyingGain", &GetObject());
        instances_.push_back(particle.FindComponent<ParticleFX>());
        particle.SetActive(false);
    }
}

// Hides the flying icons during a pause, because they would hang in the air. While a screen is open, also
// hides those from the house and from the HUD, because nobody could see where they come from.
void UIExpParticlesFX::Update() {
    const bool fly = Time::Scale() > 0, isHouseSeen = !Ui::IsThereScreenVisible();
    for (const Ref<ParticleFX>& particle : instances_)
        if (particle && particle->IsActive())
            particle->GetObject().NeedComponent<Widget>().alpha =
                fly && (isHouseSeen || !particle->isFromHouse) ? 1 : 0;
}

// ---- Starting a flight

void UIExpParticlesFX::Add(Thing origin, Thing destination, FXType type, Done callback, bool justup) {
    Launch({type,
            PlaceOf(origin.Get()),
            destination,
            std::move(callback),
            {},
            justup ? Way::Rise : Way::Fly,
            // Icons from the HUD are treated like those from the house: while a screen is
            // open, both are hidden.
            origin && origin->FindComponentAbove<UIGame>()});
}

void UIExpParticlesFX::Add(FXType type, vec3 from, Thing destination, Done callback, bool, bool justup,
                           std::string_view text) {
    Launch({type, PlaceOnScreen(from), destination, std::move(callback), std::string(text),
            justup ? Way::Rise : Way::Fly});
}

void UIExpParticlesFX::AddTextFX(FXType type, vec3 from, Thing destination, Done callback,
                                 bool willBallgoToNumbers, std::string_view text) {
    Launch({type, PlaceOnScreen(from), destination, std::move(callback), std::string(text),
            willBallgoToNumbers ? Way::RiseAndFly : Way::Rise});
}

// ---- Moving the icons

void UIExpParticlesFX::Launch(Flight flight) {
    const auto free = std::find_if(instances_.begin(), instances_.end(),
                                   [](const auto& one) { return one && !one->GetObject().IsActiveSelf(); });
    if (free == instances_.end()) {
        if (flight.done) flight.done();
        return;
    }
    const Ref<ParticleFX> particle = *free;
    particle->callback = std::move(flight.done);
    particle->isFromHouse = flight.isFromHouse;
    particle->icon->icon = std::string(IconOf(flight.type));
    particle->text->text = flight.text;
    particle->text->tone = ToneOf(flight.type);
    particle->textBox->GetObject().SetActive(!flight.text.empty());
    Widget& widget = particle->GetObject().NeedComponent<Widget>();
    particle->GetObject().SetActive(true);
    widget.offset = flight.from - widget.GetSize() / 2.f;
    widget.scale = .4f;
    widget.ScaleTo(1, .29f, Ease::OutBounce);

    const vec2 up = widget.offset.Get() - vec2(0, rise);
    const Thing destination = flight.destination;
    const auto end = [particle] {
        particle->GetObject().SetActive(false);
        if (const auto done = std::exchange(particle->callback, {})) done();
    };
    switch (flight.way) {
        case Way::Rise:
            return Move(particle, up, TimeTotalUp, Ease::OutQuad, end);
        case Way::RiseAndFly:
            return Move(particle, up, TimeTotalUp, Ease::OutQuad, [this, particle, destination] {
                particle->textBox->GetObject().SetActive(false);
                FlyTo(particle, destination);
            });
        case Way::Fly:
            return Move(particle, up, TimeFirstUp, Ease::OutQuad, [this, particle, destination, up] {
                Move(particle, up + vec2(0, drop), TimeSecondDown, Ease::Linear,
                     [this, particle, destination] { FlyTo(particle, destination); });
            });
    }
}

void UIExpParticlesFX::FlyTo(Ref<ParticleFX> particle, const Thing& destination) {
    const vec2 half = particle->GetObject().NeedComponent<Widget>().GetSize() / 2.f;
    const vec2 to = PlaceOf(destination ? destination.Get() : desti.Get()) - half;
    Move(particle, to, TimeThirdDestination, Ease::Linear, [particle] {
        particle->GetObject().SetActive(false);
        if (const auto done = std::exchange(particle->callback, {})) done();
    });
}

void UIExpParticlesFX::LandAll() {
    const auto brings = [](const auto& one) { return bool(one.callback); };
    const auto carries = [&](const Ref<ParticleFX>& one) { return one && brings(*one); };
    // Go on until no gain is left, because one may set off another, such as the reward of a dream.
    do {
        GetTweens().StopAll();
        for (const Ref<ParticleFX>& particle : std::vector(instances_)) {
            if (!particle || !particle->GetObject().IsActiveSelf()) continue;
            particle->GetObject().SetActive(false);
            if (const auto done = std::exchange(particle->callback, {})) done();
        }
        for (const TextUpFx& waiting : std::exchange(texts_, {}))
            if (waiting.callback) waiting.callback();
    } while (std::ranges::any_of(instances_, carries) || std::ranges::any_of(texts_, brings));
}

void UIExpParticlesFX::Move(Ref<ParticleFX> particle, vec2 to, float seconds, Ease ease, Done next) {
    const vec2 from = particle->GetObject().NeedComponent<Widget>().offset;
    GetTweens().Start(
        seconds, ease,
        [particle, from, to](float t) {
            if (particle) particle->GetObject().NeedComponent<Widget>().offset = from + (to - from) * t;
        },
        [particle, next] {
            if (particle) next();
        },
        {0, false});
}

// ---- Numbers over the player's head

void UIExpParticlesFX::AddTextUpFX(TextUpFx fx) {
    texts_.push_back(std::move(fx));
    if (!IsCallWaiting("text")) ShowNextText();
}

void UIExpParticlesFX::ShowNextText() {
    if (texts_.empty()) return;
    if (UISpawner::IsBannerShown())  // the banner is over the player's head, too
        return CallLater(timeBetweenFXs, [this] { ShowNextText(); }, "text");
    TextUpFx next = std::move(texts_.front());
    texts_.pop_front();
    PlayerStateManager* const player = HudRules::Player();
    const vec3 head = player ? HudRules::HeadOf(*player).GetPosition() : vec3(0);
    AddTextFX(next.type, head, next.destination, std::move(next.callback), next.willBallGoToNumbers,
              Join(next.points < 0 ? "" : "+", next.pointsToAdd));
    CallLater(timeBetweenFXs, [this] { ShowNextText(); }, "text");
}
