/*
 * Feeds the shelf its owned songs and handles the licence window that each song's box can open.
 * The licence key works on the chosen box, while closing looks through the boxes for an open
 * licence.
 */
#include "ui/collections/UISongsCollection.h"

#include "data/tables/Music_song.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "ui/collections/UICollectionSongInfo.h"
#include "ui/input/InputEventManager.h"

COMPONENT_FROM(UISongsCollection, UICollectionShelf)

void UISongsCollection::In(delegate_InFinished callback) {
    UICollectionShelf::In(std::move(callback));
    ListenToKey(InputEventManager::OnAlt2, [this] { OnButtonLicense(); });
}

void UISongsCollection::OnButtonLicense() {
    // The cast gives null if no box is chosen. The key does nothing while the box's own licence
    // button is inactive.
    if (auto* box = dynamic_cast<UICollectionSongInfo*>(GetChosenBox());
        box && box->openLicenceButton->IsActive())
        box->onClickOpenLicence();
}

void UISongsCollection::OnButtonClose() {
    // One press closes one licence and leaves the shelf open.
    for (UICollectionSongInfo* box : scrollParent->FindComponents<UICollectionSongInfo>(false))
        if (box->IsLicenceOpen()) return box->onClickCloseLicence();
    UICollectionShelf::OnButtonClose();
}

int UISongsCollection::CountItems() const {
    return MusicLibraryDAO::GetOwnedSongsCount();
}

std::vector<std::int64_t> UISongsCollection::GetItems(int start, int limit) const {
    return IdsOf(MusicLibraryDAO::GetOwnedSongs(start, limit, -1));
}
