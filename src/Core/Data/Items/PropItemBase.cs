using ZendaFramework;

namespace MainGame;

/// <summary>An owned thing that is no currency. A save may name these classes and no others.</summary>
[KnownSubtypes(typeof(HeadPropItem))]
public class PropItemBase
{
    public int id { get; set; }

    public int count { get; set; }

    public virtual bool IsEnough(int count) => this.count >= count;

    public virtual void Add(int count) => this.count = Counts.Add(this.count, count);
}
