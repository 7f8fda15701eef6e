#include "simulation/channel/TownStories.h"

#include <variant>

#include "data/tables/Company_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

enum Rival { Tilly, Otto, Lola, Nico, Ruby };
using Author = std::variant<Rival, std::string_view>;  // or the name of a company

constexpr std::string_view wobbo = "company_wobbo_works", kettle = "company_kettle_and_niece",
                           aunt = "company_loud_aunt", cellar = "company_damp_cellar";
// Who writes the texts town_story_1, town_story_2 and so on.
constexpr Author steps[] = {Tilly, Otto, Ruby, wobbo, aunt,   Lola,  Nico, Nico, kettle, cellar,
                            Tilly, Otto, Ruby, wobbo, aunt,   Lola,  Nico, Ruby, kettle, cellar,
                            Otto,  Nico, Nico, wobbo, cellar, Tilly, Lola, Nico, Ruby,   Tilly};
constexpr int daysBetween = 5;
constexpr std::int64_t weight = 95;
constexpr std::string_view stepsTold = "town_stories_told", nextDay = "town_stories_next_day",
                           cakeEaten = "town_stories_cake";

// False if there is nobody of that name around this kind of channel.
bool Post(SocialNetworkDAO& wall, const Author& author, const std::string& key) {
    const std::string text = LocaleManager::getLiteral(key, "name", Engine::Get()->vidstar->name());
    if (const auto* name = std::get_if<std::string_view>(&author)) {
        const auto company = CompanyDAO::GetCompanyByName(*name);
        return company && wall.CreateNewRowCompany(company->Id, text, weight, Socialmedia_Type::brand);
    }
    const std::int64_t rival = ChannelDAO::GetFamousRivals()[std::get<Rival>(author)];
    return rival && wall.CreateNewRow(rival, text, {}, weight, Socialmedia_Type::influencer);
}

void BringCake(SocialNetworkDAO& wall) {
    DAO::SaveNumber(cakeEaten, 1);
    for (const Rival rival : {Tilly, Otto, Lola, Nico, Ruby})
        Post(wall, rival, platform::Join("town_story_cake_", rival + 1));
}

}  // namespace

void TellTownStories(SocialNetworkDAO& wall) {
    if (TechnologyDAO::GetBestMobile() == TechnologyDAO::EMobiles::Nokia) return;
    const Engine& engine = *Engine::Get();
    if (!DAO::HasSavedNumber(cakeEaten) && ChannelDAO::GetRanking(*engine.vidstar->data) == 1)
        BringCake(wall);

    const auto today = std::int64_t(engine.current_day);
    if (today < DAO::SavedNumber(nextDay)) return;
    DAO::SaveNumber(nextDay, today + daysBetween);
    while (DAO::SavedNumber(stepsTold) < std::ssize(steps)) {
        const std::int64_t step = DAO::AddToSavedNumber(stepsTold, 1);
        if (Post(wall, steps[step - 1], platform::Join("town_story_", step))) return;
    }
}
