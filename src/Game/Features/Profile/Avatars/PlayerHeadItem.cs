using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A player's picture with its frame and, if wanted, a red dot. A tap on it can be listened to.</summary>
public sealed class PlayerHeadItem : MyBehaviour
{
    [Bound] private readonly Image avatar = null!;
    [Bound] private readonly Image avatarBoard = null!;
    [Bound(Optional = true)] private readonly Node? redPoint = null;

    private MyButton? Button => Get<MyButton>();

    /// <summary>The number of one of the game's pictures, or the address of an account's own, which is empty when it has none.</summary>
    public void SetHeadById(string data)
    {
        if (int.TryParse(data, NumberStyles.Integer, CultureInfo.InvariantCulture, out var headId)) SetHeadById(headId);
        else if (data == "") avatar.SpriteName = "ic_fb";
        else SetHeadByUrl(data).Forget();
    }

    /// <summary>Any player may name an address, so only https is fetched; anything else is a plain figure.</summary>
    public async Task SetHeadByUrl(string url)
    {
        if (url.StartsWith("https://", StringComparison.OrdinalIgnoreCase)) await SpriteLoader.S.ShowSpriteFromURL(avatar, url);
        else SetHeadById(-1);
    }

    /// <summary>The same for what another player names: his address is only followed over https, and he is a plain figure until then.</summary>
    public void SetOthersHead(string data)
    {
        SetHeadById(-1);
        if (data.StartsWith("https://", StringComparison.OrdinalIgnoreCase) || int.TryParse(data, CultureInfo.InvariantCulture, out _)) SetHeadById(data);
    }

    public void SetHeadById(int headId) => avatar.Sprite = this.GetSystem<HeadSystem>().GetHeadSprite(headId);

    /// <summary>A number without a frame gives the first one.</summary>
    public void SetFrameById(int frameId)
    {
        var heads = this.GetSystem<HeadSystem>();
        avatarBoard.Sprite = heads.GetFrameSprite(heads.HasFrame(frameId) ? frameId : 0);
    }

    public void SetFrameGrey(bool isGrey) => avatarBoard.IsGrey = isGrey;

    public void SetRedPoint(bool show) => redPoint?.SetActive_Ex(show);

    public void AddListener(Action action) => Button?.AddListener(action);

    public void RemoveAllListeners() => Button?.RemoveAllListeners();

    protected override void OnCreate() => PageBinding.Bind(this);
}
