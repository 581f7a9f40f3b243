/*
 * Chains commands and finishes itself after the last one. Append adds a step, Join widens the last
 * step into a group, and Start runs step 0, whose listener starts the next.
 */
namespace ZendaFramework;

/// <summary>Steps that run one after another.</summary>
public sealed class CommandSequence : CommandNode
{
    private readonly List<CommandNode> steps = [];

    public CommandSequence Append(CommandNode command)
    {
        steps.Add(command);
        return this;
    }

    /// <summary>Lets the command run together with the last step.</summary>
    public CommandSequence Join(CommandNode command)
    {
        if (steps.LastOrDefault() is not CommandGroup group)
        {
            group = new CommandGroup();
            // In an empty sequence the new group holds just the command.
            if (steps.Count > 0)
            {
                group.Add(steps[^1]);
                steps.RemoveAt(steps.Count - 1);
            }
            steps.Add(group);
        }
        group.Add(command);
        return this;
    }

    public override void Start() => StartStep(0);

    private void StartStep(int index)
    {
        if (index == steps.Count)
        {
            FinishCommand();
            return;
        }
        // The listener is set before the start, since a step may finish within Start itself.
        steps[index].SetCommandNodeEventListener(_ => StartStep(index + 1));
        steps[index].Start();
    }
}
