// What a person says after a talk. It depends on the subject, how well the talk went, and what is on sale.
#include <algorithm>
#include <cmath>
#include <optional>

#include "characters/machine/ETalkSubject.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Course.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/PostPlan.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using platform::Random;
using Labels = LocaleManager::Labels;

const std::vector<std::string_view> SocialNetworkDAO::posible_comments_gaming{
    "social_comment_gamingplatform_new_",       "social_comment_gamingplatform_old_",
    "social_comment_gamingplatform_future_",    "social_comment_gamingplatform_flop_",
    "social_comment_gamingplatform_topseller_", "social_comment_gamingplatform_banal_",
    "social_comment_games_futurehype_",         "social_comment_games_badhype_",
    "social_comment_games_badtrending_",        "social_comment_games_goodtrending_",
    "social_comment_games_badgames_",           "social_comment_games_banal_"};
const std::vector<std::string_view> SocialNetworkDAO::posible_comments_music{
    "social_comment_songs_badtrending_", "social_comment_songs_goodtrending_",
    "social_comment_songs_badsongs_", "social_comment_instrument_banal_"};

namespace {

std::string Say(std::string_view stem, int count = 3, const Labels& labels = {}) {
    return LocaleManager::getLiteral(Numbered(stem, count), labels);
}

bool IsOldPhone(std::int64_t platform) {
    return platform == 1 || platform == 2 || platform == 5 || platform == 6;
}

template <class Row>
bool IsOnMarket(const Row& row, float date) {
    return row.Launch_date <= date && date <= row.Retire_date;
}

struct Subject {
    ETalkSubject subject;
    std::string_view word;  // its name in the keys of texts
};
constexpr Subject simpleSubjects[] = {{ETalkSubject::Fame, "fama"},    {ETalkSubject::Party, "fiesta"},
                                      {ETalkSubject::People, "gente"}, {ETalkSubject::Dating, "citas"},
                                      {ETalkSubject::Money, "dinero"}, {ETalkSubject::Movies, "cine"},
                                      {ETalkSubject::Arrou, "arrou"},  {ETalkSubject::Yatch, "yate"}};

// Returns a random comment about games, for a player whose channel has another subject.
std::string AnyGamingComment() {
    const auto genre = MathFuncs::RandomEnumValue<GamingGameLibraryDAO::GamingGameGenre>();
    std::int64_t console;
    do console = std::int64_t(MathFuncs::RandomEnumValue<GamingPlatformDAO::GamingPlatform>());
    while (!console || IsOldPhone(console));
    const std::string_view name = GamingPlatformDAO::GetConsoleEnumName(console);
    const auto& stems = SocialNetworkDAO::posible_comments_gaming;
    return Say(stems[Random::Shared().Index(stems.size())], 2,
               {{"game_name", GamingGameLibraryDAO::getRandomName(int(genre))},
                {"console_name", GamingGameLibraryDAO::getConsoleFullName(name)},
                {"console_brand", GamingGameLibraryDAO::getConsoleBrand(name)},
                {"genre_name", GamingGameLibraryDAO::getGenreName(int(genre))}});
}

std::string AnyInstrument() {
    const auto& all = InstrumentDAO::GetAllInstruments();
    return InstrumentDAO::GetInstrumentName(all.at(Random::Shared().Index(all.size()))->Id);
}

std::string AnyMusicComment() {
    const auto genre = MathFuncs::RandomEnumValue<MusicLibraryDAO::MusicSongGenre>();
    const auto& stems = SocialNetworkDAO::posible_comments_music;
    return Say(
        stems[Random::Shared().Index(stems.size())], 3,
        {{"song_name", MusicLibraryDAO::getRandomName(int(genre))}, {"instrument_name", AnyInstrument()}});
}

std::string CourseComment(const Engine& engine) {
    const auto course = engine.courses ? engine.courses->GetRandomCourse() : nullptr;
    if (!course) return Say("social_comment_course_bad_");
    return Say(
        "social_comment_course_good_", 3,
        {{"name_course", LocaleManager::getLiteral(platform::Join("curso_titulo_", course->Type + 1))}});
}

// Returns the row with the highest `value` among those for which `passes` is true.
template <class Row>
const Row* Best(const auto& store, auto&& passes, auto&& value) {
    const Row* best = nullptr;
    for (const Row* row : store.fill())
        if (passes(*row) && (!best || value(*row) > value(*best))) best = row;
    return best;
}

}  // namespace

std::string SocialNetworkDAO::GetMessageNPC(ChannelType channelType, int subject, int talkAdequation) {
    if (talkAdequation == -2) return LocaleManager::getLiteral("social_comment_bad_dresscode");
    const bool isBad = talkAdequation < 1, isHeads = Random::Shared().Value() <= 0.5f;
    const float today = engineRef.current_day, chance = Random::Shared().Value();
    switch (ETalkSubject(subject)) {
        case ETalkSubject::Channel:
            return isBad ? Say("social_comment_channel_bad_")
                         : GetMessageNPCChannel(channelType, *engineRef.vidstar);
        case ETalkSubject::GamingChannel:
            if (isBad) return Say("social_comment_gaming_bad_");
            if (channelType != ChannelType::Gaming) return AnyGamingComment();
            return isHeads ? GetMessageNPCGame(today) : GetMessageNPCPlatform(today);
        case ETalkSubject::MusicChannel:
            if (isBad) return Say("social_comment_music_bad_");
            if (channelType != ChannelType::Music) return AnyMusicComment();
            return isHeads ? GetMessageNPCSong(today) : GetMessageNPCInstrument();
        case ETalkSubject::CookingChannel:
            return Say(isBad            ? "social_comment_cooking_bad_"
                       : chance <= 0.4f ? "social_comment_recipes_good_"
                       : chance <= 0.7f ? "social_comment_recipes_bad_"
                                        : "social_comment_utensils_banal_");
        case ETalkSubject::FashionChannel:
            return Say(isBad            ? "social_comment_fashion_bad_"
                       : chance <= 0.4f ? "social_comment_fashion_good_"
                       : chance <= 0.7f ? "social_comment_fashion_bad_"
                                        : "social_comment_clothes_banal_");
        case ETalkSubject::Courses:
            return isBad ? Say("social_comment_course_bad_") : CourseComment(engineRef);
        default:
            break;
    }
    const auto known = std::ranges::find(simpleSubjects, ETalkSubject(subject), &Subject::subject);
    if (known == std::end(simpleSubjects)) return {};
    const DAO::Event* party = Tonight::GetEvent();
    const std::string name = party ? EventDAO::GetName(*party) : "";
    return Say(platform::Join("social_comment_", known->word, isBad ? "_bad_" : "_good_"), 6,
               {{"name_party", name}, {"name_film", name}});
}

std::string SocialNetworkDAO::GetMessageNPCChannel(ChannelType channelType,
                                                   const VidstarController& vidstar) {
    const DAO::Channel* channel = ChannelDAO::getChannel(channelType, vidstar.GetID());
    const int topic = MathFuncs::RandomRange(0, 100);
    const Labels name{{"name", vidstar.name()}};
    // Judge the number of videos over at least a week, and the number of subscribers only if
    // there are many views.
    constexpr float daysToJudge = 7;
    constexpr std::int64_t manyViews = 1000;
    if (channel && topic < 15) {
        const float days = engineRef.current_day - channel->Creation_date;
        const float rate = float(channel->Num_videos) / std::max(days, daysToJudge);
        if (rate >= 0.5f) return Say("social_comment_channel_toomuch_videos_", 2, name);
        if (rate <= 0.1f && channel->Num_videos > 0)
            return Say("social_comment_channel_toofew_videos_", 2, name);
    } else if (channel && topic < 30) {
        if (channel->Status >= 65) return Say("social_comment_channel_happy_subs_", 2, name);
        if (channel->Status <= 35) return Say("social_comment_channel_angry_subs_", 2, name);
    } else if (channel && topic < 45 && channel->Views >= manyViews) {
        const float percent = float(channel->Subscribers) / float(channel->Views) * 100;
        if (percent < 1) return Say("social_comment_channel_toofew_subs_", 2);
        if (percent > 3) return Say("social_comment_channel_toomuch_subs_", 2);
    } else if (channel && topic >= 45 && topic < 90) {
        return topic < 60   ? Say("social_comment_channel_income_", 3)
               : topic < 75 ? Say("social_comment_channel_tips_", 5)
                            : Say("social_comment_game_tips_", 5);
    }
    return Say("social_comment_channel_banal_");
}

std::string SocialNetworkDAO::GetMessageNPCGame(float date) {
    using Game = DAO::Gaming_game;
    const auto isHere = [](const Game& game) { return game.Id_savegame == Engine::savegame; };
    const auto isSold = [&](const Game& game) { return isHere(game) && IsOnMarket(game, date); };
    const auto success = [](const Game& game) { return game.Trending_current + float(game.Rating) * 10; };
    const auto& store = *DAOExcel::Gaming_game;
    const auto tell = [](std::string_view stem, const Game& game, int count = 3) {
        return Say(stem, count,
                   {{"console_name", GamingGameLibraryDAO::getConsoleFullName(
                                         GamingPlatformDAO::GetConsoleEnumName(game.Id_platform))},
                    {"game_name", game.Name},
                    {"genre_name", GamingGameLibraryDAO::getGenreName(game.Id_genre)}});
    };

    const int topic = MathFuncs::RandomRange(0, 100);
    if (topic < 20) {
        const auto isComing = [&](const Game& game) {
            return isHere(game) && game.Anounce_date <= date && date <= game.Launch_date;
        };
        const Game* game = Best<Game>(store, isComing, [](const Game& row) { return row.Hype; });
        if (game && game->Hype > 6) return tell("social_comment_games_futurehype_", *game, 4);
    } else if (topic < 35) {
        const Game* game = Best<Game>(store, isSold, [](const Game& row) { return row.Hype - row.Rating; });
        if (game && game->Hype >= 6 && game->Rating <= 5) return tell("social_comment_games_badhype_", *game);
    } else if (topic < 60) {
        const Game* game = Best<Game>(
            store, isSold, [](const Game& row) { return float(row.Rating) * 10 - row.Trending_current; });
        if (game && game->Rating > 6) return tell("social_comment_games_badtrending_", *game);
    } else if (topic < 80) {
        const Game* game = Best<Game>(store, isSold, success);
        if (game && game->Rating > 6) return tell("social_comment_games_goodtrending_", *game);
    } else {
        const Game* game = Best<Game>(store, isSold, [&](const Game& row) { return -success(row); });
        if (game && game->Rating <= 4) return tell("social_comment_games_badgames_", *game);
    }
    std::vector<const Game*> others;
    for (const Game* game : store.fill())
        if (isSold(*game) && !IsOldPhone(game->Id_platform)) others.push_back(game);
    return others.empty()
               ? ""
               : tell("social_comment_games_banal_", *others[Random::Shared().Index(others.size())]);
}

std::string SocialNetworkDAO::GetMessageNPCPlatform(float date) {
    using Console = DAO::Gaming_platform;
    const auto isSold = [&](const Console& console) {
        return console.Anounce_date <= date && date <= console.Retire_date;
    };
    const auto& store = *DAOExcel::Gaming_platform;
    const auto tell = [](std::string_view stem, const Console& console, int count = 3) {
        return Say(stem, count,
                   {{"console_name", GamingGameLibraryDAO::getConsoleFullName(console.Name)},
                    {"console_brand", GamingGameLibraryDAO::getConsoleBrand(console.Name)}});
    };

    const int topic = MathFuncs::RandomRange(0, 100);
    if (topic < 20) {
        const Console* console = Best<Console>(
            store, [&](const Console& row) { return isSold(row) && !IsOldPhone(row.Id); },
            [](const Console& row) { return -row.Anounce_date; });
        if (console && date >= console->Launch_date + 90)
            return tell("social_comment_gamingplatform_new_", *console, 4);
    } else if (topic < 35) {
        const Console* console =
            Best<Console>(store, isSold, [](const Console& row) { return -row.Retire_date; });
        if (console && date <= console->Retire_date - 90)
            return tell("social_comment_gamingplatform_old_", *console);
    } else if (topic < 60) {
        const Console* console = Best<Console>(
            store, [&](const Console& row) { return row.Anounce_date >= date; },
            [](const Console& row) { return -row.Anounce_date; });
        if (console && date >= console->Anounce_date - 90)
            return tell("social_comment_gamingplatform_future_", *console);
    } else if (topic < 80) {
        const Console* console =
            Best<Console>(store, isSold, [](const Console& row) { return -row.Traction; });
        if (console && console->Traction <= 25) return tell("social_comment_gamingplatform_flop_", *console);
    } else {
        const Console* console =
            Best<Console>(store, isSold, [](const Console& row) { return row.Traction; });
        if (console && console->Traction >= 75)
            return tell("social_comment_gamingplatform_topseller_", *console);
    }
    return Say("social_comment_gamingplatform_banal_");
}

std::string SocialNetworkDAO::GetMessageNPCSong(float date) {
    using Song = DAO::Music_song;
    const auto isSold = [&](const Song& song) { return IsOnMarket(song, date); };
    const auto success = [](const Song& song) { return song.Trending_current + float(song.Rating) * 10; };
    const auto& store = *DAOExcel::Music_song;
    const auto tell = [](std::string_view stem, const Song* song) {
        return Say(stem, 3, {{"song_name", song->Name}});
    };

    const int topic = MathFuncs::RandomRange(0, 100);
    if (topic < 60) {
        const Song* song = Best<Song>(
            store, isSold, [](const Song& row) { return float(row.Rating) * 10 - row.Trending_current; });
        return song && song->Rating >= 7 ? tell("social_comment_songs_badtrending_", song) : "";
    }
    if (topic < 80) {
        const Song* song = Best<Song>(store, isSold, success);
        return song && song->Rating >= 7 ? tell("social_comment_songs_goodtrending_", song) : "";
    }
    const Song* song = Best<Song>(store, isSold, [&](const Song& row) { return -success(row); });
    return song && song->Rating <= 4 ? tell("social_comment_songs_badsongs_", song) : "";
}

std::string SocialNetworkDAO::GetMessageNPCInstrument() {
    return Say("social_comment_instrument_banal_", 3, {{"instrument_name", AnyInstrument()}});
}
