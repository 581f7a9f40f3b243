namespace ZendaFramework;

/// <summary>Steps that run at once; the group finishes with the last of them.</summary>
public sealed class CommandGroup : CommandNode
{
    private readonly List<CommandNode> members = [];
    private int running;

    public void Add(CommandNode command) => members.Add(command);

    public override void Start()
    {
        running = members.Count;
        if (running == 0) FinishCommand();
        foreach (var member in members)
        {
            member.SetCommandNodeEventListener(_ =>
            {
                if (--running == 0) FinishCommand();
            });
            member.Start();
        }
    }
}
