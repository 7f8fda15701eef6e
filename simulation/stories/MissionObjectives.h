// What a mission can ask for. Rows of Mission_data name it, and the code that sees the player do it reports
// it. The last six are reported, but no mission asks for them.
#pragma once
#include <string_view>

struct MissionObjectives {
    static constexpr std::string_view MIS_UPLOAD_VLOG = "mis_upload_vlog";
    static constexpr std::string_view MIS_UPLOAD_INTERVIEW = "mis_upload_interview";
    static constexpr std::string_view MIS_GO_DISCO = "mis_go_disco";
    static constexpr std::string_view MIS_GO_CINEMA = "mis_go_cinema";
    static constexpr std::string_view MIS_WORK = "mis_work";
    static constexpr std::string_view MIS_GO_SCHOOL = "mis_go_school";
    static constexpr std::string_view MIS_DO_COURSE = "mis_do_Course";
    static constexpr std::string_view MIS_UPLOAD_COLAB_VIDEO = "mis_upload_Colab_Video";
    static constexpr std::string_view MIS_1ST_IMPRESSION = "mis_1st_impression";
    static constexpr std::string_view MIS_UPLOAD_UNBOXING = "mis_upload_unboxing";
    static constexpr std::string_view MIS_UPLOAD_TUTORIAL = "mis_upload_tutorial";
    static constexpr std::string_view MIS_UPLOAD_LIVE_GAMING_FRIENDS = "mis_upload_live_gaming_friends";
    static constexpr std::string_view MIS_UPLOAD_GAMEPLAY = "mis_upload_gameplay";
    static constexpr std::string_view MIS_BUY_GAME = "mis_buy_game";
    static constexpr std::string_view MIS_UPLOAD_COVER = "mis_upload_cover";
    static constexpr std::string_view MIS_UPLOAD_ORIGINAL_SONG = "mis_upload_original_song";
    static constexpr std::string_view MIS_UPLOAD_MUSIC_LESSON = "mis_upload_lesson";
    static constexpr std::string_view MIS_UPLOAD_VIDEOCLIP = "mis_upload_videoclip";
    static constexpr std::string_view MIS_UPLOAD_CONCERT_LIVE = "mis_upload_concert_live";
    static constexpr std::string_view MIS_GO_CONCERT = "mis_go_concert";
    static constexpr std::string_view MIS_BUY_SONG = "mis_buy_song";
    static constexpr std::string_view MIS_UPLOAD_ADVICE = "mis_upload_advice";
    static constexpr std::string_view MIS_UPLOAD_RECIPE = "mis_upload_recipe";
    static constexpr std::string_view MIS_UPLOAD_KYARABEN = "mis_upload_kyaraben";
    static constexpr std::string_view MIS_UPLOAD_SPEED_COOK = "mis_upload_speed_cook";
    static constexpr std::string_view MIS_UPLOAD_TASTING_MENU = "mis_upload_tasting_menu";
    static constexpr std::string_view MIS_UPLOAD_CULINARY_TECHNIQUE = "mis_upload_culinary_technique";
    static constexpr std::string_view MIS_GO_RESTAURANT = "mis_go_restaurant";
    static constexpr std::string_view MIS_UPLOAD_OUTFIT = "mis_upload_Outfit";
    static constexpr std::string_view MIS_UPLOAD_TOTAL_COLOR_LOOK = "mis_upload_TotalColorLook";
    static constexpr std::string_view MIS_UPLOAD_HAUL = "mis_upload_Haul";
    static constexpr std::string_view MIS_UPLOAD_DO_IT_YOURSELF = "mis_upload_DoItYourself";
    static constexpr std::string_view MIS_UPLOAD_BRAND_INFLUENCER = "mis_upload_BrandInfluencer";
    static constexpr std::string_view MIS_UPLOAD_MODA_SHOW = "mis_upload_ModaShow";
    static constexpr std::string_view MIS_GO_MODA_SHOW = "mis_go_ModaShow";
    static constexpr std::string_view MIS_GO_MODA_STUDIO = "mis_go_Estudio_Fotografia";
    static constexpr std::string_view MIS_DO_SET = "mis_do_set";
    static constexpr std::string_view MIS_UPLOAD_TAGS = "mis_upload_tags";
    static constexpr std::string_view MIS_SELFIE = "mis_selfie";
    static constexpr std::string_view MIS_REPAIR_PC = "mis_repair_pc";
    static constexpr std::string_view MIS_PUBLISH_POST = "mis_publish_post";
    static constexpr std::string_view MIS_ACCEPT_ORDER = "mis_accept_order";
    static constexpr std::string_view MIS_GO_PRESENTATION = "mis_go_presentation";
};
