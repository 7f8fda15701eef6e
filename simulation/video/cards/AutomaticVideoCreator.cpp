/*
 * Builds a whole edit without the player: it plays cards on drawn situations, cuts and orders the
 * clips, and then spends the render points on effects. The constructor runs these steps once and
 * in a fixed order, because the later ones work on the clip list in the video maker that the
 * earlier ones filled. A round deals a new hand, but the energy left and the lists of used cards
 * and situations carry over from one round to the next.
 */
#include "simulation/video/cards/AutomaticVideoCreator.h"

#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Situation_card.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Video.h"
#include "data/tables/Video_editor_effects.h"
#include "platform/core/Random.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Action_card;

AutomaticVideoCreator::AutomaticVideoCreator(VideoMaker& video) : VideoCreator(video) {
    video.data->Automatic = 1;
    AddClips();
    KeepWeakestClips();
    OrderClips();
    FinishEdit();
}

// ---- Playing cards.

void AutomaticVideoCreator::AddClips() {
    // The test comes last, so a first clip is tried whatever the energy is. A round without a
    // playable card ends the playing, even if energy is left.
    do {
        if (!AddClip()) return;
        ++current_clip;
    } while (energy_points >= 1 && current_clip < max_clips);
}
bool AutomaticVideoCreator::AddClip() {
    const CardsDAO::CardSection section = getCurrentSection();
    sitcard = CardsDAO::ChooseSituationCard(videoMaker.videoType, videoMaker.getVidstarChannelLevel(),
                                            videoMaker.channelType, section,
                                            videoMaker.getChannelSpecificFilter(), true, situationsUsed_);
    // Remembered so that the next draws prefer situations not seen in this video.
    situationsUsed_.push_back(std::int64_t(sitcard->Id));
    cards_current.clear();
    // A draw may find nothing, so the hand can hold fewer than three cards, or four with a friend.
    for (int i = 0; i < 3; ++i) LoadNewCard(section, false);
    if (videoMaker.IsWithFriend()) LoadNewCard(section, true);

    // Has to come before the choice: otherwise an unaffordable card could win on points and end
    // the video while a cheaper one was playable.
    std::erase_if(cards_current, [this](auto* card) { return card->Energy_cost > energy_points; });
    const auto best =
        std::ranges::max_element(cards_current, {}, [this](auto* card) { return ScoreOf(*card); });
    return best != cards_current.end() && CardItemSelected(**best);
}
void AutomaticVideoCreator::LoadNewCard(CardsDAO::CardSection section, bool fromFriend) {
    const ChannelType channel = videoMaker.channelType;
    // Taken anew for each draw, so that the same card isn't dealt twice into one hand; cards_used
    // keeps out those played in earlier rounds.
    const CardsDAO::Ids dealt = ListCurrentCards();
    const CardsDAO::Card card =
        fromFriend ? CardsDAO::getRandomFriendCard(
                         section, channel, std::max(1, videoMaker.collaborator->mainLevel), dealt, cards_used)
                   : CardsDAO::getRandomOwnedCard(section, Engine::savegame, channel, dealt, cards_used);
    if (card) cards_current.push_back(card);
}
CardsDAO::Ids AutomaticVideoCreator::ListCurrentCards() const {
    CardsDAO::Ids ids;
    for (const Action_card* card : cards_current) ids.push_back(std::int64_t(card->Id));
    return ids;
}
// The points of the card minus its energy and twice its copyright. Points in the first skill that the
// situation changes count three times.
std::int64_t AutomaticVideoCreator::ScoreOf(const Action_card& card) const {
    const std::int64_t first = card.Skill > 0 ? card.Skill_points : 0;
    const std::int64_t second = card.Skill2 > 0 ? card.Skill2_points : 0;
    std::int64_t score = first + second - card.Energy_cost - 2 * card.Copyright;
    if (card.Skill > 0 && sitcard->Skill1_improve == card.Skill)
        score += 2 * first;
    else if (card.Skill2 > 0 && sitcard->Skill1_improve == card.Skill2)
        score += 2 * second;
    return score;
}
bool AutomaticVideoCreator::CardItemSelected(const Action_card& card) {
    // Tested before anything changes, so a refused card costs no energy and isn't marked as used.
    if (card.Energy_cost > energy_points) return false;
    cards_used.push_back(std::int64_t(card.Id));
    energy_points -= card.Energy_cost;
    videoMaker.addClip(CreateClip(card));
    AddTargets(card);
    return true;
}
AutomaticVideoCreator::Clip AutomaticVideoCreator::CreateClip(const Action_card& card) {
    const int one = platform::Random::Shared().Range(1, 4);
    int other = platform::Random::Shared().Range(1, 3);
    // Makes the two numbers differ without drawing again: with one at 2, an other of 1 stays 1,
    // while 2 becomes 3 and 3 becomes 4.
    if (other >= one) ++other;
    ClipData::Modifier first, second;
    first.setSituationModifierValues(*sitcard, one);
    second.setSituationModifierValues(*sitcard, other);
    auto clip = std::make_shared<ClipData>(&card, nullptr, 0, first, second);
    clip->ApplyBonus();
    return clip;
}

// ---- Editing. Only the seven clips with the fewest points are kept.

void AutomaticVideoCreator::KeepWeakestClips() {
    constexpr std::size_t kept = 7;
    auto& clips = videoMaker.clips;
    std::ranges::sort(clips, {}, [](const Clip& clip) { return clip->Skill_points + clip->Skill2_points; });
    // Cuts the end of the ascending order. The minimum matters for short videos, which resize
    // would otherwise fill up with null clips.
    clips.resize(std::min(clips.size(), kept));
}
void AutomaticVideoCreator::OrderClips() {
    // Highest starting points first. Clips with equal points keep the order that the previous step
    // gave them.
    std::ranges::stable_sort(videoMaker.clips, std::greater{},
                             [](const Clip& clip) { return clip->getStartingClipPoints(); });
}
void AutomaticVideoCreator::FinishEdit() {
    const TechnologyDAO::Item editor = TechnologyDAO::GetItemTypeOwned(
        videoMaker.data->Id_group_pc, TechnologyDAO::TYPE::SOFTWARE_VIDEO_EDITOR);
    // A Model_level of 2 opens effects up to version 3; without an editor, version 1 remains.
    const std::int64_t version = editor ? editor->Model_level + 1 : 1;
    std::int64_t left = videoMaker.data->Render_points;
    VideoMaker::Effects all, chosen;
    for (const DAO::Video_editor_effects* effect : DAO::DAOExcel::Video_editor_effects->fill())
        if (effect->Software_version <= version) all.push_back(effect);
    std::ranges::stable_sort(all, std::greater{}, &DAO::Video_editor_effects::Software_version);
    // Goes from the newest effects to the oldest and skips what is too dear instead of stopping.
    // With 10 points and costs of 6, 5 and 4, it takes the 6 and the 4.
    for (const DAO::Video_editor_effects* effect : all) {
        if (effect->Render_points > left) continue;
        left -= effect->Render_points;
        chosen.push_back(effect);
    }
    videoMaker.calculateEditionScore(videoMaker.clips, chosen);
    videoMaker.status = VideoMaker::EState::Pending;
}
