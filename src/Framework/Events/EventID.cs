namespace ZendaFramework;

/// <summary>
/// The game's events. Their values share one key space with <see cref="EngineEventID"/>. Each member says what happened and who
/// answers; tests also hear some that nobody answers. What it carries, if anything, is a record of the same name: see
/// <see cref="IEventContent"/>. A free one is neither sent nor heard, and its number stays taken.
/// </summary>
public enum EventID
{
    /// <summary>A purchase is paid and recorded. What sold it hands out what the product itself does not hold.</summary>
    OnIAPPurchaseSuccess = 0,

    /// <summary>The player has taken what a purchase holds. Screens that sell a chain of packs show the next one.</summary>
    OnIapRewardReceive = 1,

    /// <summary>The banner is not wanted any more. Nobody answers.</summary>
    RemoveAd = 2,

    /// <summary>A banner comes or goes. Open panels make room for it.</summary>
    OnBannerChange = 3,

    /// <summary>
    /// A new day has begun and the daily records are fresh. The home screen's entries, the daily coins and the features of
    /// certain weekdays follow.
    /// </summary>
    NewDayByLocal = 4,

    /// <summary>Free: the board's views follow its rules by themselves, and <see cref="CardMoveYouCanRefresh"/> tells the play screen.</summary>
    GridRefresh = 5,

    /// <summary>The hammer broke a card. The play screen counts the remaining cards.</summary>
    GridInfoRefresh = 6,

    /// <summary>Cards have come into the tray or left it. The play screen weighs the word anew.</summary>
    CardMoveYouCanRefresh = 7,

    /// <summary>The cards lie and the run can begin. Nobody answers.</summary>
    DealCardFinish = 8,

    /// <summary>A card of a word has reached the counter. The play screen counts down.</summary>
    LeftScoreRefresh = 9,

    /// <summary>A word was accepted. The play screen shows how far the word goal is.</summary>
    BonusRefresh = 10,

    /// <summary>
    /// The level begins anew; <c>RestartTerms</c> tells the kinds. The play screen does it, and the popups that offered it close.
    /// </summary>
    GameRestart = 11,

    /// <summary>The player leaves the level. The play screen saves and closes.</summary>
    GameQuit = 12,

    /// <summary>A guide shows the score. The play screen writes it anew.</summary>
    GamePanelScoreRefresh = 13,

    /// <summary>A word was accepted. The daily challenge, the missions and the offers of help count it.</summary>
    CardEvent_WordSubmitSuccess = 14,

    /// <summary>A card goes into the tray. The banner over the board gives way.</summary>
    CardEvent_Select = 15,

    /// <summary>A card leaves the tray again. Nobody answers.</summary>
    CardEvent_UnSelect = 16,

    /// <summary>One or more cards went back at once. Nobody answers.</summary>
    CardEvent_UnSelectOnce = 17,

    /// <summary>A card leaves with its word. Nobody answers.</summary>
    CardEvent_CardSubmit = 18,

    /// <summary>A card's view is gone. Nobody answers.</summary>
    CardEvent_Recycle = 19,

    /// <summary>The hammer hits a card. Nobody answers.</summary>
    CardEvent_Hammer = 20,

    /// <summary>A level is about to open. The home screen leaves.</summary>
    CloseHomePanel = 21,

    /// <summary>Free: see <see cref="GridRefresh"/>.</summary>
    RefreshCancelBtn = 22,

    /// <summary>The button that buys pile cards was drawn. An offer of help may follow.</summary>
    ExtraAddBtnDisplay = 23,

    /// <summary>The player has more or less of something. Only what was added has a reason. Whoever shows or counts it follows.</summary>
    ItemNumChange = 24,

    /// <summary>The counters at the top may show what the player has, and take so many seconds to count up.</summary>
    ItemNumChangeEffect = 25,

    /// <summary>Coins were spent. The shop may begin to offer the travel pack.</summary>
    UseCoin = 26,

    /// <summary>A booster was paid for and starts; only the shuffle can be a lesson's. The play screen, guides and missions follow.</summary>
    UseItem = 27,

    /// <summary>A wild card from a booster went back. Nobody answers.</summary>
    RecycleItem = 28,

    /// <summary>Coins or things fly to their counter. <c>EffectPanel</c> shows it, as it does all flights below.</summary>
    ItemFly = 29,

    /// <summary>A reward flies to the counters, from the middle if it does not say from where.</summary>
    RewardFly = 30,

    /// <summary>A price rises from a button.</summary>
    NumFly = 31,

    /// <summary>Stars fly to the star box. Only the cheats of the home screen send it.</summary>
    StarFly = 32,

    /// <summary>Free.</summary>
    LightFly = 33,

    /// <summary>Found words fly to the bookshelf.</summary>
    WordFly = 34,

    /// <summary>Free: <see cref="RewardFly"/> also shows things that are no coins.</summary>
    RhombusFly = 35,

    /// <summary>All stars have landed. Nobody answers.</summary>
    StarFlySuccess = 36,

    /// <summary>A level is about to bring stars. The home screen's star box follows.</summary>
    RefreshStarCount = 37,

    /// <summary>A star has landed. Nobody answers.</summary>
    OneStarFly = 38,

    /// <summary>A key flies to its lock.</summary>
    CardKeyFly = 39,

    /// <summary>A star box was emptied. Its home entry follows.</summary>
    StarBoxReceive = 40,

    /// <summary>A land's box was emptied. The land's popup follows.</summary>
    BonusBoxReceive = 41,

    /// <summary>A speech bubble opens. The guide that points at it lets go.</summary>
    GameTipsShow = 42,

    /// <summary>The wheel was turned. Its home entry and the missions follow.</summary>
    SpinSuccess = 43,

    /// <summary>The network came or went. Home entries that need it follow, and scores that wait are sent.</summary>
    InternetConnectChange = 44,

    /// <summary>A card was tapped. The word guides show what comes next.</summary>
    GuideNeedRefresh = 45,

    /// <summary>A level was opened from its popup. Nobody answers.</summary>
    GameStart = 46,

    /// <summary>A level is won and recorded; the debug tools leave out the result. What unlocks or counts by level follows.</summary>
    LevelPass = 47,

    /// <summary>The player's word language is another. Words, books, lands and home entries follow.</summary>
    ChangeConfigLanguage = 48,

    /// <summary>A short notice. <c>DialogPanel</c> shows it.</summary>
    DialogTxt = 49,

    /// <summary>The result screen has closed. The home screen comes to the fore.</summary>
    SettlePanelClose = 50,

    /// <summary>A box opens. The list of lands and its home entry follow.</summary>
    BoxOpen = 51,

    /// <summary>The player may read a book. Its words join those that levels ask for.</summary>
    BookUnlock = 52,

    /// <summary>The reward of a full book was taken. The shelf follows.</summary>
    BookRewardReceive = 53,

    /// <summary>A book was opened for the first time. The shelf follows.</summary>
    BookFirstOpen = 54,

    /// <summary>A word of a book was found. Levels no longer ask for it.</summary>
    BookFindWord = 55,

    /// <summary>A book lies open, and its news is read. The shelf follows.</summary>
    BookRefresh = 56,

    /// <summary>Praise for a word. <c>EffectPanel</c> shows it, as it does the flights below.</summary>
    WordsOfEncouragement = 57,

    /// <summary>A book is wanted. The shelf goes there.</summary>
    BookItemClick = 58,

    /// <summary>The timed offer without ads has begun. Its home entry follows.</summary>
    LimitNoadsRefresh = 59,

    /// <summary>The tray changed. Nobody answers.</summary>
    SelectCardStateChange = 60,

    /// <summary>The word goal is reached, and the star flies to the medal.</summary>
    BonusGoalComplete = 61,

    /// <summary>Free: <see cref="BonusGoalComplete"/> brings the star.</summary>
    BonusStarFly = 62,

    /// <summary>The magic wand waves over the board.</summary>
    ShowBestFly = 63,

    /// <summary>The star of the word goal has landed. The play screen lets the medal shine.</summary>
    BonusGoalCompleteAnim = 64,

    /// <summary>The time of play stands still or goes on. The play screen keeps it.</summary>
    GamePanel_AddUseTime = 65,

    /// <summary>Free.</summary>
    ShowMessage = 66,

    /// <summary>What the shop sells has changed. The shop follows.</summary>
    RefreshShopItems = 67,

    /// <summary>A guide is done. Nobody answers.</summary>
    GuideComplete = 68,

    /// <summary>The home screen's hand may show itself, or no longer. The hand follows.</summary>
    HandGuideUnlock = 69,

    /// <summary>The hand may have to point elsewhere. It follows.</summary>
    HandGuideRefresh = 70,

    /// <summary>Free: the guide lifts the button itself, which then takes the tap.</summary>
    GuideLostWordPanel_HandBtn = 71,

    /// <summary>The tray changed; the last slot is -1 when it is empty. Nobody answers.</summary>
    SelectGridChange = 72,

    /// <summary>The land behind the screens is another. Home and play screen and the journals follow.</summary>
    RefreshBg = 73,

    /// <summary>The travel pack was unlocked or bought. Its home entry and the restart popup follow.</summary>
    RefreshTodayTourGift = 74,

    /// <summary>A reel card has come to rest. The wand's button follows.</summary>
    SlotCardFinish = 75,

    /// <summary>The gift of the win streak arrives. <c>EffectPanel</c> shows it.</summary>
    ScoutGiftAnim = 76,

    /// <summary>A multiplier has reached the submit button. The play screen shows what the word is worth now.</summary>
    RefreshScoutMulProp = 77,

    /// <summary>A light flies from a booster to the submit button. <c>EffectPanel</c> shows it.</summary>
    PlayTrailAsync = 78,

    /// <summary>A thing goes into the cart. The cart's screen takes it.</summary>
    ShoppingCartSelect = 79,

    /// <summary>A thing leaves the cart. The cart's screen puts it back.</summary>
    ShoppingCartUnSelect = 80,

    /// <summary>The cart was paid for and emptied. Its screen closes, its home entry and the restart popup follow.</summary>
    ShoppingCartChargeSuccess = 81,

    /// <summary>The player's name, head or frame is another. Whoever shows them follows.</summary>
    RefreshProfile = 82,

    /// <summary>Free: the profile's numbers do not change while it is open.</summary>
    RefreshGeneral = 83,

    /// <summary>An offer was looked at, or is new again. The red dots of the home entries follow.</summary>
    RefreshGiftRedPoint = 84,

    /// <summary>A coin has landed. The counter of coins twitches.</summary>
    CoinEffectHit = 85,

    /// <summary>
    /// The daily challenge is to open, as if from the home screen, with a popup of <c>DailyChallengePopPanel</c> if it names one.
    /// Its home entry does it.
    /// </summary>
    TriggerHomePanel_dc = 86,

    /// <summary>The island race is to open, as if from the home screen. Its home entry does it.</summary>
    TriggerHomePanel_IslandRush = 87,

    /// <summary>The player collected for the weekly race. The race's bar shows it at the next arrival.</summary>
    TopTaskCollectionsChange = 88,

    /// <summary>A new race has begun. Its bar and its reports follow.</summary>
    TopTaskModeChange = 89,

    /// <summary>A stage of the race is passed. The missions count it.</summary>
    TopTaskGetStageReward = 90,

    /// <summary>The program goes into the background. The cloud copy is brought up to date.</summary>
    OnApplicationPause = 91,

    /// <summary>The program is back. Whatever runs by the clock looks at it.</summary>
    OnApplicationContinue = 92,

    /// <summary>The remote values have come. The ads take theirs.</summary>
    OnFRCFetchFinish = 93,

    /// <summary>All coins of a burst have landed. Nobody answers.</summary>
    OnCoinFlyFinish = 94,

    /// <summary>A good moment to save, such as before an ad. The play screen saves the run.</summary>
    GameLevelSave = 95,

    /// <summary>Something that stood before the home screen is gone, first of all the start. The next popup or hint comes.</summary>
    TryHomepanelGuide = 96,

    /// <summary>A guide over the play screen is done. Nobody answers.</summary>
    TryGamepanelGuide = 97,

    /// <summary>A pack of a short holiday was bought. Its screen and its home entry follow.</summary>
    OnTemporaryEventsPurchaseChanged = 98,

    /// <summary>A mission is done. The red dot follows.</summary>
    TaskCompleted = 99,

    /// <summary>A mission has come further. The missions' screen follows.</summary>
    TaskProgressUpdated = 100,

    /// <summary>A mission was paid. The red dot follows.</summary>
    TaskRewardClaimed = 101,

    /// <summary>The picnic's packs have been chosen. Their home entry follows.</summary>
    FoolDayModelPackUnlock = 102,

    /// <summary>A free reward of the picnic was taken. The home entry follows.</summary>
    FoolDayMoelFreePackRecived = 103,

    /// <summary>The pumpkin night's packs have been chosen. Their home entry follows.</summary>
    EasterBasketUnlock = 104,

    /// <summary>A pumpkin begins to open. Nobody answers.</summary>
    EasterBasketEggEndTimeOpen = 105,

    /// <summary>A pumpkin was emptied. The home entry follows.</summary>
    EasterBasketEggRecived = 106,

    /// <summary>A week of the deep dive is over. Its home entry follows.</summary>
    DeepDiveJourneyPeriodCompleted = 107,

    /// <summary>A screen of the deep dive has closed. Its home entry shows the pearls at once, without a flight.</summary>
    DeepDiveJourneyForceRefreshPearl = 108,

    /// <summary>A revenue report arrived. The queue of reports goes on.</summary>
    AdjustEventSuccess = 109,

    /// <summary>A revenue report was lost. The queue tries again.</summary>
    AdjustEventFailure = 110,

    /// <summary>A travel journal opens; -1 stands for all. Nobody answers.</summary>
    JournalUnlock = 111,

    /// <summary>A photo was bought. The journal's screen follows.</summary>
    JournalPhotoTaken = 112,

    /// <summary>A journal is full. The journal's screen follows.</summary>
    JournalCompleted = 113,

    /// <summary>Cameras fly to their counter. <c>EffectPanel</c> shows it.</summary>
    CameraFly = 114,

    /// <summary>They have landed. The counter counts up.</summary>
    CameraFlyFinish = 115,

    /// <summary>A run of the island race has begun. Nobody answers.</summary>
    IslandRushStarted = 116,

    /// <summary>A level counted for the race. Nobody answers.</summary>
    IslandRushProgressUpdated = 117,

    /// <summary>The race is lost; only when its time is over does it say how far everybody came. Nobody answers.</summary>
    IslandRushCompleted = 118,

    /// <summary>The winner's share was paid. Nobody answers.</summary>
    IslandRushRewardClaimed = 119,

    /// <summary>The race was broken off. Nobody answers.</summary>
    IslandRushEnded = 120,

    /// <summary>Free.</summary>
    SubscribeRewardClaimed = 121,

    /// <summary>The subscription began or ended. Its screen, its home entry and the wheel follow.</summary>
    SubscribeRefresh = 122,

    /// <summary>The coins for sharing were paid. The share buttons follow.</summary>
    ShareRewardClaimed = 123,

    /// <summary>The player has logged into his account. Screens with a login button follow.</summary>
    FBLoginSuccess = 124,

    /// <summary>
    /// The play screen opens. <c>EffectPanel</c> prepares what flies there; the home screen closes the shop's tab, and
    /// the island race its map.
    /// </summary>
    Pool_Gamepanel_Add = 125,

    /// <summary>The play screen closes. <c>EffectPanel</c> lets go of it; <c>ApplicationMgr</c> says again that nothing is saved.</summary>
    Pool_Gamepanel_Remove = 126,

    /// <summary>The result screen opens. <c>EffectPanel</c> prepares what flies there.</summary>
    Pool_Settlepanel_Add = 127,

    /// <summary>The result screen closes. <c>EffectPanel</c> lets go of it.</summary>
    Pool_Settlepanel_Remove = 128,
}
