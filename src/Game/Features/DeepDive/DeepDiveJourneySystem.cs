using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the deep-dive journey, which does not run yet.</summary>
public sealed class DeepDiveJourneySystem : ISystem
{
    private static DeepDiveJourneyData Record => SaveDataMgr.S.GetData<DeepDiveJourneyData>();

    public bool IsActive() => false;

    public (string Text, int Seconds) GetEndTimeFormatted() => (I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish), 0);

    public bool HasShownNewEventBubble() => Record.HasShownNewEventBubble;

    public void MarkNewEventBubbleShown() => Record.SetHasShownNewEventBubble(true);

    public bool HasShownPearlsBubble() => Record.HasShownPearlsBubble;

    public void MarkPearlsBubbleShown() => Record.SetHasShownPearlsBubble(true);

    public void OpenDeepDiveJourneyPanel()
    {
    }

    /// <summary>The pearls that the player has collected.</summary>
    public int GetCollections() => this.GetModel<ItemModel>().GetItemNum(ItemId.Pearl);

    /// <summary>Adds pearls while the journey runs.</summary>
    public void AddCollections(int amount, int reason, float multiple)
    {
        if (IsActive()) this.GetModel<ItemModel>().AddItem(ItemId.Pearl, amount, reason, multiple);
    }
}
