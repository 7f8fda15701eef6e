// Which features are open: shops, phone functions, kinds of video, the next house. `progress` of Engine.
#pragma once
#include <string_view>

#include "platform/core/Enum.h"

class ProgressController {
public:
    ENUM_IN_CLASS(ProgressElement, int, DecoShop, VideoFirstImpresions, InfoParty, NextHome, MaxHome,
                  VideoReview, VideoTutorials, FoodShop, GamesShop, ConsolesShop, CookShop, MusicShop,
                  ClothShop, TechShop, MobileMuro, MobileSelfie, MobileFollow, NewColaborator, VideoInterview,
                  VideoTAGs, Vlog, Noctambulo, Hashtag, ActividadParaLaCaridad, ActividadConEstilo,
                  ActividadReferralMarketing, ActividadAmistades, Disco, Cinema, ModerarComentarios, ModaShop,
                  ModaShopWorkshops)

    bool CheckProgressElement(
        ProgressElement element);  // MaxHome also tells the player, once in each house and after loading
    int GetHouseMaxLevel() const;
    int GetHouseMaxLevelById(int house) const;
    void CheckBDProgress();
    void ShowProgress(int newLevel);
    static void ShowRivalPopup(std::string_view titleKey, std::string_view descriptionKey);

    bool firstCinema = false, firstDisco = false;  // the player has been there
    int popupAvisoNoMasXp_porSesion = -1;          // the last house for which the level cap was announced
};
