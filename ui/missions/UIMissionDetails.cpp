/*
 * Fills the panel with all the details of a goal, through Fill, or of an offer, through FillOffer.
 * Begin sets look and texts and hides the optional parts; ShowStory or the switch in Fill then
 * adds what belongs to the kind, and ShowProgress and ShowReward write the bar and the pay. Begin
 * has to run before the others, because it hides parts that they show again. Most texts are found
 * by a key that is put together from a stem in the data and a fixed ending.
 */
#include "ui/missions/UIMissionDetails.h"

#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Story.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/MoralSystemDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Reward.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/closet/UIDresscodeInfoPanel.h"
#include "ui/missions/BoxMissionData.h"
#include "ui/missions/BoxType.h"
#include "ui/missions/StoryLineCount.h"

using namespace platform;

COMPONENT(UIMissionDetails, missionImage, title, description, objective, progress, bar, boxObjectives,
          boxSubscribersMood, boxRewards, subsContent, subsSocial, subsEvents, rewardCash, rewardXP,
          rewardPersonality, drescodeInfo)

static std::string TextOf(std::string_view stem, std::string_view ending = {}) {
    return LocaleManager::getLiteral(Join(stem, ending));
}

// Returns the key of the text that says what the progress bar shows.
static std::string_view MeasureOf(const Story& story) {
    // The cast gives null for a story that is no video request. Such a story, like a request
    // without a published video, is measured by the time left.
    const auto* const request = dynamic_cast<const VideoCommission*>(&story);
    const VideoMaker* const video = request ? request->FindPublished() : nullptr;
    if (!video) return "_time_remaining";
    // Once the video is out, the views count as long as some are still needed; at 0 the text is
    // about the video itself.
    return request->ViewsNeededBy(*video->data) > 0 ? "request_views" : "request_video";
}

static std::string MomsPay(int mark) {
    return LocaleManager::formatMoney(float(ExamDAO::PayFor(mark)), 0);
}

// The same panel is filled again and again, so whatever the last goal showed is hidden here first.
// An offer that asks for no video never reaches ShowProgress, and its boxObjectives stays hidden
// only because of this.
void UIMissionDetails::Begin(BoxType type, std::string name, std::string text) {
    const BoxMissionData::Look look = BoxMissionData::LookOf(type);
    missionImage->icon = look.icon;
    missionImage->backing = look.backing;
    bar->fill = look.fill;
    title->text = std::move(name);
    description->text = std::move(text);
    Show(boxObjectives, false);
    Show(boxSubscribersMood, false);
    drescodeInfo->InitDisabled();
}

void UIMissionDetails::Fill(const BoxMissionData& goal) {
    std::string what;
    // For every kind but Story, whose title and description come from StoryFactory by way of
    // ShowStory.
    const auto begin = [&](std::string text) { Begin(goal.type, goal.GetTitle(), std::move(text)); };
    switch (goal.type) {
        case BoxType::Story:
            // Needs a story that still has its data. UIMissions::selectMission asks IsGone before
            // it calls Fill.
            ShowStory(*goal.story->data);
            what = TextOf(MeasureOf(*goal.story));
            break;
        case BoxType::Mission: {
            // One key of the mission's table row serves for both texts: with "_details" it gives
            // the description, with "_objective" the line above the bar.
            const std::string& key = MissionDAO::GetMissionData(goal.mission->Id_mission)->Objective;
            begin(TextOf(key, "_details"));
            what = TextOf(key, "_objective");
            break;
        }
        case BoxType::LifeObjective:
            begin(TextOf(goal.lifeObjective->Type, "_desc"));
            what = TextOf(goal.lifeObjective->Type, "_progress");
            break;
        case BoxType::Network: {
            std::string wish = NetworkDAO::getDesc(*goal.net);
            // A member on trial gets one more sentence after the network's wish.
            if (NetworkDAO::IsOnTrial(*goal.member))
                LocaleManager::AddSentence(wish, TextOf("network_trial"));
            begin(std::move(wish));
            what = NetworkDAO::getProgress(*goal.net);
            break;
        }
        case BoxType::Narrativa:
            begin(Engine::Get()->narrativa->GetObjectiveDesc(goal.narrativaObjective));
            // An objective that can't be counted has no value here, and the line stays empty. One
            // that counts money shares a single text; the others have one each, named after the
            // objective.
            if (const auto count = CountOf(goal.narrativaObjective))
                what = count->isMoney ? TextOf("story_save_up")
                                      : TextOf(NameOf(goal.narrativaObjective), "_objetivo");
            break;
        default:
            // What is left is school: either the week's lessons or the exam, whose text names the
            // sessions needed and the pay for the worst pass and for a good mark.
            if (goal.areLessons) {
                begin(TextOf("obj_lessons_desc"));
                what = TextOf("goal_due");
                break;
            }
            begin(LocaleManager::getLiteral("obj_school_desc", {{"sessions", Join(ExamDAO::SessionsToPass())},
                                                                {"pass", MomsPay(ExamDAO::worstPassed)},
                                                                {"good", MomsPay(ExamDAO::goodMark)}}));
            what = TextOf("obj_school_obj");
    }
    ShowProgress(std::move(what), goal.GetProgress());
    ShowReward(goal.GetReward());
}

void UIMissionDetails::FillOffer(const DAO::Story& offer) {
    ShowStory(offer);
    // No time has passed yet for an offer, so the bar is full (1) and the text gives all the days
    // that the player would have.
    if (StoryDAO::AsksForVideo(offer))
        ShowProgress(TextOf("mission_time_given"),
                     {LocaleManager::formatTimeLeft(VideoCommission::DaysGiven(offer)), 1});
    ShowReward({.experience = int(offer.Experience), .money = int(offer.Money)});
}

void UIMissionDetails::ShowStory(const DAO::Story& row) {
    StoryFactory::Texts texts = StoryFactory::TextsOf(row);
    Begin(BoxType::Story, std::move(texts.title), std::move(texts.description));
    if (!StoryDAO::IsCommission(row)) {
        // Param3 is taken as the id of an event, but only for a story that has started and is no
        // commission.
        const DAO::Event* const event =
            row.Started && row.Param3 > 0 ? EventDAO::GetEvent(row.Param3) : nullptr;
        // The dress code matters only before the event, so a cancelled or attended one leaves the
        // panel as Begin set it: disabled.
        if (event && !event->Canceled && !event->Assisted)
            drescodeInfo->Init(event, ClothDAO::GetClothEquipped(*Engine::Get()->vidstar));
    }
    // Only a network's request for a video goes on to show what it does to the subscribers' mood.
    if (row.Network <= 0 || !StoryDAO::AsksForVideo(row)) return;
    Show(boxSubscribersMood, true);
    const auto show = [](Counter& counter, MoralSystemDAO::Type wish) {
        // The effect depends on the channel's present number of subscribers, so the same offer can
        // show other values later.
        const auto action = MoralSystemDAO::GetMoralAction(wish, MoralSystemDAO::Action::encargo,
                                                           ChannelDAO::getChannel()->Subscribers);
        // An Add of 3 is written with a plus, as +3; a negative one brings its own sign, and a
        // missing action counts as 0.
        counter.text =
            LocaleManager::Percent(Join(action && action->Add > 0 ? "+" : "", action ? action->Add : 0));
    };
    show(*subsContent, MoralSystemDAO::Type::content);
    show(*subsSocial, MoralSystemDAO::Type::publication);
    show(*subsEvents, MoralSystemDAO::Type::expose);
}

void UIMissionDetails::ShowProgress(std::string what, const BoxMissionData::Progress& howFar) {
    // An empty progress text hides the whole block, whatever the objective says.
    Show(boxObjectives, !howFar.text.empty());
    objective->text = std::move(what);
    progress->text = howFar.text;
    bar->value = howFar.amount;
}

void UIMissionDetails::ShowReward(const Reward& reward) {
    rewardCash->text = "+" + LocaleManager::formatMoney(float(reward.money), 0);
    rewardXP->text = "+" + ShortNumber(reward.experience);
    rewardPersonality->text = "+" + LocaleManager::formatNumber(std::int64_t(reward.ideas));
    // With 100 money and nothing else, only rewardCash stays visible; the other two hold "+0" but
    // are hidden. If all three are 0, the block goes too.
    Show(rewardCash, reward.money > 0);
    Show(rewardXP, reward.experience > 0);
    Show(rewardPersonality, reward.ideas > 0);
    Show(boxRewards, reward.money > 0 || reward.experience > 0 || reward.ideas > 0);
}
