// Changes scenes, under the loading screen and through an empty scene in between.
//     Loader::LoadScene("cinema");      if (Loader::IsInHouse()) ...      if (Loader::Here().vlogs) ...
#pragma once
#include <string_view>

#include "platform/core/Event.h"
#include "services/startup/SceneKinds.h"

struct Loader {
    using Escenario = ::Escenario;
    static Escenario ActualScene;
    static bool HouseChangePending;           // moved to another house, not arrived yet
    static platform::Event<> eventLoadScene;  // a scene that was asked for is there

    static void LoadScene(std::string_view level);
    static void LoadRoom();  // the player's own house
    static void LoadSceneDescarga();
    static void LoadSceneAdditive(std::string_view sceneName);
    static void UpdateActualScene(std::string_view name);
    static const SceneKind& Here();  // what one can do in the open scene
    static bool IsInHouse();
    static void Reset();

    // ---- A move, from the payment to the arrival. On the way to the last house, there is the last film.
    static void BeginMove(int house);
    static void GoOnWithMove();  // of a loaded game
    static bool IsFilmOnTheWay();
    static void PassFilm();
    static void PlayerReachedNewHouse();
};
