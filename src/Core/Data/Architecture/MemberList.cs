using ZendaFramework;

namespace MainGame;

/// <summary>One of each class, in order of registration. Whoever is asked for and missing is made.</summary>
internal sealed class MemberList<TMember> where TMember : class, IArchitectureMember
{
    private readonly List<TMember> members = [];
    private readonly Dictionary<Type, TMember> byClass = [];
    private bool isInitialised;

    public void Register<T>() where T : class, TMember, new() => Get<T>();

    public T Get<T>() where T : class, TMember, new()
    {
        if (byClass.TryGetValue(typeof(T), out var known)) return (T)known;
        var made = new T();
        members.Add(made);
        byClass.Add(typeof(T), made);
        if (isInitialised) made.OnInit();
        return made;
    }

    public void Init()
    {
        // Members may ask for new ones meanwhile; those take their turn at the end.
        for (var i = 0; i < members.Count; i++) members[i].OnInit();
        isInitialised = true;
    }

    public void Deinit() => Steps.TakeAll(members.ConvertAll(member => (Action)member.OnDeinit));
}
