// How a channel's row stays in order, and which design rows apply to a channel of its size.
#pragma once
#include <array>
#include <cstdint>
#include <string_view>

#include "data/Link.h"

namespace DAO {

struct Channel;
struct Moral_system_actions_data;
struct Moral_system_data;
struct Socialmedia_likes_data;

// Viewers are told apart by four scales of five groups each: serious, know, age and sex.
using AudienceScale = std::array<std::int64_t Channel::*, 5>;
extern const std::array<AudienceScale, 4> audienceScales;

void FitAudience(Channel& channel);  // after Subscribers changed: each scale adds up to them again

// Remembers since when the mood is at or beyond `low` or `high`.
void NoteMood(Channel& channel, float low, float high, float now);

Link<const Moral_system_data> MoodLossOf(std::string_view wish, std::int64_t subscribers);
Link<const Moral_system_actions_data> MoodGainOf(std::string_view wish, std::string_view action,
                                                 std::int64_t subscribers);
Link<const Socialmedia_likes_data> PostLikesOf(const Channel& channel);  // none if no row fits

}  // namespace DAO
