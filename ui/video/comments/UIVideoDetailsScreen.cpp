/*
 * Shows the figures, choices and comments of one video on two pages, and leads on to its strike,
 * its promotion or a writer's profile. In takes over the video and page it is given and otherwise
 * keeps the last ones, so that coming back from a profile restores the view. Only the video's id
 * is stored, and GetVideo looks it up anew when it is needed. FillData fills both pages and ends
 * with onClickBox, which shows one of them and remembers it in page_.
 */
#include "ui/video/comments/UIVideoDetailsScreen.h"

#include "data/DAOExcel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/channel/VideoFacts.h"
#include "ui/framework/UIController.h"
#include "ui/info/promotion/UIPromocionar.h"
#include "ui/input/InputEventManager.h"
#include "ui/video/comments/Termometer.h"
#include "ui/video/comments/UICommentBox.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;
using Progress = ProgressController::ProgressElement;

COMPONENT_FROM(UIVideoDetailsScreen, UIMenuScreen, ButtonsTabs, box1, box2, paramsGO, colabGO, charityGO,
               strikeAlertGO, comentariosGO, faltaTalentGO, faltaModerarGO, imgVideo, title, date, views,
               subscribers, money, gastosText, likes, dislikes, creatividad, extraMoney, colabInterest,
               colabAvatar, temperatura, trending1_termo, trending2_termo, strikeButton, promoteButton,
               paramTemplate, commentTemplate)

static constexpr std::size_t mostComments = 5;

void UIVideoDetailsScreen::Awake() {
    openFromBoxMenu = false;
    // The page is taken from ButtonsTabs->chosen when the callback runs, not from the index that
    // picked sends.
    Listen(ButtonsTabs->picked, [this](int) { AfterTabMoved([this] { onClickBox(ButtonsTabs->chosen); }); });
    Listen(strikeButton->clicked, [this] { OnButtonResolveStrike(); });
    Listen(promoteButton->clicked, [this] { OnPromote(); });
}

void UIVideoDetailsScreen::In(delegate_InFinished callback) {
    if (const auto* wanted = FindGiven<VideoToShow>(); wanted && wanted->video) {
        videoId_ = wanted->video->Id;
        page_ = wanted->commentsb;
        // A newly given video starts without a writer's row to return to.
        lookedUp_ = 0;
    }
    given.reset();  // after a look at somebody's profile, the player comes back to the same page
    UIMenuScreen::In(std::move(callback));
    ListenToKey(InputEventManager::OnTabLeft, [this] { StepTab(*ButtonsTabs, -1); });
    ListenToKey(InputEventManager::OnTabRight, [this] { StepTab(*ButtonsTabs, 1); });
    ListenToKey(InputEventManager::OnAlt1, [this] {
        // onClickBox shows box1 only for page 0, so the key does nothing on the comments page.
        if (box1->IsActive()) OnButtonResolveStrike();
    });
}

void UIVideoDetailsScreen::Out(delegate_OutFinished callback) {
    if (IsShown()) SoundManager::playSound("people_popup_exit");
    UIMenuScreen::Out(std::move(callback));
}

DAO::Video* UIVideoDetailsScreen::GetVideo() const {
    // Callers check for null, because the video may be gone, for instance after its strike has
    // been resolved.
    return DAO::DAOExcel::Video->getByid(videoId_);
}

void UIVideoDetailsScreen::FillData() {
    if (const DAO::Video* video = GetVideo()) {
        title->text = video->Title;
        date->text = LocaleManager::formatDate(video->Publish_date);
        ShowCover(*imgVideo, *video);
        FillFigures(*video);
        fillChannelParams(*video);
        FillComments(*video);
        Show(strikeAlertGO, Strikes::IsOpen(*video));
        Show(promoteButton, UIPromocionar::CanPromote(Engine::Get()->GetVideoInProgressByID(videoId_).get()));
    }
    VideoMaker::CheckEngineStuff_EndVideo();
    // This must come after FillComments, which may have switched box2 on although page 0 is the
    // one to show.
    onClickBox(page_);
}

void UIVideoDetailsScreen::FillFigures(const DAO::Video& video) {
    views->text = LocaleManager::formatNumber(video.Views);
    subscribers->text = LocaleManager::formatNumber(video.Subscribers);
    money->text = LocaleManager::formatMoney(video.Money, 0);
    gastosText->text = LocaleManager::formatMoney(float(video.Money_spent), 0);
    likes->text = ShortNumberReached(double(video.Likes));
    dislikes->text = ShortNumberReached(double(video.Dislikes));
    creatividad->text = LocaleManager::formatNumber(VideoMaker::getAbsoluteScore(video), 0);

    temperatura->ShowValueInstant("video_interest", int(video.Trending_video_type + video.Bufmodificator));
    const auto [first, second] = TrendsOf(video);
    trending1_termo->ShowValueInstant(first.title, first.value);
    trending2_termo->ShowValueInstant(second.title, second.value);

    Show(charityGO, Engine::Get()->progress->CheckProgressElement(Progress::ActividadParaLaCaridad));
    extraMoney->text = "+" + LocaleManager::formatMoney(video.Money_crowdfunding, 0);
    Show(colabGO, video.Id_interviewed >= 1);
    if (video.Id_interviewed < 1) return;
    colabInterest->text = LocaleManager::formatNumber(video.Colab_interest);
    ShowFace(*colabAvatar, VidstarDAO::GetVidstarController(video.Id_interviewed).Get());
}

void UIVideoDetailsScreen::fillChannelParams(const DAO::Video& video) {
    // The rows are copies of a template, so without this a refill would add to the old ones.
    Clear(*paramsGO);
    for (const VideoChoice& choice : ChoicesOf(video)) {
        const SceneObject& row = AddBox<Widget>(paramTemplate, *paramsGO).GetObject();
        row.Need("What").NeedComponent<Label>().text = LocaleManager::getLiteral(choice.title);
        row.Need("Which").NeedComponent<Label>().text = choice.name;
        row.Need("Picture").NeedComponent<Image>().picture = choice.icon;
    }
}

// There are three cases: without ModerarComentarios, faltaTalentGO shows; with it but without
// Reply_comments, faltaModerarGO shows; with both, the rows appear and neither notice does.
void UIVideoDetailsScreen::FillComments(const DAO::Video& video) {
    const bool canAnswer = Engine::Get()->progress->CheckProgressElement(Progress::ModerarComentarios);
    Show(faltaTalentGO, !canAnswer);
    Show(faltaModerarGO, canAnswer && !video.Reply_comments);
    // Cleared before the return, so that rows from an earlier fill don't stay beside a notice.
    Clear(*comentariosGO);
    if (!canAnswer || !video.Reply_comments) return;
    Show(box2, true);  // first, because rows only wake up where they are shown
    const VideoComments::Comments comments = VideoComments::GetVideoComments(video.Id);
    // Eight comments give five rows, and three give three.
    for (std::size_t i = 0; i < std::min(comments.size(), mostComments); ++i) {
        UICommentBox& row = AddBox<UICommentBox>(commentTemplate, *comentariosGO);
        row.Init(*comments[i], video);
        row.showInfoInstant();
        // This needs Init before it, because LeadToWriter does nothing until the writer has been
        // looked up.
        row.LeadToWriter([this](VidstarController& writer) { ShowProfile(writer); });
        // Back from a profile, the player begins at the row of the writer whose id ShowProfile
        // stored.
        if (lookedUp_ == comments[i]->Id_user) BeginAt(*row.writer);
    }
}

void UIVideoDetailsScreen::ShowProfile(VidstarController& writer) {
    UIController& screens = *UIController::instance;
    lookedUp_ = writer.GetID();
    before = screens.lastPopup;
    screens.ShowProfile(&writer);
}

void UIVideoDetailsScreen::onClickBox(int index) {
    // Stored so that the next FillData opens the same page. The tabs are set as well, because the
    // page can also be chosen without a click on them.
    ButtonsTabs->chosen = page_ = index;
    Show(box1, index == 0);
    Show(box2, index == 1);
}

void UIVideoDetailsScreen::OnButtonResolveStrike() {
    // The key listener in In checks only the page, so whether a strike is open has to be checked
    // here.
    if (!GetVideo() || !Strikes::IsOpen(*GetVideo())) return;
    // The answer may come after the screen is gone, so the callback holds a Ref and tests it
    // first.
    UIController::instance->popup_resolve->Fill(videoId_, 0, [self = Ref<UIVideoDetailsScreen>(this)](bool) {
        if (!self) return;
        Show(self->strikeAlertGO, false);
        if (!self->GetVideo()) self->GoBack();
    });
}

void UIVideoDetailsScreen::OnPromote() {
    if (Tutorial::IsRunning()) return;
    // Looked up before the screen closes. If there is no such video, the screen still closes, but
    // no other one opens.
    const Engine::Video online = Engine::Get()->GetVideoInProgressByID(videoId_);
    Out({});
    if (online) Ui::ShowScreen(VideoToPromote{online});
}
