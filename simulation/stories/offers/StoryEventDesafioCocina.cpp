#include "simulation/stories/offers/StoryEventDesafioCocina.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Event.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/vidstar/VidstarController.h"

static constexpr PlannedDay nextGuestChef{"next_guest_chef"};

void StoryEventDesafioCocina::CheckCreateNewEvent(StoryEvent trigger, float) {
    if (trigger == StoryEvent::DailyUpdate && Loader::IsInHouse() && InvitingNetwork() &&
        Engine::Get()->narrativa->CanAccessPresentations() && !RestaurantPlan::IsContest() &&
        IsDue(nextGuestChef, EStoryType::DesafioCocina))
        Create(EStoryType::DesafioCocina);
}

void StoryEventDesafioCocina::CreateStory(const DAO::Story_data& storyType, float duration,
                                          VidstarController*, bool) {
    GenerateFirstTime(storyType, duration);
    if (data->Param2 < 1) {
        Describe(storyType);
        DAO::Cocina_desafio_data& night = *DAO::DAOExcel::Cocina_desafio_data->New();
        night.Jugadores = night.Platos = "x_x_x";
        night.Id_organizador = DrawHost();
        night.Dificultad = std::clamp<std::int64_t>(Engine::Get()->vidstar->mainLevel / 15, 0, 2);
        night.Fecha_creacion = data->Creation_date;
        night.Save();
        data->Param2 = night.Id;
    }
    Offer();
}

EventOffer::Words StoryEventDesafioCocina::Invitation() const {
    return WordsOf("story_chef_invitado_title", "story_chef_invitado_offer_talk", HostName());
}

float StoryEventDesafioCocina::DayIfAcceptedNow() {
    return EventDAO::AtItsHour(EventDAO::EType::Restaurante1, Engine::Get()->current_day + daysAhead);
}

void StoryEventDesafioCocina::AcceptStory() {
    using enum EventDAO::EType;
    const int ranking = RankingOf(HostId());
    BookWithHost(ranking <= maxRankingMid     ? Restaurante3
                 : ranking <= maxRankingSmall ? Restaurante2
                                              : Restaurante1,
                 DayIfAcceptedNow(), true);
    // Plan a simple night at once, because the player may leave the screen.
    RestaurantPlan plan{.restaurant = DesafioDAO::GetRestaurant(*Night()), .day = int(evt->Day)};
    plan.dishes.front() = 0;
    plan.cooks.front() = Engine::Get()->vidstar->GetID();
    plan.Complete(*Night());
    Ui::ShowScreen(PlannedDesafio{Night()});
}

bool StoryEventDesafioCocina::OnAttended() {
    constexpr int passable = 3;  // the mark C
    return ThankFor("story_chef_invitado",
                    Night() && DesafioDAO::calculateDesafioMark(Night()->Puntuacion) >= passable);
}

DAO::Link<DAO::Cocina_desafio_data> StoryEventDesafioCocina::Night() const {
    return data ? DesafioDAO::GetDesafioById(data->Param2) : nullptr;
}

std::int64_t StoryEventDesafioCocina::HostId() const {
    return Night() ? Night()->Id_organizador : 0;
}

std::string StoryEventDesafioCocina::GetBrief() const {
    return Text("story_chef_invitado_brief");
}

std::string StoryEventDesafioCocina::GetAgendaTitle() const {
    return Text("story_chef_invitado_agenda");
}
