/*
 * Turns Light and Ambience components into a Lighting and sends it to shaders. Enabled components
 * stand in two lists, which Now() reads; Below() searches under one object instead, and both pass
 * what they find to Gather(). The lists don't own their pointers, so a component must be disabled
 * before it is destroyed.
 */
#include "platform/render/Lighting.h"

#include "platform/render/Ambience.h"
#include "platform/render/Light.h"
#include "platform/render/Shader.h"
#include "platform/scene/SceneObject.h"

namespace platform {

namespace {

std::vector<Light*> lights;
std::vector<Ambience*> ambiences;

// Approximates sRGB by a power: .5 becomes about .22.
vec3 Linear(Colour colour) {
    return glm::pow(vec3(colour.r, colour.g, colour.b), vec3(2.2f));
}

// Rounds a value of the lighting, because even a change that nobody can see would make the whole
// picture be drawn again.
template <class Vector>
Vector Rounded(Vector value, float steps) {
    // With 256 steps, .5003 becomes .5, so the Lighting still compares equal to the one before.
    return glm::round(value * steps) / steps;
}

// Colour counts against squared distance: a sum of 3 at two metres gives 3 / 5 = .6, less than a
// sum of 1 at the centre itself. Range and cone are ignored.
float Strength(const Lighting::Lamp& lamp, vec3 centre) {
    const vec3 to = vec3(lamp.place) - centre;
    return (lamp.colour.x + lamp.colour.y + lamp.colour.z) / (1 + glm::dot(to, to));
}

Lighting Gather(const std::vector<Light*>& lights, const Ambience& ambience, vec3 centre) {
    Lighting now;
    now.sky = Rounded(Linear(ambience.colour) * ambience.power, 256);
    now.bounce = Rounded(Linear(ambience.bounce) * ambience.power, 256);
    now.top = Rounded(vec3(ambience.top.r, ambience.top.g, ambience.top.b), 256);
    now.bottom = Rounded(vec3(ambience.bottom.r, ambience.bottom.g, ambience.bottom.b), 256);
    std::vector<Lighting::Lamp> lamps;
    bool hasSun = false;
    for (const Light* light : lights) {
        const vec3 colour = Linear(light->colour) * light->power;
        // Such a light would round to nearly nothing. Skipping it here also keeps a dark Sun from
        // taking the place of the next one.
        if (std::max({colour.x, colour.y, colour.z}) < .002f) continue;
        const SceneObject& object = light->GetObject();
        if (light->kind == LightKind::Sun) {
            if (hasSun) continue;
            hasSun = true;
            now.toSun = glm::normalize(Rounded(-object.GetForward(), 512));
            now.sunColour = Rounded(colour, 256);
            now.sunCastsShadows = light->castsShadow;
            continue;
        }
        Lighting::Lamp lamp{vec4(Rounded(object.GetPosition(), 512), std::max(light->range, .01f)),
                            vec4(Rounded(colour, 256), light->wrap)};
        // The cosine is of half the angle: 50 degrees give cos 25, about .91. Other lamps keep -2,
        // which is below any cosine.
        if (light->kind == LightKind::Spot)
            lamp.aim = vec4(Rounded(object.GetForward(), 512), std::cos(glm::radians(light->angle / 2)));
        lamps.push_back(lamp);
    }
    // Up to eight lamps stay in their order, so a moving `centre` doesn't change the Lighting.
    if (lamps.size() > Lighting::mostLamps)
        std::stable_sort(lamps.begin(), lamps.end(), [&](const Lighting::Lamp& a, const Lighting::Lamp& b) {
            return Strength(a, centre) > Strength(b, centre);
        });
    now.lampCount = int(std::min<std::size_t>(lamps.size(), Lighting::mostLamps));
    std::copy_n(lamps.begin(), now.lampCount, now.lamps);
    return now;
}

}  // namespace

Lighting Lighting::Now(vec3 centre) {
    return Gather(lights, Ambience::Current(), centre);
}

Lighting Lighting::Below(const SceneObject& studio) {
    static const Ambience none;
    const Ambience* ambience = studio.FindComponent<Ambience>();
    Lighting own = Gather(studio.FindComponents<Light>(), ambience ? *ambience : none, studio.GetPosition());
    own.sunCastsShadows = false;
    return own;
}

void Lighting::Send(const Shader& shader) const {
    shader.Set("toSun", toSun);
    shader.Set("sunColour", sunColour);
    shader.Set("skyColour", sky);
    shader.Set("floorBounce", bounce);
    vec4 values[3 * mostLamps];
    for (int i = 0; i < mostLamps; ++i)
        values[i * 3] = lamps[i].place, values[i * 3 + 1] = lamps[i].colour, values[i * 3 + 2] = lamps[i].aim;
    // Three lamps are sent as four; the fourth is black by default. The rounded count never
    // exceeds `mostLamps`, because that is even.
    if (const int count = RoundedLampCount())
        shader.Set("lamps", std::span<const vec4>(values, std::size_t(count) * 3));
}

// ---- Light and Ambience, the components that make the lighting

void Light::OnEnable() {
    lights.push_back(this);
}
void Light::OnDisable() {
    std::erase(lights, this);
}

// The Ambience enabled last wins, and when it is disabled the one before it counts again.
Ambience& Ambience::Current() {
    static Ambience none;
    return ambiences.empty() ? none : *ambiences.back();
}
void Ambience::OnEnable() {
    ambiences.push_back(this);
}
void Ambience::OnDisable() {
    std::erase(ambiences, this);
}

}  // namespace platform
