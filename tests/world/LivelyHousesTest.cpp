#include <doctest/doctest.h>

#include "platform/core/Text.h"
#include "platform/render/Drawing.h"
#include "platform/render/Picture.h"
#include "platform/render/Screen.h"
#include "platform/scene/SceneObject.h"
#include "tests/simulation/LivingHouse.h"

using namespace platform;

namespace {

// Pictures are compared at a small size, so that edges of shadows don't count.
constexpr ivec2 size{1280, 720}, compared{320, 180};
constexpr float apart = 15;  // pixels; changes nearer than this are one place

Picture Look() {
    Drawing::DrawCameras();
    Screen::Present();
    return Screen::Shot().Scaled(compared);
}

std::vector<vec2> PlacesThatDiffer(const Picture& before, const Picture& after) {
    std::vector<vec2> places;
    for (int y = 0; y < compared.y; ++y)
        for (int x = 0; x < compared.x; ++x) {
            const Colour was = before.Get({x, y}), is = after.Get({x, y});
            const float change = std::abs(was.r - is.r) + std::abs(was.g - is.g) + std::abs(was.b - is.b);
            const vec2 here(x, y);
            const auto isNear = [&](vec2 place) { return glm::distance(place, here) < apart; };
            if (change > .15f && std::ranges::none_of(places, isNear)) places.push_back(here);
        }
    return places;
}

}  // namespace

TEST_CASE("while nobody is about, every house has at least six places where something moves") {
    REQUIRE(Screen::Open({.size = size, .hidden = true}));
    Screen::SetSize(size);
    for (int number = 0; number < 6; ++number) {
        LivingHouse house(ChannelType::Gaming, 5, {Join("house=", number), "hour=10"});
        house.player().GetObject().SetActive(false);
        house.LiveSeconds(2);
        const Picture before = Look();
        house.LiveSeconds(2);
        CHECK_MESSAGE(PlacesThatDiffer(before, Look()).size() >= 6, "house ", number);
    }
}
