// The points of a video in the making, and the message that brings them to the meters.
#pragma once
#include <array>
#include <cstdint>
#include <span>

#include "platform/core/Ref.h"
#include "services/messages/Messages.h"

class SkillMeter;
class VideoMaker;

using VideoPoints =
    std::array<std::int64_t, 5>;  // script, acting, video, audio, edition: a card's skill less 1

VideoPoints PointsOfEquipment(const VideoMaker& video, int resolution, int filter, int direction, int croma);
EventVideoScoreUpdate ScoreMessage(const VideoMaker& video,
                                   const VideoPoints& points);  // no render points yet
void ShowOnMeters(const EventVideoScoreUpdate& message, std::span<const platform::Ref<SkillMeter>, 5> meters);
