#include "simulation/vidstar/VidstarDAO.h"

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

std::unique_ptr<VidstarDAO::Registry> VidstarDAO::_vidstars;

const VidstarDAO::Registry& VidstarDAO::Vidstars() {
    if (!_vidstars) {
        _vidstars = std::make_unique<Registry>();
        AddNewcomers();
    }
    return *_vidstars;
}

void VidstarDAO::Reset() {
    _vidstars.reset();
}
static const DAO::WhenAnotherGameBegins forget(VidstarDAO::Reset);

void VidstarDAO::AddNewcomers() {
    if (!_vidstars) return;
    const auto engine = Engine::Get();
    const std::int64_t player = engine ? engine->vidstar->GetID() : 0;
    for (DAO::Vidstar* row : DAOExcel::Vidstar->fill()) {
        if (row->Id_savegame != Engine::savegame || row->Id == player || _vidstars->contains(row->Id))
            continue;
        auto controller = std::make_unique<VidstarController>();
        controller->Init(row);
        _vidstars->emplace(row->Id, std::move(controller));
    }
}

DAO::Link<DAO::Vidstar> VidstarDAO::GetVidstar(std::int64_t id) {
    const auto controller = GetVidstarController(id);
    return controller ? controller->data : nullptr;
}

platform::Ref<VidstarController> VidstarDAO::GetVidstarController(std::int64_t id) {
    const Registry& all = Vidstars();
    if (const auto found = all.find(id); found != all.end()) return found->second.get();
    const auto engine = Engine::Get();
    return engine && engine->vidstar->GetID() == id ? engine->vidstar.get() : nullptr;
}

DAO::Link<DAO::Vidstar> VidstarDAO::GetVidstarPlayer() {
    for (DAO::Vidstar* row : DAOExcel::Vidstar->fill())
        if (row->Id_savegame == Engine::savegame && row->Player_controlled == 0) return row;
    return nullptr;
}

std::vector<DAO::Vidstar*> VidstarDAO::GetOtherVidstars() {
    std::vector<DAO::Vidstar*> others;
    for (const auto& [id, controller] : Vidstars()) others.push_back(controller->data);
    return others;
}

platform::Ref<VidstarController> VidstarDAO::GetVidstarAtRanking(int position) {
    const std::int64_t id = ChannelDAO::GetVidstarAtRanking(position);
    return id < 1 ? nullptr : GetVidstarController(id);
}
platform::Ref<VidstarController> VidstarDAO::GetRunnerUp() {
    const bool isPlayerSecond = GetRanking(*Engine::Get()->vidstar->data) == 2;
    return GetVidstarAtRanking(isPlayerSecond ? 1 : 2);
}

int VidstarDAO::GetRanking(const DAO::Vidstar& vidstar) {
    return ChannelDAO::GetRanking(vidstar);
}

int VidstarDAO::GetReverseRanking(const DAO::Vidstar& vidstar) {
    return ChannelDAO::GetChannelsCount() - GetRanking(vidstar) + 1;
}

static int MoreExperienceFirst(const DAO::Vidstar& a, const DAO::Vidstar& b) {
    return a.Main_exp > b.Main_exp ? -1 : a.Main_exp < b.Main_exp;
}

std::vector<DAO::Vidstar*> VidstarDAO::GetBestVidstarsList() {
    return DAOExcel::Vidstar->FillData(
        [](const DAO::Vidstar& row) { return row.Id_savegame == Engine::savegame; }, MoreExperienceFirst);
}

// Returns all Vidstars, the best first, if the range contains the first place. Otherwise returns nothing.
std::vector<DAO::Vidstar*> VidstarDAO::GetBestVidstarsList(int fromPos, int length) {
    if (fromPos > 1 || std::max(fromPos, 0) + length < 2) return {};
    return DAOExcel::Vidstar->FillData({}, MoreExperienceFirst);
}

// ---- Random choices.

std::vector<DAO::Vidstar*> VidstarDAO::GetRandomVidstarsNotControlled(int count) {
    std::vector<DAO::Vidstar*> others = GetOtherVidstars(), chosen;
    for (; count > 0 && !others.empty(); --count) {
        const auto at = others.begin() + std::ptrdiff_t(platform::Random::Shared().Index(others.size()));
        chosen.push_back(*at);
        others.erase(at);
    }
    return chosen;
}

std::vector<DAO::Vidstar*> VidstarDAO::getRandomVidstarsNotControlledNotIn(
    const std::vector<DAO::Vidstar*>& excluded) {
    std::vector<DAO::Vidstar*> others = GetOtherVidstars();
    const std::set<DAO::Vidstar*> unwanted(excluded.begin(), excluded.end());
    std::erase_if(others, [&](DAO::Vidstar* one) { return unwanted.contains(one); });
    return others;
}

template <class Test>
static DAO::Link<DAO::Vidstar> OneOfOthers(Test&& test) {
    std::vector<DAO::Vidstar*> others = VidstarDAO::GetOtherVidstars();
    std::erase_if(others, [&](DAO::Vidstar* one) { return !test(*one); });
    return others.empty() ? nullptr : others[platform::Random::Shared().Index(others.size())];
}

DAO::Link<DAO::Vidstar> VidstarDAO::GetRandomOtherVidstar(std::int64_t excludedId) {
    return OneOfOthers([=](const DAO::Vidstar& one) { return one.Id != excludedId; });
}

DAO::Link<DAO::Vidstar> VidstarDAO::GetRandomOtherProfessionalVidstar(
    const std::function<bool(std::int64_t id)>& isExcluded) {
    return OneOfOthers([&](const DAO::Vidstar& one) {
        return one.Is_professional != int(Profesionality::None) &&
               one.Is_professional != int(Profesionality::CompanyRepresentant) && !isExcluded(one.Id);
    });
}

// ---- Names and saving.

std::string VidstarDAO::GetPerkName(Perks perk) {
    return LocaleManager::getLiteral(platform::Lower(platform::NameOf(perk)));
}

void VidstarDAO::SaveVidstar(DAO::Vidstar& vidstar) {
    vidstar.Id_savegame = Engine::savegame;
    vidstar.Save();
}

std::vector<DAO::Vidstar*> VidstarDAO::InsertMultipleVidstars(const std::vector<DAO::Vidstar*>& vidstars) {
    for (DAO::Vidstar* vidstar : vidstars) vidstar->Save();
    return vidstars;
}
