// CookingInterest.cpp says how much viewers like a cooking video.
#include "simulation/video/makers/VideoMakerCocina.h"

#include <set>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar_skill.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using DAO::DAOExcel;
using Cuisine = CocinaLibraryDAO::Gastronomia;
using VideoRules::TalentFactor;

static std::int64_t DishHeatPercent() {
    return DAOExcel::Game_balance->videomaker_trending_recipe_mult->Value;
}

VideoMakerCocina::VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Cocina_receta* receta, const DAO::Cocina_utensilio_data* utensilio1,
                                   const DAO::Cocina_utensilio_data* utensilio2)
    : VideoMaker(type, idChannel, idVidstar), receta(receta), utensilio1(utensilio1), utensilio2(utensilio2) {
    channelType = ChannelType::Cocina;
    if (receta) data->Extra_id = receta->Id;
    if (utensilio1) data->Extra_id2 = utensilio1->Id;
    if (utensilio2) data->Extra_id3 = utensilio2->Id;
    VideoMakerCocina::loadTarget();
}
VideoMakerCocina::VideoMakerCocina(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Cocina_desafio_data* restaurantData)
    : VideoMaker(type, idChannel, idVidstar), restaurantData(restaurantData) {
    channelType = ChannelType::Cocina;
    data->Id_restaurant = this->restaurantData->Id;
}
bool VideoMakerCocina::HasSubject() const {
    return receta || videoType == VideoType::RepasandoTecnica || videoType == VideoType::Restaurant;
}
void VideoMakerCocina::LoadSpecific() {
    if (data->Id_restaurant > 0) restaurantData = DAOExcel::Cocina_desafio_data->getByid(data->Id_restaurant);
    if (data->Extra_id > 0) receta = CocinaLibraryDAO::GetRecetaForID(data->Extra_id);
    if (data->Extra_id2 > 0) utensilio1 = UtensilioDAO::GetUtensilio(data->Extra_id2);
    if (data->Extra_id3 > 0) utensilio2 = UtensilioDAO::GetUtensilio(data->Extra_id3);
}
void VideoMakerCocina::loadTarget() {
    const auto cuisine = receta ? DAOExcel::Gaming_genre->getByid(receta->Id_gastronomia) : nullptr;
    if (cuisine) VideoRules::SetTarget(*data, *cuisine);
}

bool VideoMakerCocina::IsAboutDish() const {
    return receta && videoType != VideoType::RepasandoTecnica && videoType != VideoType::Restaurant;
}
std::int64_t VideoMakerCocina::Adequation(const DAO::Cocina_utensilio_data* tool) const {
    return tool && receta ? UtensilioDAO::GetUtensilioGastronomiaAdecuation(*tool, receta->Id_gastronomia)
                          : 0;
}
VideoMaker::Sprite VideoMakerCocina::getItemIconSpecific() {
    return receta ? CocinaLibraryDAO::GetGenereSprite(receta->Id_gastronomia) : nullptr;
}

// Reports the video once to each company that makes its ingredients or tools. A video at a restaurant is also
// reported to the host's company.
void VideoMakerCocina::setVideoCompanyRewards() {
    std::set<std::int64_t> companies;
    if (receta)
        for (const std::int64_t id : {receta->Id_ingrediente1, receta->Id_ingrediente2,
                                      receta->Id_ingrediente3, receta->Id_ingrediente4})
            if (const auto ingredient = id > 0 ? IngredienteDAO::getById(id) : nullptr)
                companies.insert(ingredient->Id_companyia);
    for (const auto& tool : {utensilio1, utensilio2})
        if (tool) companies.insert(tool->Id_companyia);
    if (videoType == VideoType::Restaurant && restaurantData)
        if (const auto host = CompanyDAO::GetCompanyByRepresentant(restaurantData->Id_organizador))
            companies.insert(host->Id);
    for (const std::int64_t company : companies)
        CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RecordVideo, company);
}

// ---- How popular the recipe is, and how well the tools suit it.

static float PracticePercent(const DAO::Cocina_utensilio_data* tool) {
    const float skill = tool ? UtensilioDAO::getBestVidstarSkillFromUtensilio(tool->Id) : 0;
    const float cap = VidstarSkillDAO::getSkillHouseCap();
    return VideoRules::Clamp01(skill / (cap > 0 ? cap : std::max(skill, 1.f))) * 100;
}

void VideoMakerCocina::loadBaseTrending(float) {
    const float dish =
        receta ? (receta->Trending_current + (receta->Valoracion * 20 * .7f + 30)) * .5f : 100.f;
    data->Starting_trending_1 = VideoRules::StartingTrend(dish, DishHeatPercent());
    float tools = 100;
    if (videoType == VideoType::Restaurant) {
        data->Starting_trending_1 = data->Live_trending_1;
        tools = float(data->Live_trending_2);
    } else if (videoType != VideoType::RepasandoTecnica) {
        const auto& weights = *DAOExcel::Game_balance_channels;
        const auto fit = float(Adequation(utensilio1) + Adequation(utensilio2)) * .5f * 20;
        const float practice = (PracticePercent(utensilio1) + PracticePercent(utensilio2)) * .5f;
        tools = (fit * float(weights.cooking_instrument_influence_adeq->Value) +
                 practice * float(weights.cooking_instrument_influence_skill->Value)) /
                100;
    }
    data->Starting_trending_2 = VideoRules::StartingTrend(tools, DishHeatPercent());
}

float VideoMakerCocina::loadSpecificTrending(float) {
    return (receta ? float(receta->Trending_current) : 100.f) * (data->Interest / 100 * .7f + .3f) *
           float(DishHeatPercent()) / 100;
}

// Makes the recipe more popular: by one point for a million views.
void VideoMakerCocina::RetroAlimentarTrending() {
    if (receta) receta = CocinaLibraryDAO::GetRecetaForID(receta->Id);
    if (!receta) return;
    const float millions = float(data->Views) / 1'000'000;
    receta->Trending_date_change += millions;
    receta->Trending_current = std::clamp(receta->Trending_current + millions, 0.f, 100.f);
    receta->Save();
}

// ---- Talents and practice.

float VideoMakerCocina::GetModifyPercentTalent() {
    if (!receta || IsForEveryChannel(videoType) || !VideoRules::HasTalent(VideoRules::Talent::GuruCocina))
        return 1;
    const int tips =
        ChannelDAO::GetNumberVideosDone(data->Id_channel, receta->Id, VideoType::ConsejoCulinario);
    return float(std::min(5 * tips, 20) + 100) / 100;
}

float VideoMakerCocina::CalculeTalentSubsModifier() {
    if (!receta) return 1;
    switch (Cuisine(int(receta->Id_gastronomia))) {
        case Cuisine::Carnivoros:
        case Cuisine::Pastalovers:
        case Cuisine::PasionCupcake:
            return TalentFactor(VideoRules::Talent::Goloso);
        case Cuisine::Veggies:
        case Cuisine::Healthies:
        case Cuisine::Creativos:
            return TalentFactor(VideoRules::Talent::Sibarita);
        default:
            return 1;
    }
}

float VideoMakerCocina::CalculeChannelSubsModifier() {
    return float(DAOExcel::Game_balance->videomaker_subs_cooking_mult->Value) / 100;
}

std::vector<const DAO::Cocina_utensilio_skill*> VideoMakerCocina::getUtensilioSkillsFromVideo() const {
    std::vector<const DAO::Cocina_utensilio_skill*> skills;
    for (const auto& tool : {utensilio1, utensilio2})
        if (tool)
            std::ranges::copy(UtensilioDAO::getUtensilioSkillsBonus(tool->Id), std::back_inserter(skills));
    return skills;
}

float VideoMakerCocina::getUtensilioSkillIncrementFromVideo(
    const DAO::Cocina_utensilio_skill& utensilioSkill) {
    if (videoType == VideoType::Restaurant) return 0;
    const auto skill =
        VidstarSkillDAO::getVidstarSkill(Engine::Get()->vidstar->GetID(), int(utensilioSkill.Id_skill));
    if (!skill) return 0;
    constexpr float usualFit = 3, shownOnPurpose = 5;
    const float fit =
        receta ? float(Adequation(UtensilioDAO::GetUtensilio(utensilioSkill.Id_utensilio))) : usualFit;
    const float gain = VidstarSkillDAO::getCocinaSkillIncrement(utensilioSkill, skill, fit) *
                       (videoType == VideoType::RepasandoTecnica ? shownOnPurpose : 1);
    return std::min(gain, std::max(0.f, VidstarSkillDAO::getSkillHouseCap() - skill->Skill_amount));
}
