#include "ui/shops/music/UISongFacts.h"

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "ui/shops/music/UIRadiofyShop.h"
#include "ui/widgets/Heat.h"

using namespace platform;

COMPONENT(UISongFacts, caratula, songName, songGenre, stars, trend, price)

void UISongFacts::Awake() {
    Listen(price->clicked, [this] {
        if (song) GetObject().FindComponentAbove<UIRadiofyShop>()->SongItemSelected(*song);
    });
}

void UISongFacts::OnEnable() {
    ListenWhileEnabled(Message<EventMoneyChange>(), [this](const EventMoneyChange&) { UpdatePrice(); });
}

void UISongFacts::Show(DAO::Music_song& shown) {
    song = &shown;
    songName->text = shown.Name;
    const auto label = DAO::DAOExcel::Company_data->getByid(shown.Id_company_discografica);
    songGenre->text = MusicLibraryDAO::getGenreName(shown.Id_genre) +
                      (label ? " · " + LocaleManager::getLiteral(label->Name) : "");
    stars->count = float(MusicLibraryDAO::getNumStarsRating(shown.Rating));
    ShowHeat(*trend, MusicLibraryDAO::GetCurrentTrending(shown, Engine::Get()->current_day),
             shown.Trending_current);
    caratula->picture = std::shared_ptr<Picture>();
    CaratulaGenerator::Instance().GetCaratulaForSong(
        &shown, [self = Ref(this), &shown](std::shared_ptr<Picture> cover) {
            if (self && self->song == &shown) self->caratula->picture = std::move(cover);
        });
    UpdatePrice();
}

void UISongFacts::UpdatePrice() {
    if (!song) return;
    const auto owned = MusicSongsOwnedDAO::GetSongOwnedById(song->Id);
    const bool isOwned = bool(owned),
               isComing = isOwned && owned->Purchasestate != std::int64_t(PuchaseState::Purchased),
               isLent = isOwned && owned->Borrowed > 0;
    const float cost = MusicLibraryDAO::GetShopPrice(*song);
    price->text = isComing  ? LocaleManager::getLiteral("_shop_on_its_way")
                  : isLent  ? LocaleManager::getLiteral("shop_lent")
                  : isOwned ? LocaleManager::getLiteral("purchased")
                            : LocaleManager::formatMoney(cost, 0);
    price->icon = isOwned && !isComing && !isLent ? "check" : "";
    price->tooltip = isLent ? LocaleManager::getLiteral("shop_lent_tip") : "";
    price->kind = isOwned ? ButtonKind::Ghost : ButtonKind::Buy;
    price->interactable = !isOwned;
    price->isTooDear = !isOwned && !CanPay(cost);
}
