/*
 * Chains commands through nextCommand: a step that finishes calls back into StartStep, which
 * starts its successor or, after the last one, finishes the sequence itself. An empty sequence
 * therefore finishes as soon as it is started.
 */
namespace ZendaFramework;

/// <summary>Steps that run one after another.</summary>
public sealed class CommandSequence : CommandNode
{
    private CommandNode? first;
    private CommandNode? beforeLast;
    private CommandNode? last;

    public CommandSequence Append(CommandNode command)
    {
        beforeLast = last;
        SetLast(command);
        return this;
    }

    /// <summary>Lets the command run together with the last step.</summary>
    public CommandSequence Join(CommandNode command)
    {
        if (last is not CommandGroup group)
        {
            group = new CommandGroup();
            if (last != null) group.Add(last);
            // beforeLast has not moved, so the group takes the place of the old last step: A, B,
            // then Join(C) runs A, then B with C.
            SetLast(group);
        }
        group.Add(command);
        return this;
    }

    public override void Start() => StartStep(first);

    private void SetLast(CommandNode step)
    {
        if (beforeLast == null) first = step;
        else beforeLast.nextCommand = step;
        last = step;
        step.SetCommandNodeEventListener(finished => StartStep(finished.nextCommand));
    }

    private void StartStep(CommandNode? step)
    {
        if (step == null) FinishCommand();
        else step.Start();
    }
}
