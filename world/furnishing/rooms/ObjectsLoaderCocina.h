// The kitchen for cooking videos: tools at their places, tools and food for a cook's hands.
#pragma once
#include <map>
#include <string>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
class ObjectsLoaderCocina_CollaboratorAction;
class ObjectsLoaderCocina_StartAction;
class TGenericIngrediente;
class TGenericUtensilio;
namespace DAO {
struct Cocina_utensilio_data;
}

class ObjectsLoaderCocina : public platform::Component {
public:
    using Utensilio = platform::Ref<TGenericUtensilio>;
    using Ingrediente = platform::Ref<TGenericIngrediente>;
    using Spot = platform::Ref<ObjectsLoaderCocina_CollaboratorAction>;

    void Awake() override;
    platform::Routine InitAnchors();
    platform::Routine LoadCocina();

    Utensilio GetUtensilio(const DAO::Cocina_utensilio_data& row, bool isStatic);
    Utensilio CreateCocinaUtil(const DAO::Cocina_utensilio_data& row, bool isStatic);
    Node GetCocinaUtilAnchor(const DAO::Cocina_utensilio_data& row) const;
    void FinishCocinaUtilColocation(const DAO::Cocina_utensilio_data& row, Utensilio utensilio, Node anchor);
    void ReUpdateCocinaUtensilio(Utensilio utensilio, bool isStatic);
    void DisposeUtensilio(Utensilio utensilio);
    void DeleteOldCocinaTools();
    void ShowStoveUnlessOven();

    Ingrediente GetIngrediente(int ingredientFamily);
    Ingrediente CreateIngredient(int ingredientFamily);
    void DisposeIngredient(Ingrediente ingredient);

    platform::Ref<ObjectsLoaderCocina_StartAction> GetCocinaSeat() const { return startActionObject; }
    bool CheckFreeCocinaSeat_Collaborator() const;
    Spot GetFreeCocinaSeat_Collaborator(Character character);
    void ReturnAndSetFreeCocinaSeat_Collaborator(Character character);

    Node cameraPlace;
    platform::Ref<CameraWebCamRealtimeRT> webCameraPlace;
    Node utilsParent, utils_hiden_Parent, stove;
    platform::Ref<ObjectsLoaderCocina_StartAction> startActionObject;
    Node collaboratorActionsParent;
    std::map<std::string, Node, std::less<>> anchorsUtils;  // by family of tools
    std::vector<Utensilio> staticsBucket;
    std::vector<Ingrediente> ingredientsBucket;  // free
    std::vector<Spot> collaboratorActions;
};
