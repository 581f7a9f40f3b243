/*
 * Forwards each call to PlayerArchitecture.S and ignores the receiver, which only decides where
 * the short form can be written. The first call may therefore build and initialise the whole root,
 * and a class that nobody registered is made on being asked for.
 */
using Cardwise.Host;

namespace MainGame;

/// <summary>Lets screens, components, models and systems fetch each other: <c>this.GetModel&lt;ItemModel&gt;()</c>.</summary>
public static class ArchitectureAccess
{
    public static T GetModel<T>(this Component _) where T : class, IModel, new() => PlayerArchitecture.S.GetModel<T>();

    public static T GetSystem<T>(this Component _) where T : class, ISystem, new() => PlayerArchitecture.S.GetSystem<T>();

    public static T GetUtility<T>(this Component _) where T : class, IUtility, new() => PlayerArchitecture.S.GetUtility<T>();

    public static T GetModel<T>(this IArchitectureMember _) where T : class, IModel, new() => PlayerArchitecture.S.GetModel<T>();

    public static T GetSystem<T>(this IArchitectureMember _) where T : class, ISystem, new() => PlayerArchitecture.S.GetSystem<T>();

    public static T GetUtility<T>(this IArchitectureMember _) where T : class, IUtility, new() => PlayerArchitecture.S.GetUtility<T>();
}
