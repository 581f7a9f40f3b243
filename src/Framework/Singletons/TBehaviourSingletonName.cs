namespace ZendaFramework;

/// <summary>Names the node on which a component singleton lives, such as "[Tools]/Timer".</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TBehaviourSingletonName(string relativePath) : Attribute
{
    public string AbsolutePath { get; } = relativePath;
}
