// The guide explains something.
#pragma once
#include "ui/popups/SpeakerPopup.h"

class UIGenericPopupInfo : public SpeakerPopup {
public:
    // clang-format off
    ENUM_IN_CLASS(InfoKeyPoint, int, Shop, Creativity, Work, MiniGame, EditorVideo, Fridge, Closet, State, ChannelInfo,
                  ChannelArchives, ChannelPopular, Events, Exam, Course, Options, InfoPC)
    // clang-format on
    void Show(const Data& data);  // its title is the name of an InfoKeyPoint
};
