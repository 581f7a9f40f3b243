/*
 * Pairs an item id with the count owned, and lets a subtype replace how that count is checked and
 * changed.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>An owned thing that is no currency.</summary>
[KnownSubtypes(typeof(PropItemBase), typeof(HeadPropItem))]
public class PropItemBase
{
    public int id { get; set; }

    public int count { get; set; }

    public virtual bool IsEnough(int count) => this.count >= count;

    public virtual void Add(int count) => this.count += count;
}
