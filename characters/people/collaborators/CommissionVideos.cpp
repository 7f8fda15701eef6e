#include "characters/people/collaborators/CommissionVideos.h"

#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Music_song.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Random.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliveryKinds.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/video/VideoTitle.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using Tool = DAO::Cocina_utensilio_data;

namespace {

constexpr std::int64_t preparesFood = 1;  // a value of Tipo_uso

// A random kitchen tool that has another use than the given one; nullptr if there is none.
const Tool* GetExtraUtensilio(const Tool& given) {
    UtensilioDAO::Rows tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    std::erase_if(tools, [&](const Tool* one) {
        return one->Id_family == std::int64_t(UtensilioDAO::UtensilioFamilyType::ChefDesk) ||
               one->Tipo_uso == given.Tipo_uso;
    });
    return tools.empty() ? nullptr : tools[Random::Shared().Index(tools.size())];
}

// The thing to use for the request: the player's own, or else the cheapest one on sale.
template <class Thing>
const Thing* OneToUse(const DAO::Link<const Thing>& asked) {
    return asked ? &AskedThing::OneToUse(*asked) : nullptr;
}

// Makes the video of a request. Returns nullptr if the request isn't for a video, or if, for example,
// its game doesn't exist.
Engine::Video MakeVideo(const DAO::Story& row, std::int64_t maker) {
    const auto kind = StoryDAO::KindOf(row);
    const auto type = VideoType(row.Param2);
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    if (kind == EStoryType::MakeVideoGaming) {
        if (const auto game = GamingGameLibraryDAO::GetGameForID(row.Param1))
            return std::make_shared<VideoMakerGaming>(type, channel, maker, game);
    } else if (kind == EStoryType::MakeVideoMusic) {
        if (const auto song = MusicLibraryDAO::GetSongForID(row.Param1))
            return std::make_shared<VideoMakerMusic>(type, channel, maker, song,
                                                     OneToUse(InstrumentDAO::GetInstrument(row.Param3)),
                                                     int(song->Id_genre));
    } else if (kind == EStoryType::MakeVideoCocina) {
        const auto recipe = CocinaLibraryDAO::GetRecetaForID(row.Param1);
        const Tool* first = OneToUse(UtensilioDAO::GetUtensilio(row.Param3));
        if (!recipe || !first) return nullptr;
        const Tool* second = GetExtraUtensilio(*first);
        if (first->Tipo_uso != preparesFood) std::swap(first, second);
        return std::make_shared<VideoMakerCocina>(type, channel, maker, recipe, first, second);
    } else if (kind == EStoryType::MakeVideoModa) {
        if (const auto outfit = ModaLibraryDAO::GetModaSetForId(row.Param1))
            return std::make_shared<VideoMakerModa>(type, channel, maker, outfit,
                                                    ModaLibraryDAO::GetAtrezzo(row.Param3));
    }
    return nullptr;
}

struct Need {
    DeliverySystem::Item::TYPE kind;
    std::int64_t id;
    PuchaseState state;

    bool IsMet() const { return state == PuchaseState::Purchased; }
};

using enum DeliverySystem::Item::TYPE;

Need ConsoleFor(const DAO::Gaming_game& game) {
    return {CONSOLE, game.Id_platform, GamingPlatformDAO::isGamingPlatformOwned(game.Id_platform)};
}
Need NeedOf(const DAO::Instrument_data& instrument) {
    return {INSTRUMENT, instrument.Id, InstrumentDAO::IsInstrumentOwnedState(instrument.Id)};
}
Need NeedOf(const Tool& tool) {
    return {UTENSILIO, tool.Id, UtensilioDAO::IsUtensilioOwnedState(tool.Id)};
}
Need NeedOf(const DAO::Moda_shop_data& backdrop) {
    return {MODA_TOOL, backdrop.Id, ModaLibraryDAO::GetModaShopItemOwnedState(backdrop.Id)};
}

std::vector<Need> NeedsOf(const VideoMaker& video) {
    std::vector<Need> needs;
    if (const auto* gaming = dynamic_cast<const VideoMakerGaming*>(&video)) {
        if (const auto game = gaming->game)
            needs = {{GAME, game->Id, GamingGamesOwnedDAO::isGameOwned(game->Id)}, ConsoleFor(*game)};
    } else if (const auto* music = dynamic_cast<const VideoMakerMusic*>(&video)) {
        if (const auto song = music->song)
            needs.push_back({SONG, song->Id, MusicSongsOwnedDAO::IsSongOwned(song->Id)});
        if (const auto instrument = music->instrument) needs.push_back(NeedOf(*instrument));
    } else if (const auto* cooking = dynamic_cast<const VideoMakerCocina*>(&video)) {
        if (const auto recipe = cooking->receta)
            needs.push_back({RECETA, recipe->Id, CocinaRecetaOwnedDAO::isRecetaOwned(recipe->Id)});
        for (const Tool* const tool : {cooking->utensilio1, cooking->utensilio2})
            if (tool) needs.push_back(NeedOf(*tool));
    } else if (const auto* fashion = dynamic_cast<const VideoMakerModa*>(&video)) {
        const std::int64_t outfit = fashion->modaSet ? std::int64_t(fashion->modaSet->Id) : 0;
        needs.push_back({CONJUNTO, outfit, ModaSetOwnedDAO::isSetOwned(outfit)});
        if (const auto backdrop = fashion->atrezzo) needs.push_back(NeedOf(*backdrop));
    }
    return needs;
}

// The console, instrument, kitchen tool or backdrop that the player has to own for the request.
std::optional<Need> OwnNeedOf(const DAO::Story& request) {
    const auto kind = StoryDAO::KindOf(request);
    if (kind == EStoryType::MakeVideoGaming) {
        if (const auto game = GamingGameLibraryDAO::GetGameForID(request.Param1)) return ConsoleFor(*game);
    } else if (kind == EStoryType::MakeVideoMusic) {
        if (const auto* one = OneToUse(InstrumentDAO::GetInstrument(request.Param3))) return NeedOf(*one);
    } else if (kind == EStoryType::MakeVideoCocina) {
        if (const auto* one = OneToUse(UtensilioDAO::GetUtensilio(request.Param3))) return NeedOf(*one);
    } else if (kind == EStoryType::MakeVideoModa) {
        if (const auto one = ModaLibraryDAO::GetAtrezzo(request.Param3)) return NeedOf(*one);
    }
    return std::nullopt;
}

// True if the thing is in the box that stands in the house.
bool IsInBox(const Need& need) {
    const DeliverySystem& deliveries = *Engine::Get()->deliverySystem;
    const auto& inside = deliveries.currentItem;
    return deliveries.isShowing && inside && inside->type == need.kind && inside->reference == need.id;
}

std::string NameOfNeeded(const Need& need) {
    const DeliverySystem::Item thing{.type = need.kind, .reference = need.id};
    return DeliveryKind::Of(thing).name(thing);
}

}  // namespace

void CommissionVideos::createAssignedStoryVideo(const Story& story, const VidstarController& maker) {
    const Engine::Video video = MakeVideo(*story.data, maker.GetID());
    if (!video) return;
    SetUpAlone(*video, maker);
    Engine::Get()->videoMaker.push_back(video);
    if (HasWhatItNeeds(*video))
        video->NextStep();
    else
        video->status = VideoMaker::EState::WaitingNeeds;
    video->Save();
}

void CommissionVideos::SetUpAlone(VideoMaker& video, const VidstarController& maker) {
    if (video.data->Title.empty()) video.data->Title = ProposeTitle(video, maker.name());
    video.data->Automatic = 1;
    Game::instance->CreateBestVideoTechnology(video);
}

template <class Thing>
static void ChooseAgain(DAO::Link<const Thing>& tool, std::int64_t& id) {
    if (!tool) return;
    const Thing& now = AskedThing::OneToUse(*tool);
    if (ToolLine::IsBetter(*tool, now)) return;  // a worse tool may not be enough for the request
    tool = &now;
    id = now.Id;
}

void CommissionVideos::ChooseToolsAgain(VideoMaker& video) {
    if (auto* const music = dynamic_cast<VideoMakerMusic*>(&video)) {
        ChooseAgain(music->instrument, video.data->Extra_id2);
    } else if (auto* const cooking = dynamic_cast<VideoMakerCocina*>(&video)) {
        ChooseAgain(cooking->utensilio1, video.data->Extra_id2);
        ChooseAgain(cooking->utensilio2, video.data->Extra_id3);
    }
}

bool CommissionVideos::HasWhatItNeeds(const VideoMaker& video) {
    return std::ranges::all_of(NeedsOf(video), &Need::IsMet);
}

Refusal CommissionVideos::WhatIsMissing(const VideoMaker& video) {
    // What the player can do something about is named first.
    constexpr std::pair<std::string_view, bool (*)(const Need&)> reasons[] = {
        {"refused_not_bought", [](const Need& need) { return need.state == PuchaseState::NotOwned; }},
        {"refused_in_parcel", IsInBox},
        {"refused_parcel", [](const Need&) { return true; }}};
    std::vector<Need> missing = NeedsOf(video);
    std::erase_if(missing, [](const Need& need) { return need.IsMet(); });
    for (const auto& [reason, applies] : reasons)
        if (const auto need = std::ranges::find_if(missing, applies); need != missing.end())
            return {reason, NameOfNeeded(*need)};
    return {};
}

Refusal CommissionVideos::WhatToBuyFor(const DAO::Story& request) {
    const auto need = OwnNeedOf(request);
    if (!need || need->state != PuchaseState::NotOwned) return {};
    return {"refused_not_bought", NameOfNeeded(*need)};
}
