#include "ui/video/comments/UIBoxCommentsHintsLearned.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxCommentsHintsLearned)

void UIBoxCommentsHintsLearned::ShowInstrumentGenre(const DAO::Instrument_data& instrument,
                                                    std::int64_t genre) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowGastronomiaUtensilio(const DAO::Cocina_utensilio_data& utensil,
                                                         const DAO::Cocina_receta& recipe) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowColorHint(const DAO::Moda_adeq_color& colorAdeq) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowStyleHint(const DAO::Moda_adeq_style& styleAdeq) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowAtrezzoHint(const DAO::Moda_shop_data& atrezzo, std::int64_t styleId) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowMakeUpHint(const DAO::Moda_adeq_makeup& makeupAdeq, int hintposition) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::ShowVideoTypeKarma(VideoType videoType, std::int64_t karma) {
    UNBUILT;
}
void UIBoxCommentsHintsLearned::HideHint() {
    UNBUILT;
}
