// What a cook does before the camera: presents the food, prepares it, cooks it, and talks about it. The
// body's movements lead; tools and food follow them. The next step comes when the body has come to its
// beginning.
#pragma once
#include "characters/machine/StateData.h"
#include "platform/core/Enum.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
class TGenericIngrediente;
class TGenericUtensilio;

class CookingShow {
public:
    ENUM_IN_CLASS(CocinaState, int, None, Showing, Preparation, Cooking, Talking, End)

    explicit CookingShow(PlayerStateManager& cook) : cook_(cook) {}
    void Begin(const CocinaStateData& plan);
    void Update();  // every frame
    void Finish();  // at any moment: everything goes back to where it was
    const platform::Ref<CameraWebCamRealtimeRT>& GetCamera() const { return camera_; }

private:
    using Tool = platform::Ref<TGenericUtensilio>;

    void ChangeCocinaState(CocinaState next);
    void StartShowAnimation();
    void EndShowAnimation();
    void StartPreparationAnimation();
    void EndPreparationAnimation();
    void StartCookingAnimation();
    void InitCookingUtil();
    void ReleaseCookingUtil();
    void StartTalkAnimation();
    void EndTalkAnimation();

    Tool TakeTool(const DAO::Cocina_utensilio_data& row) const;
    void ServePlate() const;
    void HoldPlate(bool isHandUp) const;
    void ServeDish();
    void GlideCamera() const;
    Node CameraPointOf(std::int64_t family) const;

    PlayerStateManager& cook_;
    CocinaStateData plan_;
    CocinaState actualState = CocinaState::None;
    Tool tObject1, tObject2;  // to prepare, and to cook with
    platform::Ref<TGenericIngrediente> ingrediente;
    Node plato, dish_;
    platform::Ref<CameraWebCamRealtimeRT> camera_;
    Node webCameraDestination;
    bool utensilioCookingInicializado = false, utensilioCookingDescartado = false;
};
