// What a fashion show is about, and its points.
#pragma once
#include <array>
#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "data/Link.h"

enum class Escenario : int;
enum class ModaSeason : int;
enum class ModaStyle : int;
namespace DAO {
struct Cloth_item;
struct Company_data;
struct Moda_brand;
struct Moda_minigame_shows;
}  // namespace DAO
namespace platform {
class Picture;
}

class ModaMinigameData {
public:
    struct RoundData {  // one model
        ModaStyle estilo{};
        ModaSeason temporada{};
        std::string modelName;
        std::vector<std::string> colors;
        std::int64_t totalScore = 0, clothesScore = 0, clothesGoods = 0, qTEGoods = 0, qTEScore = 0;
        std::map<std::int64_t, bool> clothesResult;  // by kind (TipoSimplificado): right or wrong
        std::int64_t SecondsScore = 0;
        std::shared_ptr<platform::Picture> modelImageSprite;
        std::array<const DAO::Cloth_item*, 10> avatar_pieces{};  // the outfit to remember, by kind
        std::vector<const DAO::Cloth_item*> selected_piezes;     // those to choose, in order
        int posBuena = 0;                                        // where the right one lies
    };

    struct Opinion {  // of a fashion house about the player
        float before = 0;
        int change = 0;
    };
    struct Earnings {
        std::int64_t subscribers = 0, income = 0, expenses = 0;
        Opinion brand, rival;  // of the brand whose clothes were shown
    };

    // Of the whole show, and of the model whose turn it is.
    void IncScore(std::int64_t inc, bool isCloth, bool isQte, std::int64_t tipo, std::int64_t seconds);
    std::int64_t GetScore() const { return totalScore; }
    std::int64_t GetSecondsScore() const { return secondsScore; }
    std::int64_t GetCloths() const { return clothsGoods; }
    std::int64_t CountAskedCloths() const;  // a dress leaves less to choose than a top and trousers
    std::int64_t GetTotalQTEGoods() const { return qTEGoods; }
    std::int64_t GetClothsScore() const { return clothsScore; }
    Escenario GetCatwalkScene() const;

    DAO::Link<const DAO::Company_data> company;
    DAO::Link<const DAO::Moda_brand> brand;
    int difficulty = 0;  // 0 easy, 1 normal, 2 hard
    std::vector<RoundData> roundData;
    std::int64_t totalScore = 0, clothsScore = 0, clothsGoods = 0, secondsScore = 0, qTEGoods = 0;
    Earnings earnings;  // of a show that is over
    DAO::Link<const DAO::Moda_minigame_shows> show_config;
};
