namespace MainGame;

/// <summary>Counts the player's words by their length, for his profile.</summary>
public sealed class StatisticalSystem : ISystem
{
    public void AddWordStatisticalDictionary(int wordLength, int count) => SaveDataMgr.S.GetGameData().AddWordStatisticalDic(wordLength, count);
}
