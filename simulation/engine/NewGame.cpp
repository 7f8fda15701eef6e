// A new game: the player, ninety-nine others, their channels and clothes, the first computer.
#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/DatabaseVersionUpdater.h"
#include "data/tables/Avatar_piece.h"
#include "data/tables/Channel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/saving/GameSaver.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "services/utilities/Utils.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/MarketLanguages.h"
#include "simulation/people/FriendData.h"
#include "simulation/people/OldAcquaintances.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/Words.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/RadioDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using DAO::DAOExcel;
using platform::NextFrame;

static DAO::Savegame& NewHeader(const std::string& player) {
    const CalendarDate now = CalendarDate::Now();
    DAO::Savegame* header = DAOExcel::Savegame->getByid(1);
    if (!header) {
        header = DAOExcel::Savegame->New();
        header->Id = 1;
    }
    header->Name = player;
    header->Save_date = now.Format("yyyy-MM-ddTHH:mm:ss");
    header->Current_date = 0;
    header->Money = Engine::starting_money;
    header->Db_version = DAO::DatabaseVersionUpdater::currentVersion;
    header->Random_hash = Utils::Md5Sum(
        platform::Join(MathFuncs::RandomRange(1000000, 9999999), '_', player, '_', Game::newChannelName));
    header->Save();
    GameSaver::SetSaveGameName(
        LocaleManager::getValidFilenameSecure(player, Game::newChannelName, now.Format("yyyyMMddHHmmss")));
    return *header;
}

static DAO::Vidstar* NewNpc() {
    DAO::Vidstar* npc = DAOExcel::Vidstar->New();
    npc->Id_savegame = Engine::savegame;
    npc->Player_controlled = -1;
    npc->Sex = MathFuncs::RandomRange(0, 2);
    npc->Name = VidstarController::GetRandomName(int(npc->Sex));
    npc->Scripting = npc->Acting = npc->Sound = npc->Editing = npc->Effects = 1;
    npc->Perk = MathFuncs::RandomRange(1, int(platform::AllOf<VidstarDAO::Perks>().size()));
    npc->Voice_type = MathFuncs::RandomRange(1, 4);
    return npc;
}

static void CreateCatalog(Engine& engine, ChannelType type) {
    switch (type) {
        case ChannelType::Gaming:
            GamingGameLibraryDAO::createLibrary(Engine::savegame);
            break;
        case ChannelType::Moda:
            ModaLibraryDAO::createLibrary(engine);
            break;
        case ChannelType::Cocina:
            CocinaLibraryDAO::createLibrary(engine);
            break;
        case ChannelType::Music:
            MusicLibraryDAO::Init();
            RadioDAO::Init();
            InstrumentDAO::Init();
            MusicLibraryDAO::createLibrary(engine);
            break;
        default:
            break;
    }
}

platform::Routine Engine::createNewGame(ChannelType type) {
    const std::string name = Game::createdVidstar ? Game::createdVidstar->name() : vidstar->name();
    platform::LogInfo("Create New Game: ", name);
    savegameData = &NewHeader(name);
    savegame = savegameData->Id;
    Ui::SetLoadingPercent(0.57f);
    co_await NextFrame();

    if (Game::createdVidstar) {
        vidstar = std::move(Game::createdVidstar);
        for (const auto& piece : platform::AllOf<ClothType>())
            insertPrePurchasedCloth(ClothType(piece.value), int(vidstar->data->Sex));
    }
    vidstar->data->Is_professional = int(VidstarDAO::Profesionality::Professional);
    vidstar->Save();
    Ui::SetLoadingPercent(0.58f);
    co_await NextFrame();

    std::vector<DAO::Vidstar*> npcs;
    for (int i = 0; i < total_num_npcs; ++i) {
        npcs.push_back(NewNpc());
        if (i % 5 == 0) co_await NextFrame();
    }
    VidstarDAO::InsertMultipleVidstars(npcs);
    VidstarDAO::Reset();
    Ui::SetLoadingPercent(0.59f);
    co_await NextFrame();

    // In cooking and music, half of the rivals with a channel get the player's kind of channel, and the
    // skills for it. The others get any kind.
    if (type == ChannelType::Cocina || type == ChannelType::Music) {
        VidstarSkillDAO::generatePlayerInitialSkills(*vidstar->data, type);
        const auto chosen = VidstarDAO::GetRandomVidstarsNotControlled(total_num_vidstars_music);
        const std::vector<DAO::Vidstar*> same(chosen.begin(),
                                              chosen.begin() + std::ptrdiff_t(chosen.size() / 2));
        const std::vector<DAO::Vidstar*> mixed(chosen.begin() + std::ptrdiff_t(chosen.size() / 2),
                                               chosen.end());
        co_await setVidstarsChannel(same, type, false);
        co_await setVidstarsChannel(mixed, type, true);
        VidstarSkillDAO::generateVidstarsSkills(type, same);
        VidstarSkillDAO::generateVidstarsBasicSkills(type,
                                                     VidstarDAO::getRandomVidstarsNotControlledNotIn(same));
    } else {
        co_await setVidstarsChannel(VidstarDAO::GetRandomVidstarsNotControlled(total_num_vidstars), type,
                                    true);
    }
    Ui::SetLoadingPercent(0.6f);

    int num = 0;
    for (DAO::Vidstar* npc : VidstarDAO::GetOtherVidstars()) {
        AvataDataDAO::InsertMultipleAvatarPieces(num < int(AvataDataDAO::custom_avatars_pieces.size())
                                                     ? AvataDataDAO::CreateCustom(*npc, num)
                                                     : AvataDataDAO::CreateRandom(*npc));
        if (++num % 10 == 0) co_await NextFrame();
    }
    Ui::SetLoadingPercent(0.62f);
    co_await NextFrame();

    VidstarDAO::Reset();
    ExamDAO::ScheduleNewExam(*this, current_day);
    Ui::SetLoadingPercent(0.63f);
    ChannelDAO::createChannel(type, MarketLanguages::English, vidstar->GetID(), Game::newChannelName, 0);
    Game::newChannelName.clear();
    co_await NextFrame();

    CardsDAO::createDefaultCards(savegame);
    platform::LogInfo("New Savegame id: ", savegame);
    GiveInitialStuff();
    Ui::SetLoadingPercent(0.64f);
    co_await NextFrame();

    FriendData::CreateInitialRelations();
    FriendData::CreateRandomRelations(2, EFriendRelation::Someone);
    FriendData::CreateRandomRelations(2, EFriendRelation::Friend);
    OldAcquaintances::Note();
    friendDatas = FriendData::FindFriends();
    Ui::SetLoadingPercent(0.65f);
    co_await NextFrame();

    CompanyDAO::Init();
    CreateCatalog(*this, type);
    co_await NextFrame();
    ClothDAO::addEmptyIfNeed(int(vidstar->data->Sex));
}

// The later a Vidstar is in the list, the bigger their channel can be. The player's channel is created after
// these, so its name is reserved.
platform::Routine Engine::setVidstarsChannel(std::vector<DAO::Vidstar*> vidstars, ChannelType type,
                                             bool random) {
    int scale = 1;
    for (DAO::Vidstar* row : vidstars) {
        const ChannelType kind = random ? ChannelType(MathFuncs::RandomRange(0, 5)) : type;
        const std::string name = Words::Unused(
            *DAOExcel::Channel, [&] { return ChannelDAO::GetRandomChannelName(kind, row); },
            Game::newChannelName);
        const DAO::Channel& channel =
            *ChannelDAO::createChannel(kind, MarketLanguages::English, row->Id, name, scale);
        VidstarController::incVidstarChannelExperience(*row, kind, float(channel.Views));
        VidstarController::UpdateVidstarMainLevel(*row);
        row->Is_professional = int(VidstarDAO::Profesionality::Professional);
        row->Save();
        if (++scale % 5 == 0) co_await NextFrame();
    }
}

void Engine::GiveInitialStuff() {
    constexpr int pc = int(GamingPlatformDAO::GamingPlatform::PC);
    GamingPlatformDAO::PurchaseConsoleImmeadiate(pc, 0);
    GamingPlatformDAO::SetActive(pc, 0);
    TechnologyDAO::AddPurchaseBasicPC(0);
}

void Engine::insertPrePurchasedCloth(ClothType type, int sex) {
    const auto piece = vidstar->avatar->GetPiece(type);
    const auto garment = piece ? ClothDAO::GetCloth(piece->Id_cloth) : nullptr;
    if (garment) ClothDAO::AddPurchaseCloth(garment->Id, piece->Color_1, piece->Color_2);
}
