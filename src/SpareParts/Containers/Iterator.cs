namespace ZendaFramework;

/// <summary>Walks over elements one by one. Ask <see cref="HasNext"/> before each <see cref="Next"/>, which advances.</summary>
public interface Iterator<T>
{
    bool HasNext { get; }

    T? Next { get; }
}
