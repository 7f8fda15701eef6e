// Small things that happen by chance and ask for a yes or a no. `miniHistorias` of Engine.
// Which of them may come stands in MiniHistoriaConditions.cpp, what they can be about in
// MiniHistoriaSubjects.cpp.
#pragma once
#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}
namespace DAO {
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
    bool isMinihistoriaActive = false;        // on screen

    // ---- What the one being told is about: `Mine` if the player has it, `Other` if not.
    DAO::Link<DAO::Friend_data> friendHigh, friendLow;
    DAO::Link<DAO::Gaming_game> gameMine, gameOther;
    DAO::Link<const DAO::Decoration_item> decorationMine, decorationOther;
    DAO::Link<const DAO::Cloth_item> clothMine, clothOther;
    DAO::Link<DAO::Event> evento;
    bool hasFriendMoved = false;  // closer or away, by the answer

    void Init();
    void Update();  // every hour
    void CheckKeyPoint(KeyPoint key, DAO::Video* video = nullptr);
    void GenerateNewMiniHistory(const Historia& history);
    void MiniHistoriaShowing() { isMinihistoriaActive = true; }
    void MiniHistoriaClosed();
    void AnswerQuestion(bool positive);
    void AskAgain();                 // what the player hasn't answered
    static void LetPass();           // the question, which has no answer then
    static bool IsGoodAnswerLast();  // of the two: sometimes, so that one reads
    std::string ParsearTexto(std::string_view key, const Historia& history, bool onlyItemName) const;
    void GetHistorySprite(const Historia& history, std::function<void(Sprite)> callback) const;
    void PayHistory(const Historia& history, bool positive);
    void RegisterResponse(const Historia& history, bool positive);
    void DEBUG_GenerateNextMiniHistoria();

    static bool CanBeTold(const Historia& history);  // luck and its condition aside
    static bool MeetsCondition(const Historia& history, const DAO::Video* video);

private:
    static std::string LastToldAt(std::string_view keyPoint) {  // its name in the save
        return "small_story_at_" + std::string(keyPoint);
    }
    bool ChooseSubject(const Historia& history);  // false if the player has nothing that it could be about
    std::string NameOfSubject(const Historia& history, bool inAnswer) const;
    void GiveOrTakeSubject(const Historia& history, bool gives);

    std::size_t lastDebugIndex = 0;
};
