#include "ui/info/home/UIInfoHouseBox.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance_narrativa.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using namespace platform;

COMPONENT(UIInfoHouseBox, houseImage, nameText, DescriptionText, requerimentsText, requerimentsBox, rentText,
          speedText, workSlotsText, levelText, skillText, blockedGo, completedHouseGo, currentHouseGo,
          skillBoxGo, houseAlpha)

static std::string Number(auto number) {
    return LocaleManager::formatNumber(std::int64_t(number));
}

static std::string WhatItTakes(int house) {
    const auto& story = *DAO::DAOExcel::Game_balance_narrativa;
    const std::string usual = Join("CambioCasa", house, "_requisitos"),
                      own = Join(usual, "_", Lower(NameOf(Engine::GetChannelType())));
    const std::string& key = LocaleManager::existsLiteral(own) ? own : usual;
    switch (house) {
        case 1:
            return LocaleManager::getLiteral(key, "money",
                                             LocaleManager::formatMoney(HouseData::moneyReq[1], 0));
        case 2:
            return LocaleManager::getLiteral(key, "amount",
                                             Number(story.RequisitoSubscriptores_IrCasa3->Value));
        case 3:
            return LocaleManager::getLiteral(key, "amount", Number(story.Casa3_MinVideosTo_NewHouse->Value));
        case 4:
            return LocaleManager::getLiteral(key, "amount", Number(story.Casa4_MinSelfiesMade->Value));
        default:
            return LocaleManager::getLiteral(key);
    }
}

void UIInfoHouseBox::Init(bool isCompleted, bool isCurrent, int house, std::shared_ptr<Picture> picture) {
    isCompletedHouse = isCompleted, isCurrentHouse = isCurrent, idHouse = house;
    StateHouse();
    FillData(std::move(picture));
}

void UIInfoHouseBox::StateHouse() {
    houseAlpha->alpha = isCompletedHouse ? .2f : 1;
    Show(completedHouseGo, isCompletedHouse);
    Show(currentHouseGo, isCurrentHouse);
    const bool isAhead = !isCompletedHouse && !isCurrentHouse;
    Show(blockedGo, isAhead);
    Show(requerimentsBox, isAhead);
}

void UIInfoHouseBox::FillData(std::shared_ptr<Picture> picture) {
    const auto house = std::size_t(idHouse);
    houseImage->picture = std::move(picture);
    nameText->text = LocaleManager::getLiteral(Join("_title_casa_", idHouse));
    DescriptionText->text = LocaleManager::getLiteral(Join("_info_house_", idHouse + 1, "_desc"));
    requerimentsText->text = WhatItTakes(idHouse);
    rentText->text = LocaleManager::formatMoney(float(HouseData::alquiler[house]), 0);
    workSlotsText->text = Number(HouseData::puestos[house]);
    speedText->text = Number(HouseData::internet[house]) + "Mb";
    levelText->text = Number(Engine::Get()->progress->GetHouseMaxLevelById(idHouse));
    skillText->text = Number(VidstarSkillDAO::house_cap_skill[house]);
    Show(skillBoxGo, Engine::GetChannelType() != ChannelType::Gaming);
}
