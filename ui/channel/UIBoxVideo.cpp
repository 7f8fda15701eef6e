/*
 * Shows one video as a list row, opens its details on a click and lets an open strike be resolved
 * from the row. The row keeps only the video's id and passes it on or looks the video up when
 * needed. Once a strike is resolved, the screen above is refreshed as a whole, not just this row.
 */
#include "ui/channel/UIBoxVideo.h"

#include "data/DAOExcel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/Strikes.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/channel/UIChannelScreen.h"
#include "ui/channel/UIChannelScreenSection.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/UIController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIBoxVideo, photo, videoName, videoType, views, subscriptors, money, thumbsup, thumbsdown,
          strikeButton, isNarrow)

void UIBoxVideo::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { OnVideoClick(); });
    if (strikeButton) Listen(strikeButton->clicked, [this] { OnStrikeButtonClick(); });
}

void UIBoxVideo::OnEnable() {
    // Each enabled row hears the same key, so the handler must find out whether its own row is
    // meant: it has to be hovered or focused and its strike button active. The channel screen must
    // also have the say, so that the key does nothing here while another screen takes the input.
    ListenWhileEnabled(InputEventManager::OnAlt1, [this] {
        const ListRow& row = GetObject().NeedComponent<ListRow>();
        if ((row.IsHovered() || row.IsFocused()) && strikeButton && strikeButton->IsActive() &&
            GamepadGUIController::HasTheSay(GetObject().FindComponentAbove<UIChannelScreen>()->GetObject()))
            OnStrikeButtonClick();
    });
}

void UIBoxVideo::Init(const DAO::Video& video) {
    videoId_ = video.Id;
    ShowCover(*photo, video);
    videoName->text = video.Title;
    if (videoType)
        videoType->text = LocaleManager::ListWith(VideoMaker::GetVideoTypeName(VideoType(video.Video_type)),
                                                  LocaleManager::formatDate(video.Publish_date));
    // Writes a number only if the template has that counter. Narrow rows get the short form, and
    // the unit goes in front, as in "$" before the money.
    const auto write = [this](const Ref<Counter>& counter, std::int64_t number, std::string_view unit = {}) {
        if (counter)
            counter->text = Join(
                unit, isNarrow ? ShortNumberReached(double(number)) : LocaleManager::formatNumber(number));
    };
    write(views, video.Views);
    write(subscriptors, video.Subscribers);
    // Earnings are cut to whole units before they are written.
    write(money, std::int64_t(VideoMaker::Earned(video)), "$");
    if (thumbsup) thumbsup->text = ShortNumberReached(double(video.Likes));
    if (thumbsdown) thumbsdown->text = ShortNumberReached(double(video.Dislikes));
    Show(strikeButton, Strikes::IsOpen(video));
}

void UIBoxVideo::OnStrikeButtonClick() {
    // The popup answers later, when this row may be gone. The Ref tells whether it still exists,
    // where a bare `this` could dangle. The answer itself isn't used: either result refreshes the
    // screen.
    UIController::instance->popup_resolve->Fill(videoId_, 0, [self = Ref<UIBoxVideo>(this)](bool) {
        if (self) self->OnStrikeResolved();
    });
}

void UIBoxVideo::OnStrikeResolved() {
    UIChannelScreen& screen = *GetObject().FindComponentAbove<UIChannelScreen>();
    screen.ForceUpdate();
    screen.FillData();
}

void UIBoxVideo::OnVideoClick() {
    // Looks the video up at the time of the click; if its id is no longer in the table, nothing
    // opens.
    if (DAO::Video* video = DAO::DAOExcel::Video->getByid(videoId_))
        UIController::instance->ShowVideoDetail(video);
}
