// How a channel's row stays in order, and which design rows apply to a channel of its size.
#pragma once
#include <cstdint>
#include <string_view>

#include "data/Link.h"

namespace DAO {

struct Channel;
struct Moral_system_actions_data;
struct Moral_system_data;
struct Socialmedia_likes_data;

// Viewers are told apart by four tastes, each cut into five groups around these values.
inline constexpr float tasteGroups[] = {.1f, .3f, .5f, .7f, .9f};
struct Taste {  // 0 to 1
    float humour = .5f, entertainment = .5f, age = .5f, sex = .5f;
};

void FitAudience(Channel& channel);  // after Subscribers changed: each taste adds up to them again
void WinAudience(Channel& channel, const Taste& video, std::int64_t subscribers);
float AudienceFor(const Channel& channel, const Taste& video);  // how many of them a video is for

// Remembers since when the mood is at or beyond `low` or `high`.
void NoteMood(Channel& channel, float low, float high, float now);

Link<const Moral_system_data> MoodLossOf(std::string_view wish, std::int64_t subscribers);
Link<const Moral_system_actions_data> MoodGainOf(std::string_view wish, std::string_view action,
                                                 std::int64_t subscribers);
Link<const Socialmedia_likes_data> PostLikesOf(const Channel& channel);  // none if no row fits

}  // namespace DAO
