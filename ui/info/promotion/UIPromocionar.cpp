#include "ui/info/promotion/UIPromocionar.h"

#include <cmath>

#include "data/tables/Cocina_receta.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/studio/VideoCaratulaGenerator.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/widgets/TooDear.h"

using namespace platform;
using enum ProgressController::ProgressElement;

COMPONENT_FROM(UIPromocionar, UIWindowScreen, videoTitle, boxPromo)

namespace {

constexpr int byPost = 1;  // the promotion by a post, which is paid when the post is sent
// How many percent more new viewers this promotion brings at least. The value for `promotype + 1` is the
// most that it can bring.
int GainOf(std::size_t promotype) {
    constexpr std::array<float, 4> gains{10, 20, 40, 60};
    return int(std::round(gains[promotype] * VideoMaker::GetReachOfPromotion() / 100));
}

bool Has(ProgressController::ProgressElement element) {
    return Engine::Get()->progress->CheckProgressElement(element);
}

int PriceOf(int promotype) {
    return Engine::Get()->vidstar->mainLevel * UIPromocionar::promoPrices[std::size_t(promotype)];
}

// The brand, instrument, cuisine or style that the post names; none if the video isn't about one.
std::optional<std::string> TopicOf(const VideoMaker& video) {
    if (const auto* gaming = dynamic_cast<const VideoMakerGaming*>(&video); gaming && gaming->game)
        return GamingGameLibraryDAO::getConsoleBrand(
            GamingPlatformDAO::GetConsoleEnumName(gaming->game->Id_platform));
    if (const auto* music = dynamic_cast<const VideoMakerMusic*>(&video);
        music && music->song && music->instrument)
        return InstrumentDAO::GetInstrumentName(music->instrument->Id);
    if (const auto* cooking = dynamic_cast<const VideoMakerCocina*>(&video); cooking && cooking->receta)
        return CocinaLibraryDAO::getGastronomyName(cooking->receta->Id_gastronomia);
    if (const auto* fashion = dynamic_cast<const VideoMakerModa*>(&video); fashion && fashion->modaSet)
        return ModaLibraryDAO::GetStyleName(ModaStyle(fashion->modaSet->Id_style1));
    return std::nullopt;
}

}  // namespace

bool UIPromocionar::IsUnlocked(int promotype) {
    return promotype == 0        ? Has(ActividadAmistades)
           : promotype == byPost ? Has(Hashtag) && Has(MobileMuro)
                                 : Has(ActividadReferralMarketing);
}

bool UIPromocionar::CanPromote(const VideoMaker* video) {
    return video && video->status == VideoMaker::EState::Published && video->isPromobable &&
           (IsUnlocked(0) || IsUnlocked(1) || IsUnlocked(2));
}

void UIPromocionar::Awake() {
    for (int type = 0; type < std::ssize(boxPromo); ++type)
        Listen(boxPromo[std::size_t(type)]->Need("Buy").NeedComponent<Button>().clicked,
               [this, type] { onButtonPromo(type); });
}

void UIPromocionar::FillData() {
    const VideoMaker& video = *Given<VideoToPromote>().promoted_video;
    videoTitle->text = video.data->Title;
    for (int type = 0; type < std::ssize(boxPromo); ++type) {
        const SceneObject& box = *boxPromo[std::size_t(type)];
        const bool hasTopic = type != byPost || TopicOf(video), isOpen = IsUnlocked(type) && hasTopic;
        box.Need("Title").NeedComponent<Label>().text =
            LocaleManager::getLiteral(Join("promo", type + 1, "_title"));
        Tag& gain = box.Need("Gain").NeedComponent<Tag>();
        Label& whyNot = box.Need("WhyNot").NeedComponent<Label>();
        gain.GetObject().SetActive(isOpen);
        whyNot.GetObject().SetActive(!isOpen);
        gain.text = LocaleManager::getLiteral("promote_gain", "low", Join(GainOf(std::size_t(type))), "high",
                                              Join(GainOf(std::size_t(type) + 1)));
        whyNot.text = LocaleManager::getLiteral(!hasTopic                        ? "promote_needs_topic"
                                                : type == byPost && Has(Hashtag) ? "promote_needs_wall"
                                                                                 : "promote_needs_talent");
        Button& buy = box.Need("Buy").NeedComponent<Button>();
        buy.text = LocaleManager::formatMoneyShortDigits(float(PriceOf(type)), 0, 5);
        buy.isLocked = !isOpen;
        SetTooDear(buy, isOpen && !CanPay(float(PriceOf(type))), isOpen);
    }
}

void UIPromocionar::onButtonPromo(int promotype) {
    const int price = PriceOf(promotype);
    if (!CanPay(float(price))) return;
    const std::shared_ptr<VideoMaker> video = Given<VideoToPromote>().promoted_video;
    Out({});
    if (promotype == byPost)
        PreparePost(video, price);
    else
        video->Promote(promotype, float(price));
}

void UIPromocionar::PreparePost(const std::shared_ptr<VideoMaker>& video, int price) {
    const auto topic = TopicOf(*video);
    if (!topic) return;
    const PreparedPost post{.text = LocaleManager::getLiteral("_watch_my_new_video", "name_video",
                                                              video->data->Title, "companyName", *topic),
                            .videoToPromote = video,
                            .promotePrice = price};
    VideoCaratulaGenerator::Instance().GetCaratulaForVideo(Engine::Get()->vidstar.get(), *video->data,
                                                           [post, engine = Engine::Get()](Ui::Sprite cover) {
                                                               PreparedPost ready = post;
                                                               ready.picture = std::move(cover);
                                                               if (engine) Ui::ShowScreen(std::move(ready));
                                                           });
}

void UIPromocionar::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    Out({});
}
