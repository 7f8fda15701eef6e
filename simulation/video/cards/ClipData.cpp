#include "simulation/video/cards/ClipData.h"

#include "data/DAOExcel.h"
#include "data/tables/Action_card.h"
#include "data/tables/Video_clip.h"
#include "platform/core/Random.h"
#include "simulation/video/cards/ClipPictures.h"

using Section = CardsDAO::CardSection;

namespace {

constexpr char open = '1';

int Draw(int count) {
    return platform::Random::Shared().Range(0, count);
}

}  // namespace

ClipData::ClipData(const DAO::Action_card* played, std::shared_ptr<platform::Picture> picture, int points,
                   Modifier first, Modifier second)
    : card(played),
      texture(std::move(picture)),
      cost(points),
      Skill_points(played ? played->Skill_points : 0),
      Skill2_points(played ? played->Skill2_points : 0),
      modifier1(std::move(first)),
      modifier2(std::move(second)) {
    const Section section = played ? Section(int(played->Section)) : Section::MidVideo;
    switch (section) {
        case Section::Start:
            in_val = "000";
            out_val = getConfigString(section, false);
            break;
        case Section::EndVideo:
            in_val = getConfigString(section, true);
            out_val = "000";
            break;
        case Section::Transition: {
            const bool isWideBefore = Draw(2) == 1;
            in_val = isWideBefore ? getConfigString2Slots() : "100";
            out_val = isWideBefore ? "001" : getConfigString2Slots();
            break;
        }
        default:
            out_val = getConfigString2Slots();
            in_val = getConfigString2Slots();
    }
}

ClipData::ClipData(const DAO::Video_clip& row)
    : card(DAO::DAOExcel::Action_card->getByid(row.Id_card)),
      in_val(row.Plugs_in),
      out_val(row.Plugs_out),
      pictures(row.Pictures),
      frames(int(row.Frames)),
      Skill_points(row.Skill_points),
      Skill2_points(row.Skill2_points),
      bonus_applied(true),
      badClip(!card && !row.Is_joined) {
    ClipPictures::Find(*this);
}

void ClipData::Save(std::int64_t video) {
    ApplyBonus();  // the game may be left before the screen has shown it
    ClipPictures::Keep(*this);
    DAO::Video_clip& row = *DAO::DAOExcel::Video_clip->New();
    row.Id_video = video;
    row.Id_card = card ? std::int64_t(card->Id) : 0;
    row.Is_joined = !badClip;
    row.Plugs_in = in_val;
    row.Plugs_out = out_val;
    row.Skill_points = Skill_points;
    row.Skill2_points = Skill2_points;
    row.Pictures = pictures;
    row.Frames = frames;
    row.Save();
}

std::string ClipData::getConfigString(CardsDAO::CardSection section, bool) {
    if (section == Section::Start) return "100";
    if (section == Section::EndVideo) return "001";
    return getConfigString2Slots();
}
std::string ClipData::getConfigString2Slots() {
    constexpr const char* two[] = {"110", "011", "101"};
    return two[Draw(3)];
}

// ---- How the situation changes the card's points.

bool ClipData::HasMatchModifier(const Modifier& modifier) const {
    return card && modifier.skill > 0 && (modifier.skill == card->Skill || modifier.skill == card->Skill2);
}
bool ClipData::HasMatch() const {
    return HasMatchModifier(modifier1) || HasMatchModifier(modifier2);
}
void ClipData::ApplyModifier(const Modifier& modifier) {
    if (!HasMatchModifier(modifier)) return;
    std::int64_t& points = modifier.skill == card->Skill ? Skill_points : Skill2_points;
    points = modifier.CalculateSkillModified(points);
}
void ClipData::ApplyBonus() {
    if (bonus_applied) return;
    ApplyModifier(modifier1);
    ApplyModifier(modifier2);
    bonus_applied = true;
}

// ---- Points for joining clips. A clip that went wrong can lose points, but earns none.

int ClipData::getStartingClipPoints() {
    int points = 0;
    in_col.clear();
    for (const char plug : in_val) {
        in_col += plug == open ? 'a' : 'n';
        if (plug != open && !badClip) points += points_plano_00;
    }
    return points;
}
int ClipData::getCombinationPoints(ClipData& next) {
    const bool earns = !badClip && !next.badClip;
    int points = 0;
    out_col.clear();
    next.in_col.clear();
    for (std::size_t i = 0; i < std::min(out_val.size(), next.in_val.size()); ++i) {
        const bool gives = out_val[i] == open, takes = next.in_val[i] == open;
        out_col += gives && !takes ? 'r' : 'n';
        next.in_col += gives && takes ? 'v' : 'n';
        if (gives && !takes)
            points += points_rojo_10;
        else if (takes && !gives)
            points += points_mala_01;
        else if (earns)
            points += gives ? points_verde_11 : points_plano_00;
    }
    return points;
}
int ClipData::getEndingClipPoints() {
    int points = 0;
    out_col.clear();
    for (const char plug : out_val) {
        out_col += plug == open ? 'r' : 'n';
        if (plug == open)
            points += points_rojo_10;
        else if (!badClip)
            points += points_plano_00;
    }
    return points;
}
