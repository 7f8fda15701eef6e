#include "simulation/video/cards/RandomVideoCreator.h"

#include "platform/core/Unbuilt.h"

RandomVideoCreator::RandomVideoCreator(VideoMaker& video) : videoMaker(video) {
    UNBUILT;
}
RandomVideoCreator::Clip RandomVideoCreator::addNewRandomClipCocina(int combo, Picture texture) {
    return UNBUILT;
}
RandomVideoCreator::Clip RandomVideoCreator::addNewRandomClipMusic(float score) {
    return UNBUILT;
}
RandomVideoCreator::Clip RandomVideoCreator::AddNewRandomClipModa(int score, Picture texture) {
    return UNBUILT;
}
RandomVideoCreator::Clip RandomVideoCreator::addNewWrongClip(Picture texture) {
    return UNBUILT;
}
CardsDAO::CardSection RandomVideoCreator::getCurrentSection(int n) const {
    return UNBUILT;
}
CardsDAO::Card RandomVideoCreator::LoadNewCard(CardsDAO::CardSection section, bool fromFriend) {
    return UNBUILT;
}
RandomVideoCreator::Clip RandomVideoCreator::CreateClip(const DAO::Action_card* card, int combo,
                                                        Picture texture) {
    return UNBUILT;
}
float RandomVideoCreator::addGamePerc(float value, std::int64_t percent) {
    return UNBUILT;
}
