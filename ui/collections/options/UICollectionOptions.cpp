#include "ui/collections/options/UICollectionOptions.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/interface/Errands.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/collections/UICollectionItemBox.h"
#include "ui/collections/UICollectionShelf.h"
#include "ui/collections/options/UIVideoRecordSlot.h"
#include "ui/collections/options/UIVideoTypeBox.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UICollectionOptions, info, typeList, records, advice, botonCrear)

// With more than six kinds of video, their boxes would be less tall, to leave room for the button below.
// No channel has so many at the moment.
static constexpr std::size_t inTwoRows = 6;
static constexpr float lower = 100;

static bool IsLearnt(const VideoKind& kind) {
    return kind.isFreeOnShelf || VideoRules::CanMake(kind);
}

// Says if one of this week's missions asks for such a video.
static bool IsGoal(const VideoKind& kind) {
    return std::ranges::any_of(std::array{kind.goal, kind.secondGoal}, [](auto goal) {
        return !goal.empty() && !MissionDAO::GetIdMissionFromObjectiveString(goal).empty();
    });
}

void UICollectionOptions::Awake() {
    Listen(botonCrear->clicked, [this] { ButtonSelectGame(); });
    for (const VideoKind& kind : videoKinds)
        if (kind.shelfPlace && kind.channel == GetChannel()) kinds_.push_back(&kind);
    std::ranges::sort(kinds_, {}, &VideoKind::shelfPlace);
    for (std::size_t i = 0; i < kinds_.size(); ++i) {
        auto& box = World::Get()
                        .Instantiate("New_GUI/Shelf/VideoType", typeList.Get())
                        .NeedComponent<UIVideoTypeBox>();
        if (kinds_.size() > inTwoRows) box.height = lower;
        boxes_.emplace_back(&box);
        Listen(box.clicked, [this, i] {
            SelectVideoType(i);
            if (const auto& navigator = GamepadGUIController::instance)
                navigator->SetFirstItem(&NextToChoose());
        });
    }
}

Control& UICollectionOptions::NextToChoose() const {
    if (videoSelected == VideoType::AllVideoTypes)
        for (std::size_t i = 0; i < kinds_.size(); ++i)
            if (IsOpen(*kinds_[i])) return *boxes_[i];
    for (const Ref<ListRow>& question : GetQuestions())
        if (question->IsActive() && question->isChosen) return *question;  // it has no answer yet
    return *botonCrear;
}

void UICollectionOptions::Init(UICollectionShelf& shelf, std::int64_t item) {
    parent = shelf;
    itemId = item;
    MultiplayerForcedVideo = Errands::Get().MultiplayerVideoPending;
    GetObject().SetActive(true);
    GetObject().NeedComponent<Widget>().Appear();
    info->buttons->SetActive(false);
    info->Init(shelf, item);
    const Videos made =
        ChannelDAO::GetFirstItemVideos(item, ChannelDAO::getChannel()->Id, std::numeric_limits<int>::max());
    ShowKinds();
    ShowRecords(made);
    OnOpened();

    const auto isOpen = [this](const VideoKind* kind) { return IsOpen(*kind); };
    const bool isOnlyOne = std::ranges::count_if(kinds_, isOpen) == 1;
    const auto requested = std::ranges::find_if(
        kinds_, [&](const VideoKind* kind) { return isOpen(kind) && MeetsRequest(kind->type); });
    if (requested != kinds_.end()) videoSelected = (*requested)->type;
    const auto chosen = std::ranges::find_if(kinds_, [&](const VideoKind* kind) {
        return isOpen(kind) && (isOnlyOne || kind->type == videoSelected);
    });
    const auto index = std::size_t(chosen - kinds_.begin());
    SelectVideoType(index);
    if (const auto& navigator = GamepadGUIController::instance)
        navigator->SetFirstItem(chosen == kinds_.end() ? &NextToChoose() : boxes_[index].Get());
}

// While a partner waits for a video for two, only that kind is open, whether it is learnt or not.
bool UICollectionOptions::IsOpen(const VideoKind& kind) const {
    return MultiplayerForcedVideo ? kind.isForTwo : !kind.isForTwo && IsLearnt(kind) && Suits(kind.type);
}

void UICollectionOptions::ShowKinds() {
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    for (std::size_t i = 0; i < kinds_.size(); ++i) {
        const VideoKind& kind = *kinds_[i];
        const bool isLocked = !IsOpen(kind) && !(IsLearnt(kind) && Suits(kind.type));
        boxes_[i]->Show({.type = kind.type,
                         .made = ChannelDAO::GetNumberVideosDone(channel, SubjectOf(kind.type), kind.type),
                         .adequation = isLocked ? 0 : GetAdequation(kind.type),
                         .isOpen = IsOpen(kind),
                         .isLocked = isLocked,
                         .suits = Suits(kind.type),
                         .needsPartner = kind.isForTwo && !MultiplayerForcedVideo});
    }
}

bool UICollectionOptions::IsRequested(std::int64_t id) const {
    return std::ranges::any_of(Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(itemId),
                               [id](const VideoCommission* request) { return request->Allows(id); });
}

bool UICollectionOptions::MeetsRequest(VideoType type) const {
    return std::ranges::any_of(Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(itemId),
                               [&](const VideoCommission* request) {
                                   return request->data->Param2 == int(type) && SuitsChoice(*request);
                               });
}

std::string UICollectionOptions::WhatRequestLacks() const {
    for (const VideoCommission* request : Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(itemId))
        if (request->data->Param2 == int(videoSelected))
            if (std::string missing = request->HowToGetWhatIsMissing(); !missing.empty()) return missing;
    return {};
}

void UICollectionOptions::MarkRequests() {
    for (std::size_t i = 0; i < kinds_.size(); ++i) {
        const VideoKind& kind = *kinds_[i];
        boxes_[i]->encargoSign->SetActive((IsLearnt(kind) && IsGoal(kind)) || MeetsRequest(kind.type));
    }
}

void UICollectionOptions::ShowRecords(const Videos& videos) {
    const auto& slots = records->GetChildren();
    for (std::size_t i = 0; i < slots.size(); ++i)
        slots[i]->NeedComponent<UIVideoRecordSlot>().Show(i < videos.size() ? videos[i] : nullptr,
                                                          i == videos.size());
}

void UICollectionOptions::SelectVideoType(std::size_t index) {
    videoSelected = index < kinds_.size() ? kinds_[index]->type : VideoType::AllVideoTypes;
    for (std::size_t i = 0; i < boxes_.size(); ++i) boxes_[i]->isChosen = i == index;
    ShowAdvice();
    OnKindChosen();
    MarkRequests();
}

void UICollectionOptions::ShowAdvice() {
    const bool isChosen = videoSelected != VideoType::AllVideoTypes;
    std::string words = isChosen ? "" : LocaleManager::getLiteral("_shelf_which_kind");
    const std::string key = Join("video_advice_", Lower(NameOf(videoSelected)));
    if (isChosen && LocaleManager::existsLiteral(key)) words = LocaleManager::getLiteral(key);
    if (isChosen && IsGoal(KindOf(videoSelected)))
        LocaleManager::AddSentence(words, LocaleManager::getLiteral("_shelf_goal_wants_it"));
    if (const std::string missing = WhatRequestLacks(); !missing.empty())
        words = LocaleManager::getLiteral("_shelf_request_lacks", "missing", missing);
    advice->text = words;
}

void UICollectionOptions::ButtonSelectGame() {
    if (!IsReady()) return;
    VideoOrder::AskToReplace(UICollectionShelf::GetMaker(), [self = Ref(this)] {
        if (self) self->BeginVideo();
    });
}

void UICollectionOptions::BeginVideo() {
    PlayerStateManager& maker = UICollectionShelf::GetMaker();
    parent->Leave();
    VideoOrder::DropVideo(maker);
    VideoOrder::Begin(maker, MakeChosenVideo(maker.vidstar->GetID()));
}

std::shared_ptr<VideoMaker> UICollectionOptions::MakeChosenVideo(std::int64_t vidstar) {
    std::shared_ptr<VideoMaker> video = MakeVideo(ChannelDAO::getChannel()->Id, vidstar);
    if (MultiplayerForcedVideo)
        video->collaborator = VidstarDAO::GetVidstarController(Errands::Get().MultiplayerVideoVidstarId);
    return video;
}
