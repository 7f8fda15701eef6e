#include "platform/render/Particles.h"

#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/Eye.h"
#include "platform/render/FlatBatch.h"
#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"

namespace platform {

COMPONENT(Particles, effect, playsAtOnce, alpha)

namespace {
// Particles have a random generator of their own, so that they don't change the random numbers of the game.
Random chance(7);
float By(vec2 range) {
    return chance.Range(range.x, range.y);
}
}  // namespace

Particles::Particles() {
    isLit = false;
}

void Particles::OnEnable() {
    Renderer::OnEnable();
    if (playsAtOnce) Play();
}

void Particles::Play() {
    if (!effect) return;
    emitting_ = true;
    time_ = due_ = 0;
    Emit(effect->burst);
}

void Particles::Stop() {
    emitting_ = false;
}

void Particles::Clear() {
    emitting_ = false;
    all_.clear();
}

void Particles::Emit(int count) {
    if (!effect) return;
    const SceneObject& object = GetObject();
    const float scale = object.GetScale().x;
    for (int i = 0; i < count; ++i) {
        Particle one;
        const vec3 around(chance.Range(-.5f, .5f), chance.Range(-.5f, .5f), chance.Range(-.5f, .5f));
        one.place = object.ToWorld(around * effect->from);
        const vec3 aim = glm::normalize(effect->towards + vec3(0, 1e-6f, 0));
        const vec3 side =
            glm::normalize(glm::cross(aim, std::abs(aim.y) < .9f ? vec3(0, 1, 0) : vec3(1, 0, 0)));
        const float away = glm::radians(effect->spread) * std::sqrt(chance.Value()),
                    turn = chance.Range(0.f, 6.2831853f);
        const vec3 off = side * std::cos(turn) + glm::cross(aim, side) * std::sin(turn);
        one.speed =
            object.GetTurn() * (aim * std::cos(away) + off * std::sin(away)) * By(effect->speed) * scale;
        one.age = 0, one.life = std::max(By(effect->life), .01f), one.size = By(effect->size) * scale;
        one.turn = By(effect->turn), one.spin = By(effect->spin);
        one.colour = effect->colours[chance.Index(effect->colours.size())];
        all_.push_back(one);
    }
}

void Particles::Update() {
    const float step = Time::Delta();
    if (step <= 0 || !effect) return;
    for (Particle& one : all_) {
        one.age += step;
        one.speed = one.speed * std::max(1 - effect->drag * step, 0.f) + effect->pull * step;
        one.place += one.speed * step;
        one.turn += one.spin * step;
    }
    std::erase_if(all_, [](const Particle& one) { return one.age >= one.life; });
    if (emitting_) {
        time_ += step;
        due_ += effect->rate * step;
        Emit(int(due_));
        due_ -= std::floor(due_);
        if ((effect->seconds > 0 && time_ >= effect->seconds) || (effect->rate <= 0 && effect->seconds <= 0))
            Stop();
    }
    if (!all_.empty()) ++steps_;
}

float Particles::SizeOf(const Particle& one) const {
    return one.size * Between(1, effect->grows, one.age / one.life);
}

Box Particles::GetBounds() const {
    if (all_.empty()) return {GetObject().GetPosition(), GetObject().GetPosition()};
    Box box{vec3(1e9f), vec3(-1e9f)};
    for (const Particle& one : all_) {
        const float reach = SizeOf(one) * .72f;  // half of the particle's diagonal
        box.low = glm::min(box.low, one.place - reach), box.high = glm::max(box.high, one.place + reach);
    }
    return box;
}

void Particles::Fill(FlatBatch& batch, const Eye& eye) const {
    const vec3 right(eye.view[0][0], eye.view[1][0], eye.view[2][0]),
        up(eye.view[0][1], eye.view[1][1], eye.view[2][1]);
    const float shown = GetSeenAlpha();
    for (const Particle& one : all_) {
        const float part = one.age / one.life, half = SizeOf(one) / 2, turn = glm::radians(one.turn);
        const float seen = std::min(part / std::max(effect->fades.x, 1e-3f),
                                    (1 - part) / std::max(1 - effect->fades.y, 1e-3f));
        const vec3 x = (right * std::cos(turn) + up * std::sin(turn)) * half,
                   y = (up * std::cos(turn) - right * std::sin(turn)) * half;
        batch.Add({effect->picture.get(), false, effect->adds, 0},
                  {one.place - x + y, one.place + x + y, one.place + x - y, one.place - x - y}, {0, 0, 1, 1},
                  one.colour.WithAlpha(one.colour.a * shown * std::clamp(seen, 0.f, 1.f)),
                  glm::dot(one.place - eye.place, eye.forward));
    }
}

}  // namespace platform
