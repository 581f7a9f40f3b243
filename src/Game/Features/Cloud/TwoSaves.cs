namespace MainGame;

/// <summary>
/// What may happen to two saves of one player without asking him. One holds the other when it is behind in no word language and
/// lacks none of its purchases: only then is nothing lost if it takes the other's place.
/// </summary>
public static class TwoSaves
{
    public enum Verdict
    {
        /// <summary>This device's save may replace the copy.</summary>
        Upload,

        /// <summary>The copy is plainly further on and may replace this device's save.</summary>
        Restore,

        /// <summary>Each has something of its own, or the copy cannot be read. Both stay until the player has chosen.</summary>
        Ask,
    }

    /// <param name="save">This device's. Even if it holds the copy, it must not replace it unasked while it lacks a record.</param>
    /// <param name="copy">Null when there is none.</param>
    /// <param name="chosenOver">The mark of the copy over which the player has chosen this device's save.</param>
    public static Verdict Compare(SaveContent save, CloudCopy? copy, string chosenOver)
    {
        if (copy == null || copy.Mark == chosenOver) return Verdict.Upload;
        if (SaveContent.Of(copy) is not { } other) return Verdict.Ask;
        if (Holds(save, other)) return save.LacksRecord ? Verdict.Ask : Verdict.Upload;
        return Holds(other, save) ? Verdict.Restore : Verdict.Ask;
    }

    private static bool Holds(SaveContent save, SaveContent other) =>
        other.Levels.lanCurLevel.All(level => level.Value <= Math.Max(1, save.Levels.lanCurLevel.GetValueOrDefault(level.Key)))
        && other.Items.purchases.TrueForAll(save.Items.HasPurchase)
        && other.Shop.chargeDatas.TrueForAll(charge => charge.transactionID == null || save.Shop.HasPurchase(charge.transactionID));
}
