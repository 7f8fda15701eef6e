// Makes a video, from the shelf to the upload, and begins the next one.
#include <array>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Action_card.h"
#include "data/tables/Channel.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "data/tables/Video_editor_effects.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/cards/ClipData.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/GameSense.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/KitchenSense.h"
#include "tests/whole_game/MusicSense.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "tests/whole_game/WayOfLife.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/UICollectionSongInfo.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UIVideoTypeBox.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/video/cards/UICardBox.h"
#include "ui/video/cards/UISituationBox.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/UIVideoEditorEffectsItem.h"
#include "ui/video/editor/VideoEditManager.h"
#include "ui/video/scores/CardSkill.h"
#include "ui/video/scores/SkillMeter.h"
#include "ui/video/setup/DropDownImproved.h"
#include "world/objects/FindThing.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;

namespace {

// ---- The equipment

using Extra = DropDownImproved::Extra;

// Chooses the option of a drop-down list that is worth most.
Routine Pick(std::string list, std::function<std::int64_t(const Extra&)> worth) {
    const std::vector<DropDownImproved*> all = Touch::Usable<DropDownImproved>();
    const auto own =
        std::ranges::find_if(all, [&](const auto* one) { return one->GetObject().name == list; });
    if (own == all.end() || (*own)->dataExtra.size() < 2) co_return;
    const std::vector<Extra>& extras = (*own)->dataExtra;
    const auto best = std::ranges::max_element(extras.begin() + 1, extras.end(), {}, worth) - extras.begin();
    const std::string path = Join(list, "/List/Options/", (*own)->GetOptions()[std::size_t(best)].text);
    co_await Touch::Click(list);
    for (int tries = 0; tries < 10 && !Touch::CanClick(path); ++tries) co_await RealSeconds(.1);
    co_await Touch::Click(path);
    co_await RealSeconds(.2);
}

// True for one of so many videos, but not during a lesson, which shows how to set up a video by hand.
bool IsTurn(int every) {
    return ChannelDAO::getChannel()->Num_videos % every == 0 && !Tutorial::IsRunning();
}
Routine SetUp() {
    const auto video = Engine::Get()->currentWorkingVideoMaker;
    const bool isOwn = video && video->data && video->data->Id_vidstar == Self::Star().GetID();
    if (!isOwn && IsTurn(WayOfLife::Own().teamDecides)) {
        LogInfo("A teammate decides how to film");
        co_await Touch::Click("Later");
        co_return;
    }
    const auto sound = [](const Extra& extra) { return extra.numaudio.value_or(0); };
    const std::int64_t power = TechnologyDAO::GetPCGroupOwned(0);  // half of it is kept for cutting the video
    co_await Pick("Resolution", [=](const Extra& extra) {
        return -2 * extra.numenergy.value_or(0) <= power ? extra.numfx.value_or(0) : -1;
    });
    co_await Pick("Filter", sound);
    co_await Pick("Direction", sound);
    co_await Pick("Scenery", [](const Extra& extra) { return extra.numscript.value_or(0); });
    co_await RealSeconds(.3);
    // "Later" is for when the recording can't begin now, for example because a teammate uses the computer.
    const bool isLazy =
        isOwn && IsTurn(WayOfLife::Own().filmsItself) && Touch::CanClick("RecordAutomatically");
    co_await Touch::Click(
        isLazy ? "RecordAutomatically"
               : std::string(Touch::FirstOf({"StartRecording", "RecordAutomatically", "Later"})));
}

// ---- The cards

// Points beyond a full meter are worth less, because a video should be good at every skill.
float WorthOf(std::int64_t skill, std::int64_t points) {
    constexpr float surplus = .3f;
    float missing = float(points);
    for (const SkillMeter* meter : Touch::Shown<SkillMeter>()) {
        const std::vector<std::string_view> figures = Split(meter->points->text.Get(), '/');
        if (const CardSkill* own = CardSkill::Of(skill);
            own && meter->picture->icon.Get() == own->icon && figures.size() == 2)
            missing = float(ToNumber(figures[1]).value_or(0) - ToNumber(figures[0]).value_or(0));
    }
    const float wanted = std::clamp(missing, 0.f, std::max(0.f, float(points)));
    return wanted + surplus * (float(points) - wanted);
}

float PointsOf(const DAO::Action_card& card, const UISituationBox* situation) {
    float sum = -20 * float(card.Copyright);  // avoid cards that can bring a strike
    for (auto [skill, points] :
         {std::pair(card.Skill, card.Skill_points), {card.Skill2, card.Skill2_points}}) {
        if (situation)
            for (const auto& modifier : situation->modifiers)
                if (modifier.skill == skill && points > 0) points = modifier.CalculateSkillModified(points);
        sum += WorthOf(skill, points);
    }
    return sum;
}

Routine PlayBestCard() {
    const UISituationBox* situation = nullptr;
    for (const UISituationBox* one : Touch::Shown<UISituationBox>())
        if (one->rules && one->rules->IsVisible()) situation = one;
    UICardBox* best = nullptr;
    for (UICardBox* box : Touch::Usable<UICardBox>())
        if (box->card && (!best || PointsOf(*box->card, situation) > PointsOf(*best->card, situation)))
            best = box;
    if (best)
        co_await Touch::Click(best->GetObject());
    else
        co_await Touch::Click("NewHand");
}

// ---- Cutting the video

const UIVideoEditorEffectsItem* BestEffect() {
    const auto worth = [](const UIVideoEditorEffectsItem& effect) {
        return WorthOf(effect.effectData->Skill, effect.effectData->Improvement);
    };
    const UIVideoEditorEffectsItem* best = nullptr;
    for (const auto* effect : Touch::Usable<UIVideoEditorEffectsItem>())
        if (!effect->IsOnStrip() && (!best || worth(*effect) > worth(*best))) best = effect;
    return best;
}
// The best clip to add to the strip: by its own points, and by how well it follows the last clip there.
const ClipMaker* BestClip() {
    ClipData* last = nullptr;
    for (const ClipMaker* clip : Touch::Shown<ClipMaker>())
        if (clip->IsOnStrip()) last = clip->data.get();
    const auto worth = [last](const ClipMaker& clip) {
        ClipData next = *clip.data;
        const int join = last ? ClipData(*last).getCombinationPoints(next) : next.getStartingClipPoints();
        return float(join) + (next.card ? WorthOf(next.card->Skill, next.Skill_points) +
                                              WorthOf(next.card->Skill2, next.Skill2_points)
                                        : 0);
    };
    const ClipMaker* best = nullptr;
    for (const ClipMaker* clip : Touch::Usable<ClipMaker>())
        if (!clip->IsOnStrip() && (!best || worth(*clip) > worth(*best))) best = clip;
    return best;
}
Routine Cut() {
    for (int clips = 0; clips < ClipMaker::MAX_CLIPS_IN_VIDEO; ++clips) {
        const ClipMaker* best = BestClip();
        if (!best) break;
        co_await Touch::Click(&best->GetObject());
        co_await RealSeconds(.15);
    }
    for (int effects = 0; effects < VideoEditManager::mostEffects; ++effects) {
        const UIVideoEditorEffectsItem* best = BestEffect();
        if (!best) break;
        co_await Touch::Click(&best->GetObject());
        co_await RealSeconds(.15);
    }
    co_await Touch::Click("FinishVideo");
}

// ---- Beginning the next video

Routine GoToComputer() {
    co_await Touch::Choose(Touch::Computer(), {"Finish the video", "Publish the video", "New game video",
                                               "New song video", "New kitchen video", "New fashion video"});
}

bool Shows(const Ref<SceneObject>& mark) {
    return mark && mark->IsActive();
}
// Reads the last number in a text, which says how many such videos were made already.
int VideosMade(std::string_view text) {
    const auto end = text.find_last_of("0123456789");
    if (end == text.npos) return 0;
    const auto before = text.find_last_not_of("0123456789", end);
    return int(ToNumber(text.substr(before + 1, end - before)).value_or(0));
}

// Functions that say how much viewers want to see something. Each kind of channel but fashion has its own.
struct Sense {
    float (*appetiteFor)(VideoType kind, std::int64_t item);  // at most 100
    float (*worthOf)(std::int64_t item);                      // mostly 0 to 100
};
const Sense* SenseOfChannel() {
    static constexpr Sense games{GameSense::AppetiteFor, GameSense::WorthOf},
        kitchen{KitchenSense::AppetiteFor, KitchenSense::WorthOf},
        music{MusicSense::AppetiteFor, MusicSense::WorthOf};
    const ChannelType type = Engine::GetChannelType();
    return type == ChannelType::Gaming   ? &games
           : type == ChannelType::Cocina ? &kitchen
           : type == ChannelType::Music  ? &music
                                         : nullptr;
}
bool IsBeingFilmed(std::int64_t item) {
    return std::ranges::any_of(Engine::Get()->videoMaker, [item](const auto& video) {
        return video && video->data->Extra_id == item && video->status < VideoMaker::EState::Published;
    });
}
// Says if a request still needs a video about this item: one that is being made is enough.
bool IsWanted(const Ref<SceneObject>& requestSign, std::int64_t item) {
    return Shows(requestSign) && !IsBeingFilmed(item) &&
           (Engine::GetChannelType() != ChannelType::Cocina || KitchenSense::HasToolsFor(item));
}

bool IsUsedUp(const UICollectionItemBox& box) {
    const auto* song = dynamic_cast<const UICollectionSongInfo*>(&box);
    return song && song->remainingViewsBar->value <= 0;
}
// What a new license for the song costs, in percent of the player's money; 0 if none is needed.
float CostOfLicense(const UICollectionItemBox& box) {
    return IsUsedUp(box)
               ? 100 * MusicLibraryDAO::GetShopPrice(*MusicLibraryDAO::GetSongForID(box.GetItemId())) /
                     std::max(Engine::Get()->Money(), 1.f)
               : 0;
}
// Takes an item that a request asks for, or else the one that viewers want to see most.
Routine TakeFromShelf() {
    UICollectionItemBox* best = nullptr;
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    const auto worth = [=](const UICollectionItemBox& box) {
        if (const Sense* sense = SenseOfChannel())
            return IsWanted(box.encargoSignObject, box.GetItemId()) * 1000 + sense->worthOf(box.GetItemId()) -
                   IsUsedUp(box) * 20;
        const std::string heat = box.trend ? box.trend->ShownText() : "";
        return (Shows(box.encargoSignObject) ? 1000 : 0) + float(ToNumber(heat).value_or(0)) +
               (box.stars ? 15 * box.stars->count : 0) - (IsUsedUp(box) ? 500 : 0) -
               15 * float(ChannelDAO::GetNumberVideosDonePerEntity(channel, box.GetItemId()));
    };
    for (UICollectionItemBox* box : Touch::Usable<UICollectionItemBox>())
        if (box->botonCrear && !box->caratula->grey && Touch::CanClick(box->botonCrear->GetObject()) &&
            (!best || worth(*box) > worth(*best)))
            best = box;
    if (!best || CostOfLicense(*best) > 100) {  // there is nothing to film today
        co_await Touch::Click("Back");
        co_return;
    }
    co_await Touch::Click(best->botonCrear->GetObject());
    co_await RealSeconds(.4);
}

// How well the answer fits, from 0 to 5 bars. If that isn't known yet, 3 bars make it worth a try.
int BarsOf(const SceneObject& answer) {
    const SceneObject* fit = answer.Find("Fit");
    if (!fit || !fit->IsActive()) return 3;
    return int(std::ranges::count_if(fit->FindComponents<Panel>(),
                                     [](const Panel* bar) { return bar->fill.Get() != Style::track; }));
}
bool IsPlayed(std::string_view instrument) {
    return FindThing<TGenericInstrument>([&](TGenericInstrument& one) {
        return InstrumentDAO::GetInstrumentName(int(one.instrument)) == instrument && one.NextUser();
    });
}

// Reads the skill in a text such as "Skill 70 · Videos: 2"; 0 if there is none.
int SkillIn(std::string_view text) {
    const auto first = text.find_first_of("0123456789");
    const auto end = text.find_first_not_of("0123456789", first);
    return end == text.npos || text.find_first_of("0123456789", end) == text.npos
               ? 0
               : int(ToNumber(text.substr(first, end - first)).value_or(0));
}

// How good an answer is: a request counts most. Teammates leave the star the instrument that it plays best.
int SuitOf(const SceneObject& answer) {
    const auto shows = [&](std::string_view part) {
        const SceneObject* found = answer.Find(part);
        return found && found->IsActive();
    };
    const auto* row = answer.GetComponent<ListRow>();
    const std::string text = row ? row->text.Get() : "";
    const bool isForTeam =
        Engine::Get()->collaborators->IsCollaborator(HudRules::Player()->id_vidstar_collection);
    return SkillIn(text) * (isForTeam ? -1 : 1) / 2 - VideosMade(text) -
           (row && IsPlayed(row->title.Get())) * 25 + (shows("Requested") || shows("Request")) * 100 +
           shows("Own") * 50 + shows("Favourite") * 20 + BarsOf(answer) * 10;
}
// Opens each question about the video, such as the instrument or the backdrop, and chooses the best answer.
Routine AnswerQuestions() {
    for (const char* question : {"ChooseInstrument", "ChooseGenre", "ChoosePartner", "ChooseTool",
                                 "ChooseStove", "ChooseBackdrop"}) {
        if (!Touch::CanClick(question)) continue;
        co_await Touch::Click(question);
        co_await RealSeconds(.5);
        const SceneObject* best = nullptr;
        for (const UIAnswerList* list : Touch::Shown<UIAnswerList>())
            for (const auto& answer : list->items->GetChildren())
                if (Touch::CanClick(*answer) && (!best || SuitOf(*answer) > SuitOf(*best)))
                    best = answer.get();
        if (best) co_await Touch::Click(best);
        co_await RealSeconds(.4);
    }
}

// Where no Sense decides, the player may repeat these kinds about the same thing, but hardly the others.
constexpr std::initializer_list<std::string_view> serials{"Gameplay", "Cover", "OriginalSong",
                                                          "ConsejoCulinario", "Outfit"};
Routine ChooseKind() {
    const std::vector<UIVideoTypeBox*> kinds = Touch::Usable<UIVideoTypeBox>();
    const std::vector<UICollectionItemBox*> things = Touch::Shown<UICollectionItemBox>();
    const std::int64_t item = things.empty() ? 0 : things.front()->GetItemId();
    const auto worth = [&](const UIVideoTypeBox* box) {
        if (const Sense* sense = SenseOfChannel(); sense && item)
            return IsWanted(box->encargoSign, item) * 1000 +
                   sense->appetiteFor(FromName<VideoType>(box->GetObject().name).value_or(VideoType{}), item);
        const int made = VideosMade(box->numberVideos->text.Get());
        return Shows(box->encargoSign) * 100 + Shows(box->veryGood) * 3 - Shows(box->bad) * 3 + (made == 0) -
               float(made) * (std::ranges::count(serials, box->GetObject().name) ? .3f : 10);
    };
    UIVideoTypeBox* best = nullptr;
    for (UIVideoTypeBox* box : kinds)
        if (!Shows(box->lock) && (!best || worth(box) > worth(best))) best = box;
    if (best) co_await Touch::Click(best->GetObject());
    co_await RealSeconds(.2);
    co_await AnswerQuestions();
    co_await Touch::Click("Begin");
    // Wait until the screen for the equipment opens, because beginning something else would prevent that.
    co_await RealSeconds(1);
    for (int tries = 0; tries < 40 && !HudRules::IsSomethingOpen(); ++tries) co_await RealSeconds(.2);
}

// Says if the star is busy with a video that films itself. Then the player can only wait.
bool IsFilmingItself() {
    const PlayerStateManager* me = HudRules::Player();
    const auto video = Engine::Get()->GetMyVidstarWorkingVideo();
    return me && Loader::IsInHouse() && !HudRules::IsSomethingOpen() && video &&
           video->data->Automatic == 1 && me->currentOrder == EOrderActions::OA_CreateVideo;
}
Routine WaitForFilm() {
    co_await Touch::Click("Fast");
    for (int seconds = 0; seconds < 60 && IsFilmingItself(); ++seconds) co_await RealSeconds(1);
}
Routine PublishIt() {
    return Touch::Choose(Join("Vidstar_", Self::Star().name()), {"Publish the video"});
}

// Says if an order is paused, for example because the computer was busy. A click on the order resumes it.
bool HasPausedOrder() {
    const PlayerStateManager* me = HudRules::Player();
    return Self::IsFree() &&
           std::ranges::any_of(me->actionQueue, [](const auto& order) { return !order->isActive; });
}
Routine Resume() {
    const std::vector<UIGameBoxAction*> orders = Touch::Usable<UIGameBoxAction>();
    const auto paused = std::ranges::find_if(orders, &UIGameBoxAction::IsPaused);
    if (paused == orders.end()) co_return;
    co_await Touch::Click(&(*paused)->button->GetObject());
    co_await RealSeconds(1);
}

}  // namespace

Habits VideoSteps() {
    using enum EPopup;
    return {
        {"slow down", [] { return Self::IsFree() && Engine::Get()->SpeedFactor() > 1; },
         [] { return Touch::Click("Play"); }, 1},
        {"set up", [] { return Touch::CanClick("Resolution") || Touch::CanClick("StartRecording"); }, SetUp},
        {"play card", [] { return Ui::IsScreenActive(VideoCardsGame); }, PlayBestCard},
        {"cut", [] { return Touch::CanClick("FinishVideo") || Touch::CanClick("Clips/Clip 0"); }, Cut},
        {"choose kind", [] { return !Touch::Usable<UIVideoTypeBox>().empty(); }, ChooseKind},
        {"take from shelf", [] { return !Touch::Usable<UICollectionItemBox>().empty(); }, TakeFromShelf},
        {"publish it",
         [] { return Self::IsFree() && Engine::Get()->GetVideoToPublish(Self::Star().GetID()); }, PublishIt,
         10}};
}

Habits NextVideo() {
    return {{"wait for the film", IsFilmingItself, WaitForFilm, 5},
            {"go on with it", HasPausedOrder, Resume, 8},
            {"go to the computer", [] { return Self::IsFree() && !HasPausedOrder() && Self::HasMaterial(); },
             GoToComputer, 5}};
}
