#include "ui/channel/UIGraphicBar.h"

#include "data/DAOExcel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIGraphicBar, photo, videoTitle, videoDate, videoData)

void UIGraphicBar::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { OnVideoDetailsClick(); });
}

void UIGraphicBar::FillBar(const DAO::Video& video, std::string value) {
    if (std::exchange(videoId_, video.Id) != video.Id) ShowCover(*photo, video);
    videoTitle->text = video.Title;
    videoDate->text = LocaleManager::formatDate(video.Publish_date);
    videoData->text = std::move(value);
}

void UIGraphicBar::OnVideoDetailsClick() {
    if (DAO::Video* video = DAO::DAOExcel::Video->getByid(videoId_))
        UIController::instance->ShowVideoDetail(video);
}
