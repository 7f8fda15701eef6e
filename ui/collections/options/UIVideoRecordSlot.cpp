#include "ui/collections/options/UIVideoRecordSlot.h"

#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "simulation/video/makers/VideoMaker.h"

using namespace platform;

COMPONENT(UIVideoRecordSlot, frame, filledImage, result, interrogationText)

void UIVideoRecordSlot::Show(const DAO::Video* video, bool isNext) {
    frame->edge = isNext ? Style::accent : Style::none;
    interrogationText->SetActive(isNext);
    filledImage->GetObject().SetActive(video);
    result->GetObject().SetActive(video);
    frame->tooltip = video    ? VideoMaker::GetVideoTypeName(VideoType(int(video->Video_type)))
                     : isNext ? LocaleManager::getLiteral("_shelf_next_video")
                              : "";
    if (!video) return;
    filledImage->picture = VideoMaker::GetVideoTypeIcon(VideoType(int(video->Video_type)));
    const bool isOut = video->Status > int(VideoMaker::EState::Pending),
               wasWanted = video->Trending_video_type >= 50;
    result->text = isOut ? LocaleManager::formatNumber(video->Trending_video_type, 0) : "?";
    result->icon = !isOut ? "" : wasWanted ? "check" : "close";
    result->kind = !isOut ? TagKind::Plain : wasWanted ? TagKind::Good : TagKind::Bad;
}
