// What a comment has just taught: this goes with that, so well.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_receta;
struct Cocina_utensilio_data;
struct Instrument_data;
struct Moda_adeq_color;
struct Moda_adeq_makeup;
struct Moda_shop_data;
struct Moda_adeq_style;
}  // namespace DAO
enum class VideoType : int;

class UIBoxCommentsHintsLearned : public platform::Component {
public:
    void ShowInstrumentGenre(const DAO::Instrument_data& instrument, std::int64_t genre);
    void ShowGastronomiaUtensilio(const DAO::Cocina_utensilio_data& utensil,
                                  const DAO::Cocina_receta& recipe);
    void ShowColorHint(const DAO::Moda_adeq_color& colorAdeq);
    void ShowStyleHint(const DAO::Moda_adeq_style& styleAdeq);
    void ShowAtrezzoHint(const DAO::Moda_shop_data& atrezzo, std::int64_t styleId);
    void ShowMakeUpHint(const DAO::Moda_adeq_makeup& makeupAdeq, int hintposition);
    void ShowVideoTypeKarma(VideoType videoType, std::int64_t karma);
    void HideHint();
};
