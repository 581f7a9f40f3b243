namespace MainGame;

/// <summary>Where a card may tell of a mission's progress.</summary>
public enum TaskPopScene { All, Home, LevelResult, DailyResult, LevelGame, DailyGame, SpinWheel }

/// <summary>What a mission counts: the table's <c>trigger_type</c>.</summary>
internal enum MissionTrigger { Spin = 1, Coins, LostWords, ThreeStars, WordWithLetters, BonusGoal, TopTaskGoal, Stars, Booster, TopicWord, Login }

/// <summary>Where a mission's button leads: the table's <c>go_to</c>.</summary>
internal enum MissionPlace { Nowhere, Level, DailyChallenge, Wheel, Shop }

/// <summary>The topics of words. The player reads these names; they are English, like the words that belong to them.</summary>
public enum EnWordType { None, fruit, container, drink, country, career, vehicle }
