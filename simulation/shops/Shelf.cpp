#include "simulation/shops/Shelf.h"

#include "data/DAOExcel.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/furnishing/shelves/GameShelf.h"

using DAO::DAOExcel;
using EState = VideoMaker::EState;

bool ShelfRules::IsUsedByActiveStory(std::int64_t item) {
    for (const DAO::Story* story : DAOExcel::Story->fill())
        if (story->Started && !story->Complete && story->Param1 == item && StoryDAO::AsksForVideo(*story))
            return true;
    return false;
}

bool ShelfRules::IsInWork(ChannelType channel, std::int64_t item) {
    const platform::Ref<Engine> engine = Engine::Get();
    if (!engine) return false;
    return std::ranges::any_of(engine->videoMaker, [&](const auto& video) {
        if (!video || !video->data || video->channelType != channel || video->data->Extra_id != item)
            return false;
        const EState now = video->status;
        return now != EState::Ended && now != EState::Reward && now != EState::Finish &&
               now != EState::Canceled;
    });
}

int ShelfRules::SpaceIn(const std::array<int, 6>& byHouse) {
    const platform::Ref<Engine> engine = Engine::Get();
    return byHouse[std::size_t(std::clamp(engine ? engine->current_house : 0, 0, 5))];
}

std::string ShelfRules::HowToMakeRoom(int freeSpace, std::string_view one, std::string_view several) {
    const int tooMany = 1 - freeSpace;
    if (tooMany < 1) return {};
    return tooMany == 1 ? LocaleManager::getLiteral(one)
                        : LocaleManager::getLiteral(several, "number", LocaleManager::formatNumber(tooMany));
}

void ShelfRules::SendParcelBack(ChannelType channel, std::int64_t item) {
    using enum DeliverySystem::Item::TYPE;
    const platform::Ref<Engine> engine = Engine::Get();
    if (engine)
        engine->deliverySystem->Withdraw(channel == ChannelType::Music    ? SONG
                                         : channel == ChannelType::Cocina ? RECETA
                                         : channel == ChannelType::Moda   ? CONJUNTO
                                                                          : GAME,
                                         item);
}

void ShelfRules::SayGoodbye(const std::string& name) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral("shelf_lent_gone");
    news.des = LocaleManager::getLiteral("shelf_lent_gone_des", "name", name);
    news.color = News::eventcolor::blue;
    Ui::Tell(std::move(news));
}

void ShelfRules::Refresh() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (engine && engine->gamesShelf) engine->gamesShelf->InitShelves();
}
