// The story of a channel about music: from a guitar in the Broom Closet to a band of five on the Moon.
#pragma once
#include "simulation/narrative/FestivalLine.h"

// Holds the step numbers of the music story line and overrides the hooks through which
// FestivalLine runs a story. A step passes through two halves: IsDue is const and answers through
// its result and the Cause that it may fill in, and InitPaso then takes a Cause read-only and may
// change the story.
class NarrativaMusic : public FestivalLine {
public:
    // The order here isn't the order of telling, which Paso gives. Number 19 is left out by the
    // explicit 20, and steps such as Casa1_FinTutorial stand at the end though they are told
    // early. Put a new step last, because one in the middle would shift the numbers after it and
    // old saves would resume at another step.
    ENUM_IN_CLASS(EPaso, int, None, Casa1_Inicio, Casa1_Trabajar, Casa1_Encargo, Casa1_EncargoFin,
                  Casa1_Concierto, Casa1_Examen, Casa1_GuitarraComprada, Casa1_ConciertoFin, Casa1_Cambiar,
                  Casa2_Inicio, Casa2_CrearConcierto, Casa2_EventoblackBerry, Casa2_EventoblackBerryFin,
                  Casa2_EventoblackBerryBuy, Casa2_Cambiar, Casa2_MasEspacio, Casa3_ContrataColaborador,
                  Casa3_ColaboradorContratado, Casa3_NuevoPC = 20, Casa3_NuevoPCComprado, Casa3_Cambiar,
                  Casa4_Inicio, Casa4_Presentacion, Casa4_PresentacionFin, Casa4_IPhoneBuy, Casa4_Cambiar,
                  Casa5_Inicio, Casa5_Presentacion, Casa5_PresentacionFin, Casa5_NumeroUno, Casa5_Festival,
                  Casa5_FestivalFin, Casa5_Cambiar, Casa6_Inicio, Casa6_GrupoCompleto,
                  Casa6_ConciertoEspacial, Casa2_BlackberryPublicaciones, Casa4_AlgunaNetwork,
                  Casa4_IPhoneSelfies, Casa1_FinTutorial, Casa1_ConsigueSubs)  // saves hold the numbers
    explicit NarrativaMusic(Narrativa& parent);

    void OnNewInstrumentPurchasedEvent(int instrumentType) override;

private:
    bool IsDue(Paso paso, Cause& cause) const override;
    void InitPaso(Paso paso, const Cause& cause) override;
    Lines WordsAfter(Paso paso) const override;
    std::string BookOuting() override;
    Revenge PlanRevenge() const override;
    bool Judge(const DAO::Event& contest) override;
    void BookFestival();
    void EndSpaceConcert(const Cause& cause);
};
