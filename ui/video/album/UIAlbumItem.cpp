/*
 * Turns an AlbumItem into the look of a tile, setting each part for both cases, since tiles are
 * filled again with other items.
 */
#include "ui/video/album/UIAlbumItem.h"

#include "data/tables/Cloth_item.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "ui/fashion/closet/UIClothImage.h"
#include "ui/video/album/AlbumCollections.h"

using namespace platform;

COMPONENT_FROM(UIAlbumItem, Control, frame, icon_img, garment_img, title_text, unlock_text, lock_img,
               ownedMark)

void UIAlbumItem::FillData(const AlbumItem& item) {
    title_text->text = item.title;
    title_text->tone = item.isOwned ? Style::ink : Style::dim;
    unlock_text->text = item.unlock_text;
    Show(unlock_text, !item.unlock_text.empty());
    Show(icon_img, !item.garment);
    Show(garment_img, item.garment);
    // Either way an Image shows it, so the grey and tint below apply to whichever is visible.
    Image& image = item.garment ? garment_img->GetObject().NeedComponent<Image>() : *icon_img;
    // Garments come without an icon function to call.
    if (item.garment)
        garment_img->Show(*item.garment, false);
    else
        image.picture = item.icon();
    // Locked things are grey and faint, available ones grey at full strength, owned ones in
    // colour.
    image.grey = !item.isOwned;
    image.tint = item.isAvailable ? Style::white : Style::dim.Alpha(.45f);
    frame->fill = item.isOwned ? Style::white : item.isAvailable ? Style::paper : Style::flat;
    lock_img->SetActive(!item.isAvailable);
    ownedMark->SetActive(item.isOwned);
}
