using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>On the template of a list's cells: tells the list how large a cell is. Without one the template's own size counts.</summary>
public class IUListItemView : Component
{
    public virtual Vector2 GetItemSize(int index) => Node.Size;
}
