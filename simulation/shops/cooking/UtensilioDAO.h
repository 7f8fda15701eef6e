// Kitchen tools, and what one can do better with them.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cocina_utensilio_data;
struct Cocina_utensilio_skill;
}  // namespace DAO
enum class PuchaseState : int;

class UtensilioDAO {
public:
    // The names are those of the models in the kitchen.
    ENUM_IN_CLASS(Utensilio, int, Knife0 = 1, Knife1, Knife2, Knife3, Bowl, Esferificacion, Sifon,
                  Jeringuillas, Mixer, Grill, Fryer, Microwave1, Microwave2, CookingPot1, CookingPot2,
                  CookingPot3, Pan1, Pan2, Pan3, Oven1, Oven2, Oven3, ChefDesk1, ChefDesk2, ChefDesk3,
                  ChefDesk4)
    ENUM_IN_CLASS(UtensilioFamilyType, int, Knife, Bowl, Molecular, Mixer, Grill, Fryer, Microwave,
                  CookingPot, Pan, Oven, ChefDesk)
    ENUM_IN_CLASS(UtensilioUso, int, NONE = -1, Base, Preparacion, Coccion)
    using Row = DAO::Link<const DAO::Cocina_utensilio_data>;
    using Rows = std::vector<const DAO::Cocina_utensilio_data*>;
    using Skills = std::vector<const DAO::Cocina_utensilio_skill*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    static Row GetUtensilio(std::int64_t id);
    static Row GetById(std::int64_t id) { return GetUtensilio(id); }
    static Rows GetUtensiliosByTipoUso(int use);
    static Rows GetStoreUtensilioByFilter(int use);
    static std::string GetUtensilioName(std::int64_t id);
    static std::string GetFamilyLiteralName(std::int64_t family);
    static Sprite GetUtensiliosImage(const DAO::Cocina_utensilio_data& utensilio);
    static Sprite getUtensilioIcon(std::int64_t id);
    static Sprite getUtensilioUsoIcon(int use);
    static std::int64_t GetUtensilioGastronomiaAdecuation(const DAO::Cocina_utensilio_data& utensilio,
                                                          std::int64_t gastronomy);

    static Rows GetOwnedUtensilios();
    static Rows GetAllOwnedUtensilios();
    static Rows GetPhysicalOwnedUtensilios(PuchaseState state);
    static Rows GetALLNotOwnedUtensilios();
    static Rows GetActiveNotOwnedUtensilios();
    static std::int64_t GetDeskLevel();
    static PuchaseState IsUtensilioOwnedState(std::int64_t id);
    static void PurchaseUtensilio(const DAO::Cocina_utensilio_data& utensilio);
    static void SetUtensilioOwnedState(std::int64_t id, PuchaseState state);
    static void SetUtensilioCompleted(std::int64_t id);

    static Skills getUtensilioSkillsBonus(std::int64_t id);
    static Rows GetSkillUtensilios(std::int64_t skill);
    static float getBestVidstarSkillFromUtensilio(std::int64_t id);
    static std::string GetSkillName(std::int64_t skill);
    static Sprite getSkillIcon(std::int64_t skill);
};
