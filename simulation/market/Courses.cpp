#include "simulation/market/Courses.h"

#include <algorithm>
#include <array>

#include "data/DAOExcel.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

void Courses::ReUpdate() {
    coursesDAO = DAOExcel::Course->FillData();
    course_statesDAO = DAOExcel::Course_state->fillById_savegame(Engine::savegame);
}

DAO::Link<const DAO::Course> Courses::GetCourse(int type) const {
    return DAOExcel::Course->getByType(type);
}

DAO::Link<const DAO::Course> Courses::GetRandomCourse() const {
    return coursesDAO.empty() ? nullptr : coursesDAO[platform::Random::Shared().Index(coursesDAO.size())];
}

std::string Courses::GetLocalizedName(int type) {
    return LocaleManager::getLiteral(platform::Join("curso_titulo_", type + 1));
}

std::string_view Courses::GetCourseIcon(int type) {
    static constexpr std::array<std::string_view, 8> families{
        // Each family has three levels.
        "script", "edit", "photo", "acting", "tool", "sound", "advert", "camera"};
    if (type >= int(CourseType::CrearModaSet_bas)) return "fashion";
    if (type >= int(CourseType::CrearReceta_bas)) return "cooking";
    return families.at(std::size_t(type / 3));
}

std::string Courses::GetLevelName(int stars) {
    return LocaleManager::getLiteral(stars >= 3   ? "_course_adv"
                                     : stars == 2 ? "_course_med"
                                                  : "_course_basic");
}

// ---- Learning.

void Courses::StartCourse(const DAO::Course& course, std::int64_t vidstarId) {
    if (GetCourseState(int(course.Type), vidstarId)) return;
    DAO::Course_state* state = DAOExcel::Course_state->New();
    state->Id_savegame = Engine::savegame;
    state->Course_type = course.Type;
    state->Id_vidstar = vidstarId;
    state->Save();
    course_statesDAO.push_back(state);
}

DAO::Link<DAO::Course_state> Courses::GetActualCourseState(std::int64_t vidstarId) const {
    const auto found = std::ranges::find_if(course_statesDAO, [&](const DAO::Course_state* state) {
        return state->Id_vidstar == vidstarId && state->Done == 0;
    });
    return found == course_statesDAO.end() ? nullptr : *found;
}

bool Courses::Update(float days, float performance, std::int64_t vidstarId) {
    const DAO::Link<DAO::Course_state> state = GetActualCourseState(vidstarId);
    if (!state) return false;
    if (GetIsCoursePending(vidstarId)) return true;
    state->Progress += days * performance / 100;
    return false;
}

void Courses::CompleteCourse(std::int64_t vidstarId) {
    const DAO::Link<DAO::Course_state> state = GetActualCourseState(vidstarId);
    if (!state) return;
    state->Done = 1;
    state->Save();
    if (const auto course = GetCourse(int(state->Course_type)))
        Engine::Get()->AddPersonalityPoint(course->Reward_personality);
    static constexpr std::array gastronomies{
        CourseType::Gastronomia_Pastalovers, CourseType::Gastronomia_Healthies,
        CourseType::Gastronomia_PasionCupcake, CourseType::Gastronomia_Molecular};
    if (std::ranges::all_of(gastronomies, [&](CourseType type) { return HasCourse(int(type), vidstarId); }))
        Logros::Unlock(LogroID::ACH_ALL_GASTRONOMIES);
    ReUpdate();
}

float Courses::GetActualProgress(std::int64_t vidstarId) const {
    const auto state = GetActualCourseState(vidstarId);
    const auto course = state ? GetCourse(int(state->Course_type)) : nullptr;
    return course && course->Days > 0 ? state->Progress / float(course->Days) : 0;
}

bool Courses::IsCourseActive(std::int64_t vidstarId) const {
    return GetActualCourseState(vidstarId) != nullptr;
}
bool Courses::GetIsCoursePending(std::int64_t vidstarId) const {
    return GetActualProgress(vidstarId) >= 1;
}

// ---- What somebody has learned.

DAO::Link<DAO::Course_state> Courses::GetCourseState(int type, std::int64_t vidstarId) const {
    for (DAO::Course_state* state : course_statesDAO)
        if (state->Course_type == type && state->Id_vidstar == vidstarId) return state;
    return nullptr;
}

bool Courses::HasCourse(int type, std::int64_t vidstarId) const {
    const auto state = GetCourseState(type, vidstarId);
    return state && state->Done > 0;
}

static int BestOf(const Courses& courses, CourseType first, CourseType last, std::int64_t vidstarId) {
    for (int type = int(last); type >= int(first); --type)
        if (courses.HasCourse(type, vidstarId)) return type;
    return 0;
}

int Courses::GetBestRecetaCourseCompleted(std::int64_t vidstarId) const {
    return BestOf(*this, CourseType::CrearReceta_bas, CourseType::CrearReceta_adv, vidstarId);
}

int Courses::GetBestModaSetCourseCompleted(std::int64_t vidstarId) const {
    return BestOf(*this, CourseType::CrearModaSet_bas, CourseType::CrearModaSet_adv, vidstarId);
}

// ---- Courses on offer.

// Only the player can learn repairs and cuisines; only teammates can learn to invent recipes and outfits.
static bool Suits(CourseType type, bool forTeammate) {
    using enum CourseType;
    const auto isIn = [type](CourseType first, CourseType last) { return type >= first && type <= last; };
    if (forTeammate)
        return !isIn(TechPc_bas, TechPc_adv) && !isIn(Gastronomia_Pastalovers, Gastronomia_Molecular);
    return !isIn(CrearReceta_bas, CrearReceta_adv) && !isIn(CrearModaSet_bas, CrearModaSet_adv);
}

std::vector<const DAO::Course*> Courses::GetOffer(std::int64_t vidstarId) const {
    const bool isTeammate = vidstarId != Engine::Get()->vidstar->GetID();
    std::vector<const DAO::Course*> offer;
    for (const DAO::Course* course : coursesDAO) {
        const auto type = CourseType(course->Type);
        if (course->Channel_type != -1 && course->Channel_type != int(Engine::GetChannelType())) continue;
        if (!Suits(type, isTeammate) || HasCourse(int(type), vidstarId)) continue;
        if (course->Prerequisite == -1 || HasCourse(int(course->Prerequisite), vidstarId))
            offer.push_back(course);
    }
    return offer;
}
