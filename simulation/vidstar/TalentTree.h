// The talents of the player's channel: what is learned, and what it brings.
#pragma once
#include <map>
#include <vector>

#include "platform/core/Enum.h"
#include "simulation/vidstar/Talent.h"

namespace DAO {
struct Talent_tree;
struct Talent_tree_owned;
}  // namespace DAO
enum class ChannelType : int;

class TalentTree {
public:
    // Whose they are stands in Talent_tree. Nobody can learn ConEstilo and Tags.
    ENUM_IN_CLASS(TalentType, int, Undefined, Gameplay, PrimerasImpresiones, Review, Unboxing,
                  LiveGamingFriend, Tutorial, SpeedRun, Casual, Hardcore, Torma, Gresol, EasterEgg, OffPrice,
                  Viciadillo, AmigoDeLasEditoras, Capitulos, AmistadesMarket, ParaLaCaridad, Vlog, Lazy,
                  Hashtag, Interview, ConEstilo, Tags, ReferalMarketing, Cover, OriginalSong, Melodico,
                  Cantante, MusicLesson, VideoClip, Performance, Dueto, ConcertLive, RockBand, Classico,
                  Cantautor, MastroInstrumental, Modernillo, Ritmico, Telonero, ConsejosCulinarios, Receta,
                  Menu, RepasandoTecnicas, Kyaraben, CocinandoCon, SpeedCook, IngredienteMas, IngredienteMas2,
                  Goloso, Sibarita, Gourmet, Meticuloso, GuruCocina, LiveRestaurant, ModerarComentarios,
                  Outfit, TotalColor, Haul, DIY, BrandInfluencer, ModaShow, TalkAboutModa, Mainstream, Poser,
                  Creator, Trendy, Sponsored, VIPShopper, Couple, Combo, Charisma)
    using Owned = std::vector<DAO::Talent_tree_owned*>;

    void InitializeTalents(const std::vector<const DAO::Talent_tree*>& rows, const Owned& owned);
    bool checkAvailability(int id) const;
    void UpdateAvailability();  // of all talents
    void UpdateAutomaticTalents(const Owned& owned);
    bool rankUp(int id, int rank);

    int getValue(TalentType type) const;           // the bonus at the rank reached
    bool GetUnlockedValue(TalentType type) const;  // learned at all
    bool getProgress(TalentType type) const { return GetUnlockedValue(type); }
    int GetUnlockedTalentsAmount(ChannelType type) const;

    std::map<TalentType, Talent> talentsData;
};
