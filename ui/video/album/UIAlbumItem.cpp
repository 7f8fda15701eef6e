#include "ui/video/album/UIAlbumItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "ui/video/album/AlbumCollections.h"

using namespace platform;

COMPONENT_FROM(UIAlbumItem, Control, frame, icon_img, title_text, unlock_text, lock_img, ownedMark)

void UIAlbumItem::FillData(const AlbumItem& item) {
    title_text->text = item.title;
    title_text->tone = item.isOwned ? Style::ink : Style::dim;
    unlock_text->text = item.unlock_text;
    Show(unlock_text, !item.unlock_text.empty());
    icon_img->picture = item.icon();
    icon_img->grey = !item.isOwned;
    icon_img->tint = item.isAvailable ? Style::white : Style::dim.Alpha(.45f);
    frame->fill = item.isOwned ? Style::white : item.isAvailable ? Style::paper : Style::flat;
    lock_img->SetActive(!item.isAvailable);
    ownedMark->SetActive(item.isOwned);
}
