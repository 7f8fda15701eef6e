// The kinds of full screens. Where their templates are: ScreenTemplates.h.
#pragma once

#include "platform/core/Enum.h"

// clang-format off
ENUM(EPopup, int, Empty = -1, Friends, CreateVideo, Food, ProductionPhase, Shop, Party, Channel, Options, Courses, Closet,
    VdeoDetail, Promote, Stats, CollectionGames, MiniGames, Creativity, SellItem, Work, Selfie, TimeWait, InfoPC, InfoHouse,
    CollectionConsoles, Mobile, ExamPreview, EventComplete, MissionBrief, VideoResult, VideoComments, Promocionar,
    VideoCardsGame, CourseResults, WeeklyExpenses, CardsAlbum, Talents, CollectionMusic, Concert, ConcertResult,
    CreativityMusic, CreateComposition, Despensa, CollectionRecetas, CrearReceta, DesafioCocina, Recetario,
    DesafioCocinaResult, MissionPopup, Networks, EncargosNetwork, NewCard, CollectionModa, CreateModaSet, TallerTintes,
    MakeUpCollection, CreateModaSetResult, ModaCatwalk, CreateModaSetCollaborator, ManageWorkshopsDesk, ModaOutfitAlbum,
    HairStyleWorkSpace, ModaEndOfSeason, ModaSeasonsTutorial, PartyGuests)
// clang-format on
