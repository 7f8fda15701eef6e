#include "simulation/video/cards/RandomVideoCreator.h"

#include "data/tables/Action_card.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"

using DAO::Action_card;
using platform::LogInfo;

RandomVideoCreator::RandomVideoCreator(VideoMaker& video)
    : VideoCreator(video), score_clips_interval(1 / float(max_clips)) {}

std::shared_ptr<RandomVideoCreator> RandomVideoCreator::Record(const std::shared_ptr<VideoMaker>& video) {
    video->CreateVideo(1, 1, -1, -1, -1, -1);
    Engine::Get()->pendingWorkingVideoMaker = video;
    video->NextStep();
    return std::make_shared<RandomVideoCreator>(*video);
}

// Draws one of the three best cards that weren't played yet. If only one or two are left, takes the best one,
// and if none is left, one that was already played.
CardsDAO::Card RandomVideoCreator::LoadNewCard(CardsDAO::CardSection section) {
    CardsDAO::Cards cards =
        CardsDAO::getOwnedCardsSelection(section, videoMaker.channelType, alreadyUsedCards);
    std::ranges::sort(cards, std::greater{},
                      [](auto* card) { return card->Skill_points + card->Skill2_points; });
    LogInfo("<color=blue>Random video creator: Hemos encontrado ", cards.size(),
            " cartas de donde poder escojer con criterio</color>");
    CardsDAO::Card card;
    if (!cards.empty()) {
        LogInfo("<color=blue>Random video creator: Cojemos una de las 3 mejores</color>");
        card = cards[cards.size() < 3 ? 0 : platform::Random::Shared().Index(3)];
    } else {
        LogInfo(
            "<color=blue>Random video creator: No hemos podido selecionar carta con condiciones buenas, "
            "cojemos una aleatoria</color>");
        card = CardsDAO::getRandomOwnedCard(section, Engine::savegame, videoMaker.channelType);
    }
    if (!card) return card;
    LogInfo("<color=blue>Random video creator: Al final hemos usado la carta -> ", std::int64_t(card->Id),
            " (", card->Title, ")</color>");
    alreadyUsedCards.push_back(std::int64_t(card->Id));
    return card;
}

RandomVideoCreator::Clip RandomVideoCreator::CreateClip(const Action_card* card, int combo, Picture texture) {
    const bool isCombo = combo > 1;
    if (isCombo)
        LogInfo("<color=blue>SituationModifier: aplicamos modificador x2 por combo (", combo, ")</color>");
    auto clip = std::make_shared<ClipData>(card, std::move(texture), 0,
                                           ClipData::Modifier{card->Skill, isCombo ? 2 : 1, "x"},
                                           ClipData::Modifier{card->Skill2, 1, "x"});
    clip->ApplyBonus();
    return clip;
}

RandomVideoCreator::Clip RandomVideoCreator::addNewRandomClipCocina(int combo, Picture texture) {
    LogInfo("<color=blue>addNewRandomClip start, clips before: ", videoMaker.clips.size(), "/", max_clips,
            "</color>");
    if (current_clip >= max_clips) return nullptr;
    const CardsDAO::Card card = LoadNewCard(getCurrentSection());
    if (!card || energy_points < card->Energy_cost) return nullptr;
    energy_points -= card->Energy_cost;
    Clip clip = CreateClip(card, combo, std::move(texture));
    videoMaker.addClip(clip);
    ++current_clip;
    AddTargets(*card);
    LogInfo("<color=blue>--- clips after: ", videoMaker.clips.size(), "/", max_clips, "</color>");
    return clip;
}
RandomVideoCreator::Clip RandomVideoCreator::addNewRandomClipMusic(float score) {
    if (std::pow(score, .35f) < score_last_clip + score_clips_interval) return nullptr;
    return AddNewRandomClipModa(0, nullptr);
}
RandomVideoCreator::Clip RandomVideoCreator::AddNewRandomClipModa(int score, Picture texture) {
    Clip clip = addNewRandomClipCocina(score, std::move(texture));
    if (clip) score_last_clip += score_clips_interval;
    return clip;
}
RandomVideoCreator::Clip RandomVideoCreator::addNewWrongClip(Picture texture) {
    LogInfo("<color=blue>*WrongClip start, clips before: ", videoMaker.clips.size(), "/", max_clips,
            "</color>");
    if (energy_points == 0 || current_clip >= max_clips) return nullptr;
    if (!texture) texture = AssetsLoader::Instance().GetImage("ClipsScreenshots/error").sprite;
    auto clip = std::make_shared<ClipData>(nullptr, std::move(texture), 0, ClipData::Modifier{},
                                           ClipData::Modifier{});
    videoMaker.addClip(clip);
    ++current_clip;
    LogInfo("<color=blue>--- clips after: ", videoMaker.clips.size(), "/", max_clips, "</color>");
    return clip;
}
