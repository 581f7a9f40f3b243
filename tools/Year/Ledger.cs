using System.Reflection;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// The player's own books. They outlive every run of the program and copy no count from it: they add up what the game says
/// that it gives and takes, and hold the player's belongings to the sum. They also know what may be given only once, what the
/// store was paid for, and what the reward screen has promised.
/// </summary>
public sealed class Ledger(Func<DateTime> now)
{
    private static readonly Dictionary<int, string> Names = typeof(ItemId).GetFields(BindingFlags.Public | BindingFlags.Static)
        .ToDictionary(field => (int)field.GetValue(null)!, field => field.Name);

    private const int ErrandsUntilTold = 12;

    private readonly Dictionary<int, int> balance = [];
    private readonly HashSet<string> givenOnce = [], payments = [];
    private readonly List<string> undelivered = [];
    private readonly List<(int Item, int Count, int Reason)> frameGains = [];

    /// <summary>Boosters that were used in the open level. The game counts them on until they have done their work.</summary>
    private readonly Dictionary<int, int> used = [], inHand = [];

    /// <summary>
    /// Gains that no reward screen has shown. A win's are shown on the way to the next errand. What was paid while nobody looked on waits
    /// for an arrival at which nothing else is due, so those of several errands are kept.
    /// </summary>
    private readonly List<(int Errand, int Item, int Count)> unshown = [];

    private readonly Dictionary<int, int> shown = [];
    private int errand;
    private string? fault;

    /// <summary>Something was given, taken or paid for.</summary>
    public event Action? Moved;

    public Tally Granted { get; } = new();

    public Tally Spent { get; } = new();

    public Tally Claims { get; } = new();

    public Tally Bought { get; } = new();

    public string Balance => string.Join(", ", balance.OrderBy(item => item.Key).Select(item => $"{Name(item.Key)} {item.Value}"));

    /// <summary>For a player who begins with a save: what he owns before the first start.</summary>
    public void Open(Dictionary<int, int> belongings)
    {
        foreach (var (item, count) in belongings) balance[item] = count;
    }

    /// <summary>Comes before every start of the program.</summary>
    public void Listen()
    {
        // A booster that the end of the program took out of his hand is his again.
        foreach (var (item, count) in inHand) Book(item, count);
        inHand.Clear();
        used.Clear();
        EnumEventSystem.S.Register<ItemNumChange>(OnItemChange);
        EnumEventSystem.S.Register<OnIAPPurchaseSuccess>(OnDelivery);
    }

    public void BeginErrand()
    {
        unshown.RemoveAll(gain => gain.Errand < errand - ErrandsUntilTold);
        errand++;
    }

    /// <summary>Comes after every frame in which the player has a screen before him.</summary>
    public void Check()
    {
        frameGains.Clear();
        NotePayments();
        if (fault != null) throw new PlayException(fault);
        CheckRewardScreen();
        var owned = SaveDataMgr.S.GetData<ItemData>().itemMaps;
        if (UIMgr.S.FindPanel<GamePanel>() == null) used.Clear();
        inHand.Clear();
        foreach (var item in owned.Keys.Union(balance.Keys))
        {
            var (has, due) = (owned.GetValueOrDefault(item), balance.GetValueOrDefault(item));
            if (has < due || has > due + used.GetValueOrDefault(item))
                throw new PlayException($"The player has {has} of {Name(item)}, but was granted {due} more than he spent.");
            if (has > due) inHand[item] = has - due;
        }
    }

    /// <summary>Comes when the game has had time to hand out what was bought.</summary>
    public void CheckDeliveries()
    {
        if (undelivered.Count > 0) throw new PlayException($"Paid for and never delivered: {string.Join(", ", undelivered)}.");
    }

    private static string Name(int item) => Names.GetValueOrDefault(item, $"item {item}");

    private void CheckRewardScreen()
    {
        if (UIMgr.S.FindPanel<RewardPanel>() is not { } screen)
        {
            shown.Clear();
            return;
        }
        foreach (var (item, count) in screen.Shown)
        {
            var more = count - shown.GetValueOrDefault(item);
            if (more <= 0) continue;
            shown[item] = count;
            var given = unshown.Where(gain => gain.Item == item).Sum(gain => gain.Count);
            if (given < more) throw new PlayException($"The reward screen shows {more} of {Name(item)}, but {given} were given.");
            for (var place = unshown.Count - 1; more > 0; place--)
            {
                var gain = unshown[place];
                if (gain.Item != item) continue;
                unshown[place] = gain with { Count = Math.Max(0, gain.Count - more) };
                more -= gain.Count;
            }
        }
    }

    private void NotePayments()
    {
        foreach (var purchase in OutsideServices.Store.Unfinished.Where(purchase => payments.Add(purchase.TransactionId)))
        {
            undelivered.Add(purchase.StoreKey);
            Moved?.Invoke();
        }
    }

    private void OnItemChange(ItemNumChange news)
    {
        var (item, change, reason) = (news.Item, news.Now - news.Before, news.Reason ?? ItemReason.None);
        if (change == 0) return;
        Book(item, change);
        if (change > 0) NoteGain(item, change, reason);
        else if (item is >= ItemId.Wild and <= ItemId.StreakDouble) used[item] = used.GetValueOrDefault(item) - change;
        Moved?.Invoke();
    }

    private void Book(int item, int change)
    {
        balance[item] = balance.GetValueOrDefault(item) + change;
        (change > 0 ? Granted : Spent).Add(Name(item), Math.Abs(change));
    }

    private void NoteGain(int item, int count, int reason)
    {
        frameGains.Add((item, count, reason));
        unshown.Add((errand, item, count));
        var source = Sources.Find(item, reason);
        Claims.Add(source.Name);
        if (source.Occasion?.Invoke(now()) is { } occasion && !givenOnce.Add($"{source.Name} {occasion} {(source.IsOneItem ? 0 : item)}"))
            fault ??= $"Given twice: {source.Name} of {occasion}, now {count} of {Name(item)}.";
    }

    private void OnDelivery(OnIAPPurchaseSuccess purchase)
    {
        var product = purchase.Product;
        NotePayments();
        Bought.Add($"#{product.id}:");
        if (!undelivered.Remove(product.storeKey)) fault ??= $"Product {product.id} was delivered more often than it was paid for.";
        foreach (var goods in product.reward.Where(row => row.Length == 2).GroupBy(row => row[0], row => row[1]))
        {
            var given = frameGains.Where(gain => gain.Item == goods.Key && gain.Reason == product.Reason).Sum(gain => gain.Count);
            if (given != goods.Sum()) fault ??= $"Product {product.id} holds {goods.Sum()} of {Name(goods.Key)} and brought {given}.";
        }
        frameGains.Clear();
    }
}
