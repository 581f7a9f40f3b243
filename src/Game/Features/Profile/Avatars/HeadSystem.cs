using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The pictures and frames that players can wear, and which of them are theirs.</summary>
public sealed class HeadSystem : ISystem
{
    public const int SubscriberFrame = 3;

    private readonly HeadDataConfig heads = TableMgr.S.tableCfg.GetDataConfig<HeadDataConfig>();
    private readonly HeadFrameDataConfig frames = TableMgr.S.tableCfg.GetDataConfig<HeadFrameDataConfig>();

    private InventorySystem Inventory => this.GetSystem<InventorySystem>();

    public Sprite? GetHeadSprite(int headId) => SpriteLoader.S.GetSpriteByName(heads.Get(headId)?.icon ?? "ic_head0");

    /// <summary>In coins; 0 for those that everybody has.</summary>
    public int GetHeadPrice(int headId) => heads.Get(headId)?.price ?? 0;

    public bool IsHeadUnlock(int headId) => heads.Check(headId) && (GetHeadPrice(headId) < 1 || Inventory.IsEnough(ItemId.Heads, headId));

    /// <summary>The player's own picture, then what he bought, the newest first, then the others in the order of the table.</summary>
    public List<int> GetHeadIds() =>
        [GameData.FacebookHead, .. Enumerable.Reverse(Inventory.GetHeadIds()).Concat(heads.data.Keys).Distinct().Where(id => id != GameData.FacebookHead)];

    public bool HasFrame(int frameId) => frames.Check(frameId);

    public bool IsFrameUnlock(int frameId) => frameId != SubscriberFrame || this.GetSystem<SubscribeSystem>().isSubscribe;

    public Sprite? GetFrameSprite(int frameId) => SpriteLoader.S.GetSpriteByName(frames.Get(frameId)?.icon ?? "ic_head_bg1");

    public List<int> GetHeadFrameIds() =>
        [.. frames.data.Keys.Where(id => id != SubscriberFrame || this.GetSystem<SubscribeSystem>().SubscribeOpen())];
}
