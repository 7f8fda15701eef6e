// A page of the album: every thing of one kind, owned or not.
#pragma once
#include "platform/scene/Component.h"
#include "ui/video/album/AlbumCollections.h"
#include "ui/video/album/AlbumRows.h"

namespace platform {
class Label;
class VirtualList;
}  // namespace platform

class UIAlbumPanel : public platform::Component {
public:
    enum Filter { All, Owned, Available };

    void Fill(AlbumItemType type);
    void updateVisibility(Filter filter);

    int total_items = 0, owned_items = 0;

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> boxContainer;
    platform::Ref<platform::Label> textCounter;

private:
    std::vector<AlbumGroup> groups_;
    std::vector<AlbumRow<const AlbumItem*>> rows_;
};
