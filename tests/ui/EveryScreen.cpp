#include "tests/ui/EveryScreen.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Story_data.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/resources/Resources.h"
#include "services/interface/Ui.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoMakerGeneric.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/framework/ScreenTemplates.h"
#include "ui/framework/UIController.h"
#include "ui/video/VideoScreens.h"
#include "world/places/Concierto.h"

using namespace platform;

static std::map<EPopup, ScreenExample>& Examples() {
    static std::map<EPopup, ScreenExample> all;
    return all;
}

ScreenOpens::ScreenOpens(ScreenExample example) {
    Examples()[example.kind] = example;
}

std::vector<ScreenExample> EveryScreen() {
    std::vector<ScreenExample> all;
    for (const EnumMember& member : AllOf<EPopup>()) {
        const auto kind = EPopup(member.value);
        if (Examples().contains(kind))
            all.push_back(Examples().at(kind));
        else if (Resources::Exists(Join("New_GUI/", ScreenTemplateOf(kind)), {".xml"}))
            all.push_back({kind, [kind](LivingHouse&) { Ui::ShowScreen(kind); }});
    }
    return all;
}

static const ScreenOpens pauseScreen({EPopup::Options,
                                      [](LivingHouse&) { UIController::instance->ShowPause(); }});

static const ScreenOpens waiting({.kind = EPopup::TimeWait,
                                  .open = [](LivingHouse&) { Ui::ShowScreen(EPopup::TimeWait); },
                                  .closesOnCancel = false});

static const ScreenOpens course({EPopup::CourseResults, [](LivingHouse& house) {
                                     Ui::ShowScreen(FinishedCourse{house.engine().vidstar->GetID()});
                                 }});

static void ShowConcertResult(LivingHouse&) {
    Concierto::musicBand->data = DAO::DAOExcel::Concert_data->FillData().back();
    Ui::ShowScreen(EPopup::ConcertResult);
}

static const ScreenOpens takings({.kind = EPopup::ConcertResult,
                                  .open = ShowConcertResult,
                                  .channel = ChannelType::Music,
                                  .settings = {"house=1", "song=1", "concert=0"},
                                  .closesOnCancel = false});  // it leads out of the hall

static void ShowRestaurantResult(LivingHouse&) {
    DesafioCocina::desafioData = DAO::DAOExcel::Cocina_desafio_data->FillData().back();
    Ui::ShowScreen(EPopup::DesafioCocinaResult);
}

static const ScreenOpens eaten({.kind = EPopup::DesafioCocinaResult,
                                .open = ShowRestaurantResult,
                                .channel = ChannelType::Cocina,
                                .settings = {"restaurant=0"},
                                .closesOnCancel = false});  // it leads out of the restaurant

static const ScreenOpens offer({EPopup::MissionBrief, [](LivingHouse& house) {
                                    Ui::ShowMissionBrief(house.engine().storyFactory->createStory(
                                        *DAO::DAOExcel::Story_data->getByid(1), -1,
                                        Narrativa::GetVidstarController().Get(), true));
                                }});

static void Promote(LivingHouse& house) {
    Ui::ShowScreen(VideoToPromote{house.engine().videoMaker.at(0)});
}
static const ScreenOpens promotion(
    {EPopup::Promocionar, Promote, ChannelType::Gaming, {"games=1", "online=1"}});

static const ScreenOpens details({EPopup::VdeoDetail,
                                  [](LivingHouse& house) {
                                      Ui::ShowScreen(VideoToShow{house.engine().videoMaker.at(0)->data});
                                  },
                                  ChannelType::Gaming,
                                  {"games=1", "online=1"}});

static const ScreenOpens selfie({EPopup::Selfie,
                                 [](LivingHouse& house) {
                                     house.player().ChangeState(EPlayerStates::PS_Selfie);
                                 },
                                 ChannelType::Gaming,
                                 {"phone=2"}});

// ---- A video's way

static std::shared_ptr<VideoMaker> VideoInWork(LivingHouse& house) {
    Engine& engine = house.engine();
    const auto video = std::make_shared<VideoMakerGeneric>(VideoType::Vlog, ChannelDAO::getChannel()->Id,
                                                           engine.vidstar->GetID());
    video->CreateVideo(1, 0, 1, 1, 1, -1);
    video->status = VideoMaker::EState::Editing;
    engine.videoMaker.push_back(video);
    return engine.currentWorkingVideoMaker = video;
}

static ScreenExample WithVideo(EPopup kind, ChannelType channel, bool closesOnCancel) {
    const auto open = [kind](LivingHouse& house) {
        Ui::ShowScreen(kind, {}, VideoToPublish{VideoInWork(house)});
    };
    return {kind, open, channel, {}, closesOnCancel};
}

static const ScreenOpens setUp(WithVideo(EPopup::Creativity, ChannelType::Gaming, true));
static const ScreenOpens musicSetUp(WithVideo(EPopup::CreativityMusic, ChannelType::Music, true));
static const ScreenOpens cardsGame(WithVideo(EPopup::VideoCardsGame, ChannelType::Cocina, false));
static const ScreenOpens editor(WithVideo(EPopup::CreateVideo, ChannelType::Moda, true));
static const ScreenOpens videoResult(WithVideo(EPopup::VideoResult, ChannelType::Gaming, false));
static const ScreenOpens comments({EPopup::VideoComments, [](LivingHouse& house) {
                                       Ui::ShowScreen(CommentsToRead{VideoInWork(house)->data});
                                   }});
static const ScreenOpens newCards({EPopup::NewCard,
                                   [](LivingHouse&) { Ui::ShowScreen(EPopup::NewCard); },
                                   ChannelType::Gaming,
                                   {"level=3"}});
