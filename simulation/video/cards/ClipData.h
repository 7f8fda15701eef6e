// One played card in a video. Its plugs, '1' for open, decide how well it joins its neighbours.
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "data/Link.h"
#include "simulation/video/cards/CardsDAO.h"

namespace platform {
class FilmStrip;
class Picture;
}  // namespace platform
namespace DAO {
struct Action_card;
struct Video_clip;
}  // namespace DAO

class ClipData : public std::enable_shared_from_this<ClipData> {
public:
    using Modifier = CardsDAO::SituationModifier;
    static constexpr int points_verde_11 = 3, points_rojo_10 = -1, points_plano_00 = 1, points_mala_01 = 0;

    ClipData(const DAO::Action_card* card, std::shared_ptr<platform::Picture> texture, int cost,
             Modifier modifier1, Modifier modifier2);
    explicit ClipData(const DAO::Video_clip& row);  // as it was saved
    void Save(std::int64_t video);

    static std::string getConfigString(CardsDAO::CardSection section, bool is_in);
    static std::string getConfigString2Slots();
    bool HasMatchModifier(const Modifier& modifier) const;
    bool HasMatch() const;
    void ApplyModifier(const Modifier& modifier);
    void ApplyBonus();  // once
    int getStartingClipPoints();
    int getCombinationPoints(ClipData& next);
    int getEndingClipPoints();

    DAO::Link<const DAO::Action_card> card;  // none: it went wrong, or is a dish that was served badly
    std::string in_val, out_val;
    std::string in_col, out_col;  // how each plug is shown: a open, v joined, r in vain, n nothing
    std::shared_ptr<platform::Picture> texture;
    std::shared_ptr<platform::FilmStrip> film;  // until the cut is handed in; none of one without a webcam
    std::string pictures;                       // the name under which both are kept; empty: they aren't yet
    int frames = 0;                             // of the film that is kept there; 0: only a still
    int cost = 0;
    std::int64_t Skill_points = 0, Skill2_points = 0;
    Modifier modifier1, modifier2;
    bool bonus_applied = false, badClip = false;
};
