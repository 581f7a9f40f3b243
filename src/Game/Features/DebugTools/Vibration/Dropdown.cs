using Cardwise.Host;

namespace MainGame;

/// <summary>A button that shows one of several choices and unfolds them all. Its parts: Label, and List with one Item to copy.</summary>
public sealed class Dropdown : Button
{
    private IReadOnlyList<string> captions = [];

    /// <summary>Another choice was taken; taking the same again says nothing.</summary>
    public event Action<int>? Changed;

    public int Value { get; private set; }

    private Node List => Node.Find("List")!;

    public void SetChoices(IReadOnlyList<string> choices)
    {
        captions = choices;
        foreach (var (index, caption) in choices.Index())
        {
            var item = List.Find("Item")!.Copy(List, $"Choice{index}");
            item.Active = true;
            item.Find<Text>("Label")!.Value = caption;
            item.Get<Button>()!.Clicked += () => Choose(index);
        }
        ShowChoice();
    }

    protected override void OnClicked() => List.Active = !List.Active;

    private void Choose(int index)
    {
        List.Active = false;
        if (index == Value) return;
        Value = index;
        ShowChoice();
        Changed?.Invoke(index);
    }

    private void ShowChoice() => Node.Find<Text>("Label")!.Value = captions[Value];
}
