// How games, songs and recipes come into fashion and go out again. They share the columns of their curve.
#pragma once
#include <algorithm>
#include <cmath>
#include <cstdint>

namespace Popularity {

constexpr float forgotten = 20;  // whatever has cooled down to that leaves the shops

float Today();  // the running game's day; 0 while none runs

// A whole number from 0 to 10; the middle is more likely.
int Centred(float from, float to);
int RatingFor(int hype);  // what was hyped disappoints more often

// A curve by chance: `merit` lifts it or holds it down, `traction` (0 to 1) scales where it begins.
struct Curve {
    float start, growth, fall, turning;
};
Curve DrawCurve(float merit, float traction = 1);

template <class Item>
void SetCurve(Item& item, const Curve& curve) {
    item.Trending_start = item.Trending_current = curve.start;
    item.Trending_grow = curve.growth;
    item.Trending_decrease = curve.fall;
    item.Trending_date_change = curve.turning;
}

template <class Item>
bool IsOut(const Item& item, float day) {
    return item.Launch_date <= day && day < item.Retire_date;
}

template <class Item>
bool IsFalling(const Item& item, float day) {
    return day > item.Launch_date + item.Trending_date_change;
}

// -1 out of fashion, 0 as usual, 1 in fashion. What is old has to be hotter to count.
template <class Item>
int Fashion(const Item& item, float day) {
    if (day <= item.Launch_date) return 0;
    const float heat = item.Trending_current;
    const bool isOld = IsFalling(item, day);
    if (heat > (isOld ? 70 : 40)) return 1;
    return heat > (isOld ? 50 : 0) ? 0 : -1;
}

// What its heat becomes on a day. `pull` tells how fast it comes and goes now; 1 is as usual.
template <class Item>
float HeatOn(const Item& item, float day, float pull) {
    if (!IsOut(item, day)) return item.Trending_current;
    const float change = (IsFalling(item, day) ? -item.Trending_decrease : item.Trending_grow) * pull;
    return std::clamp(item.Trending_current + change, 0.f, 100.f);
}

// Where the heat goes from today to tomorrow: -1 down, 0 nowhere, 1 up.
template <class Item>
int Direction(const Item& item, float today, float pull = 1) {
    const float tomorrow = HeatOn(item, std::floor(today) + 1, pull);
    return (tomorrow > item.Trending_current) - (tomorrow < item.Trending_current);
}

// One more day has passed.
template <class Rows, class Pull>
void Update(const Rows& items, float day, Pull&& pull) {
    for (auto* item : items) {
        if (!IsOut(*item, day)) continue;
        item->Trending_current = HeatOn(*item, day, pull(*item));
        if (IsFalling(*item, day) && item->Trending_current <= forgotten) item->Retire_date = day;
    }
}

template <class Rows>
void Update(const Rows& items, float day) {
    Update(items, day, [](const auto&) { return 1.f; });
}

inline int Stars(std::int64_t rating) {
    return std::max(1, int(rating / 2));
}

}  // namespace Popularity
