/*
 * Fills the row of one instrument for whoever is to play it. The skill and the favourite sign
 * depend on the player, while the bars depend only on the instrument and the genre.
 */
#include "ui/collections/options/UIBoxInstrumentSelect.h"

#include "data/tables/Instrument_data.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using namespace platform;

COMPONENT_FROM(UIBoxInstrumentSelect, UIAnswerRow, iconFab)

static std::int64_t FavouriteFamily(std::int64_t vidstar) {
    // The engine's own vidstar has a favourite family of its own lookup; for others it is the type
    // of their best skill, or 0 if they have no skills.
    if (vidstar == Engine::Get()->vidstar->GetID()) return InstrumentDAO::getFavouriteInstrumentFamily();
    const auto best = VidstarSkillDAO::getBestSkill(VidstarSkillDAO::getAllVidstarSkills(vidstar));
    return best ? best->Skill_type : 0;
}

void UIBoxInstrumentSelect::Show(const DAO::Instrument_data& instrument, std::int64_t vidstar,
                                 std::int64_t genre) {
    title = InstrumentDAO::GetInstrumentName(instrument.Id);
    portrait = InstrumentDAO::GetInstrumentImage(instrument);
    const auto skill = VidstarSkillDAO::getVidstarSkill(vidstar, int(instrument.Instrument_family));
    // A player without a skill in this family is shown with 0.
    text = LocaleManager::getLiteral("instrument_skill", "skill", Join(skill ? int(skill->Skill_amount) : 0));
    iconFab->SetActive(instrument.Instrument_family == FavouriteFamily(vidstar));

    // The rating is looked up only once a hint links this instrument to this genre; until then the
    // empty value brings up the question mark.
    const bool isKnown = ChannelDAO::existsHint(instrument.Id, genre, int(CommentHintType::Item));
    ShowFit(isKnown ? std::optional(InstrumentDAO::GetGenreAdecuation(instrument, genre)) : std::nullopt,
            "instrument_fit");
}
