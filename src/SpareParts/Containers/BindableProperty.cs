namespace MainGame;

/// <summary>A value of a model that tells of its changes.</summary>
public sealed class BindableProperty<T> where T : struct, IEquatable<T>
{
    public event Action<T>? Changed;

    public T Value
    {
        get;
        set
        {
            if (field.Equals(value)) return;
            field = value;
            Changed?.Invoke(value);
        }
    }
}
