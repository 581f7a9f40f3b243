namespace ZendaFramework;

public delegate void ListVisitorDelegate<in T>(T data);

/// <summary>A list that shows its elements to a visitor, from the first to the last.</summary>
public interface ISCList<out T>
{
    void Accept(IListVisitor<T> visitor);

    void Accept(ListVisitorDelegate<T> visitor);
}
