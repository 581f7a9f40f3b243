namespace ZendaFramework;

/// <summary>The place for pools of effects that are to be there from the start. The game has none.</summary>
public static class EffectRegister
{
    public static void Register()
    {
    }
}
