#include "ui/video/comments/CommentLessons.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Video.h"
#include "data/tables/Video_comment.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/video/makers/VideoMaker.h"

using namespace platform;
using Kind = VideoComments::CommentExtraInfoType;
using Hint = CommentLessons::Hint;

namespace {

bool IsKnown(std::int64_t item, std::int64_t info, CommentHintType type) {
    return ChannelDAO::existsHint(item, info, int(type));
}

std::int64_t LevelOf(std::string_view adequation) {
    return adequation == "good" ? 5 : adequation == "regular" ? 3 : 1;
}

LearnedHint::Subject StyleNamed(std::string_view name) {
    return {ModaLibraryDAO::GetStyleIcon(ModaLibraryDAO::GetStyleByName(name))};
}

LearnedHint::Subject ColorNamed(std::string_view name) {
    return {.backing = ClothDAO::GetColorEngine(name), .name = ClothDAO::GetColorName(name)};
}

std::optional<Kind> KindNamed(std::string_view name) {
    for (const EnumMember& member : AllOf<Kind>())
        if (member.name == name) return Kind(member.value);
    return {};
}

}  // namespace

void CommentLessons::StoreIfFirst(std::int64_t item, std::int64_t info, CommentHintType type) {
    if (!std::exchange(hintAdded, true)) ChannelDAO::addHint(item, info, int(type));
}

Hint CommentLessons::Anotar(const DAO::Video_comment& comment) {
    const std::optional<Kind> kind = KindNamed(comment.Extra_info);
    if (!kind) {
        LogError("comment ", std::int64_t(comment.Id), ": \"", comment.Extra_info,
                 "\" is nothing that a comment can teach");
        return {};
    }
    switch (*kind) {
        case Kind::None:
            return {};
        case Kind::InstrumentGenreAdecuation:
            return OfInstrument();
        case Kind::Utensilio1GastronomiaAdecuation:
            return OfUtensil(video_->Extra_id2);
        case Kind::Utensilio2GastronomiaAdecuation:
            return OfUtensil(video_->Extra_id3);
        case Kind::VideoTypeAdecuationVideoDuplicated:
        case Kind::VideoTypeAdecuationVideoMixed:
            if (!IsKnown(int(*kind), 1, CommentHintType::Video))
                StoreIfFirst(int(*kind), 1, CommentHintType::Video);
            return {};
        case Kind::VideoTypeAdecuationTotalColorLookNumColors:
        case Kind::VideoTypeAdecuationDoItYourselfModification:
        case Kind::VideoTypeAdecuationBrandInfluencer:
        case Kind::VideoTypeAdecuationTalkAboutModa:
        case Kind::VideoTypeAdecuationAtrezzo:
        case Kind::ModaSetSeason:
        case Kind::ModaSetMakeup:
        case Kind::ModaSetStyles:
        case Kind::ModaSetColors: {
            const auto set = ModaLibraryDAO::GetModaSetForId(video_->Extra_id);
            const Hint hint = set ? OfOutfit(int(*kind), *set) : Hint();
            hintAdded = hintAdded || hint;
            return hint;
        }
        default:
            StoreIfFirst(int(*kind), comment.Karma, CommentHintType::Video);
            return LearnedHint{{.icon = "video"},
                               {VideoMaker::GetVideoTypeIcon(VideoType(video_->Video_type))},
                               {},
                               comment.Karma >= 1};
    }
}

// ---- Music and cooking

Hint CommentLessons::OfInstrument() {
    const auto instrument = InstrumentDAO::GetInstrument(video_->Extra_id2);
    if (!instrument) return {};
    const std::int64_t genre = video_->Extra_id3;
    StoreIfFirst(instrument->Id, genre, CommentHintType::Item);
    return LearnedHint{{MusicLibraryDAO::GetGenereSprite(genre)},
                       {InstrumentDAO::GetInstrumentImage(*instrument)},
                       InstrumentDAO::GetGenreAdecuation(*instrument, genre)};
}

Hint CommentLessons::OfUtensil(std::int64_t id) {
    const auto recipe = CocinaLibraryDAO::GetRecetaForID(video_->Extra_id);
    const auto utensil = UtensilioDAO::GetById(id);
    if (!recipe || !utensil) return {};
    const std::int64_t cuisine = recipe->Id_gastronomia;
    StoreIfFirst(utensil->Id_family, cuisine, CommentHintType::Item);
    return LearnedHint{
        {CocinaLibraryDAO::GetGenereSprite(cuisine), CocinaLibraryDAO::GetColorGastronomia(cuisine)},
        {UtensilioDAO::GetUtensiliosImage(*utensil)},
        UtensilioDAO::GetUtensilioGastronomiaAdecuation(*utensil, cuisine)};
}

// ---- Fashion

Hint CommentLessons::OfOutfit(int number, const DAO::Moda_set& set) {
    const Kind kind = Kind(number);
    Hint hint;
    if (kind == Kind::ModaSetColors) return ColorHint(set, false);
    if (kind == Kind::VideoTypeAdecuationTalkAboutModa && hintAdded)
        return (hint = MakeUpHint(set)) ? hint : ColorHint(set, false);
    if (hintAdded) return {};
    switch (kind) {
        case Kind::VideoTypeAdecuationTotalColorLookNumColors:
            return (hint = ColorHint(set, true)) || (hint = MakeUpHint(set)) ? hint : StyleHint(set, false);
        case Kind::VideoTypeAdecuationDoItYourselfModification:
            return (hint = MakeUpHint(set)) || (hint = StyleHint(set, true)) ? hint : ColorHint(set, false);
        case Kind::VideoTypeAdecuationBrandInfluencer:
            return (hint = StyleHint(set, true)) || (hint = ColorHint(set, true)) ? hint : MakeUpHint(set);
        case Kind::VideoTypeAdecuationAtrezzo:
            return AtrezzoHint(set);
        case Kind::ModaSetSeason:
            return Random::Shared().Index(2) == 0 ? StyleHint(set, true) : ColorHint(set, false);
        case Kind::ModaSetMakeup:
            return MakeUpHint(set);
        default:
            return StyleHint(set, true);
    }
}

Hint CommentLessons::ColorHint(const DAO::Moda_set& set, bool onlyIfNew) {
    const auto first = ClothDAO::GetColor(set.Id_color1), second = ClothDAO::GetColor(set.Id_color2);
    const auto pair = first && second ? ModaLibraryDAO::GetcolorAdequation(*first, *second) : nullptr;
    if (!pair || (onlyIfNew && IsKnown(pair->Id, 0, CommentHintType::Color))) return {};
    ChannelDAO::addHint(pair->Id, 0, int(CommentHintType::Color));
    return LearnedHint{ColorNamed(pair->Color_main), ColorNamed(pair->Color_secondary),
                       LevelOf(pair->Adequation)};
}

Hint CommentLessons::StyleHint(const DAO::Moda_set& set, bool onlyIfNew) {
    const auto pair = ModaLibraryDAO::GetStyleAdequation(ModaStyle(set.Id_style1), ModaStyle(set.Id_style2));
    if (!pair || (onlyIfNew && IsKnown(pair->Id, 0, CommentHintType::Style))) return {};
    ChannelDAO::addHint(pair->Id, 0, int(CommentHintType::Style));
    return LearnedHint{StyleNamed(pair->Style_1), StyleNamed(pair->Style_2), LevelOf(pair->Adequation)};
}

Hint CommentLessons::MakeUpHint(const DAO::Moda_set& set) {
    const auto makeup = ModaLibraryDAO::GetModaMakeupForId(set.Id_makeup);
    const auto suits = makeup ? ModaLibraryDAO::GetMakeupAdequation(makeup->Id) : nullptr;
    if (!suits || ModaLibraryDAO::CheckIfMakeUpHintsAreFullDiscovered(*makeup)) return {};
    const auto place =
        ModaLibraryDAO::AddMakeupHintByStyles(*makeup, ModaStyle(set.Id_style1), ModaStyle(set.Id_style2));
    if (!place) return {};
    const std::string* const styles[] = {&suits->Style_1, &suits->Style_2, &suits->Style_3};
    return LearnedHint{{ModaLibraryDAO::GetMakeupImage(*makeup)}, StyleNamed(*styles[*place]), {}};
}

Hint CommentLessons::AtrezzoHint(const DAO::Moda_set& set) {
    const auto prop = ModaLibraryDAO::GetAtrezzo(video_->Extra_id2);
    if (!prop || IsKnown(prop->Id, set.Id_style1, CommentHintType::Item)) return {};
    ChannelDAO::addHint(prop->Id, set.Id_style1, int(CommentHintType::Item));
    const auto style = ModaStyle(set.Id_style1);
    return LearnedHint{{ModaShopDAO::GetProductImage(*prop)},
                       {ModaLibraryDAO::GetStyleIcon(style)},
                       ModaLibraryDAO::GetStyleAtrezzoAdecuation(style, prop->Product)};
}
