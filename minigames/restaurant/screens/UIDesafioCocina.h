// Plan an evening in a restaurant: where, when, which dishes, and who cooks them.
#pragma once
#include <array>
#include <cstdint>
#include <functional>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "ui/framework/UIWindowScreen.h"

class UIDesafioCocinaColab;
class VidstarController;
namespace DAO {
struct Cocina_desafio_data;
struct Cocina_minijuego_tema_alimento;
}  // namespace DAO

class UIDesafioCocina : public UIWindowScreen {
public:
    ENUM_IN_CLASS(TemasDelDia, int, DiaDelVegano, DiaDelCarnivoro, ALaItaliana, SweetParty, MolecularGourmet)
    ENUM_IN_CLASS(Platos, int, Hamburguesa, Entrecot, Pollo, Pescado, Patatas, RollitoVerduras, Macarrones,
                  Espaguetis, Aire, Gelatina, Pastel, Muffin)
    ENUM_IN_CLASS(Dificultad, int, Baja, Media, Alta)
    using Cook = platform::Ref<VidstarController>;

    static constexpr std::array<int, 3> restautantPlayers{1, 2, 3};
    static constexpr std::array<int, 5> restaurantDatesInDays{2, 4, 6, 8, 10};
    static constexpr std::array<int, 2> restaurant1DiffLimit{0, 9999}, restaurant2DiffLimit{-10, 10},
        restaurant3DiffLimit{-9999, 0};
    static const platform::Colour lowDifficultyColor, midDifficultyColor, highDifficultyColor;
    static constexpr int patienceRank = 30, aguaPatienceModifier = 5;
    static constexpr int Restaurante1_Id = 29, Restaurante2_Id = 30, Restaurante3_Id = 31;
    static std::vector<const DAO::Cocina_minijuego_tema_alimento*> TemaAlimentos();

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnDisable() override;
    void InitializeData();
    void DefaultSettings();
    void FillRestauranteData();
    void fillPredefinedInfo();
    void fillSavedInfo();
    void setNotAssisting();
    void setPredefinedDesafio(DAO::Cocina_desafio_data* desafioDAta) { predefinedDesafio = desafioDAta; }
    bool IsRecVideoOn() const;

    void RBClick();
    void LBClick();
    void loadLeftside(int i);
    void onRestaurantSelected(int restaurantNumber);
    void onDateChanged();
    void setDayTopic(int topic);
    void onOpenBoxPlato(int slotPlato);
    void onPlatoSelected(int indexPlato);
    void onClosePlatoBox();
    void onOpenWaterBox();
    void onWaterSelected(bool on);
    void onCloseWater();
    void recalculatePatience();
    void checkDifficulty();
    void checkNextStep();
    void onClickNextStep();
    void onClickBack();
    void initStep2();
    void collabSelected(Cook collab, int slot);
    void collabSelectionDeleted(int slot);
    void checkCreateDesafio();
    void CloseOtherCollabselectors(UIDesafioCocinaColab* ignore);
    void onClickCreateDesafio();
    void updatePredefined();
    void ButtonClose();
    void OnButtonClose() override { ButtonClose(); }

    DAO::Cocina_desafio_data* predefinedDesafio = nullptr;  // an evening that somebody else planned
    std::vector<Cook> collaboratorsList;
    TemasDelDia topicSelected = TemasDelDia::DiaDelVegano;
    int restaurantSelected = 0, selected_restaurant = 0, MaxRestaurantAllowed = 0;
    bool CanChangeRestaurant = true;
    std::array<int, 3> platosSelected{-1, -1, -1};
    int currentBox = 0;
    int aguaSelected = -1;  // 0: water is served
    int desafioDay = 0, desafioPatience = 0;
    Dificultad desafioDificultad = Dificultad::Baja;
    std::array<Cook, 3> collaboratorsSelected;
    bool toClear = false;

private:
    std::vector<platform::Subscription> input_;
};
