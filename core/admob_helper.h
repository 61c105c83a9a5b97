// Requests to the phone app's activity: ads, sharing, mail, store pages and the internet test.
#pragma once

#include <string>

namespace game {

class AdmobHelper {
public:
    static void hideAd();     // hides the banner
    static void isAvailAd();  // the answer comes back through the natives AvailAd and NotAvailAd
    static void loadAdmob();  // shows a full-screen ad
    static void setValueForCheckScreen(const std::string& value);  // "closeApp1" closes the app, "closeApp" after an ad
    static void showMoreApps(const std::string& address);          // opens a web or store page
    static void loadApp(const std::string& application, const std::string& unit1, const std::string& unit2,
                        const std::string& unit3, const std::string& unused1, const std::string& unused2);
    static void SharePoster();
    static void loadAdcolony_Reward();  // shows a rewarded video; see reward_video.h
    static bool isInternetConnected();
    static void ShareMail();
    static void ShareImageJNI();   // shares the photo that savePhoto() has written
    static void loadChartBoost();  // shows a full-screen ad of another network
};

}  // namespace game
