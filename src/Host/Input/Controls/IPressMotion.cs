namespace Cardwise.Host;

/// <summary>How a button gives way under the finger: a component beside it.</summary>
public interface IPressMotion
{
    void Press();

    void Release();
}
