#include "simulation/video/cards/VideoCreator.h"

#include "data/tables/Action_card.h"
#include "data/tables/Video.h"
#include "simulation/video/makers/VideoMaker.h"

using Section = CardsDAO::CardSection;

VideoCreator::VideoCreator(VideoMaker& video)
    : videoMaker(video),
      energy_points(video.data->Energy_points),
      max_clips(video.GetMaxClips()),
      num_intro_clips(max_clips > 2),
      num_end_clips(max_clips > 4) {}

Section VideoCreator::getCurrentSection(int n) const {
    if (n < num_intro_clips) return Section::Start;
    if (n >= max_clips - num_end_clips) return Section::EndVideo;
    return n % 2 == 0 ? Section::MidVideo : Section::Transition;
}

float VideoCreator::addGamePerc(float value, std::int64_t percent) {
    return std::clamp(value + (float(percent) / 100 - .5f) * .05f, 0.f, 1.f);
}
void VideoCreator::AddTargets(const DAO::Action_card& card) {
    DAO::Video& video = *videoMaker.data;
    video.Target_knowledge_entertainment =
        addGamePerc(video.Target_knowledge_entertainment, card.Target_style);
    video.Target_serious_humour = addGamePerc(video.Target_serious_humour, card.Target_tone);
    video.Target_age = addGamePerc(video.Target_age, card.Target_age);
    video.Target_sex = addGamePerc(video.Target_sex, card.Target_gender);
}
