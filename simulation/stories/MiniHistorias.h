// Small things that happen by chance and ask for a yes or a no. `miniHistorias` of Engine.
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}
namespace DAO {
struct Channel;
struct Cloth_item;
struct Decoration_item;
struct Event;
struct Friend_data;
struct Gaming_game;
struct Mini_historia;
struct Video;
}  // namespace DAO

class MiniHistorias {
public:
    // Columns of Mini_historia hold the names of these.
    ENUM_IN_CLASS(KeyPoint, int, Periodico, PublicarVideo, FinVideo, InicioEvento, AfterEvento, AfterEstudiar,
                  AfterExamen, AfterTienda, AfterSelfie)  // when one can happen
    ENUM_IN_CLASS(Escenario, int, Cualquiera, CasaCualquiera, Casa1, Casa2, Casa3, Casa4, Casa5, Casa6, cine,
                  FeriaCualquiera, Feria1, Feria2, Feria3, Presentacion, Disco, Boda, FiestaEnCasa)
    ENUM_IN_CLASS(Imagen, int, TimbreCasa, MensajeMovil, LlamadaMovil, Mail, PaginaInternet, Carta,
                  AlguienDice, Amigo)
    ENUM_IN_CLASS(Item, int, Ninguno, Amigo, JuegoPropio, JuegoGeneral, Ropa, ObjetoDecoracion, Consola,
                  Tecnologia, Evento)  // what it is about
    ENUM_IN_CLASS(ConditionVar, int, TotalSubscribers, TotalViews, TotalCash, LastVideoSubs, LastVideosViews,
                  LastVideoLikes, LastVideoDislikes, LastVideoCash, StatusSuscribers, None, PlayerLevel)
    using Historia = DAO::Mini_historia;
    using Sprite = std::shared_ptr<platform::Picture>;

    DAO::Link<const Historia> activeHistory;  // being told
    std::vector<const Historia*> miniHistorias;
    bool isMinihistoriaActive = false;  // on screen
    float nextTimeCheck = -1;
    std::map<std::string, std::int64_t, std::less<>> lastMiniHistorias;  // by key point

    // ---- What the one being told is about: `Mine` if the player has it, `Other` if not.
    DAO::Link<DAO::Channel> canal;
    DAO::Link<DAO::Friend_data> friendHigh, friendLow;
    DAO::Link<DAO::Gaming_game> gameMine, gameOther;
    DAO::Link<const DAO::Decoration_item> decorationMine, decorationOther;
    DAO::Link<const DAO::Cloth_item> clothMine, clothOther;
    DAO::Link<DAO::Event> evento;

    void Init();
    void Update();  // every hour
    void CheckKeyPoint(KeyPoint key, DAO::Video* video = nullptr);
    void GenerateNewMiniHistory(const Historia& history);
    void MiniHistoriaShowing() { isMinihistoriaActive = true; }
    void MiniHistoriaClosed();
    void AnswerQuestion(bool positive);
    std::string ParsearTexto(std::string_view key, const Historia& history, bool onlyItemName);
    void GetHistorySprite(const Historia& history, std::function<void(Sprite)> callback);
    void PayHistory(const Historia& history, bool positive);
    void RegisterResponse(const Historia& history, bool positive);
    void DEBUG_GenerateNextMiniHistoria();

private:
    bool IsCorrectEscenario(std::string_view escenario) const;
    bool IsHistoryRepeated(const Historia& history) const;
    bool IsParentHistoryComplete(const Historia& history) const;
    bool IsVarCorrect(const Historia& history, const DAO::Video* video) const;
    std::int64_t GetLastMiniFromKeyPoint(KeyPoint key) const;
    void SetLastMiniFromKeyPoint(std::string_view keyName, std::int64_t id);

    std::map<std::string, Sprite, std::less<>> historySprites;
};
