/*
 * Checks the state machine and the command sequence by their traces. States and steps add a word
 * to a shared list when they are entered, run, left or started, so one joined string shows the
 * whole order.
 */
namespace ZendaFramework.Tests;

public class FlowTests : EngineTest
{
    private readonly List<string> happened = [];

    private enum Mood { Calm, Wild, Unknown }

    [Fact]
    public void A_machine_leaves_one_state_for_the_next_and_finds_back()
    {
        var factory = new FSMStateFactory<List<string>>(alwaysCreate: false);
        factory.RegisterCreator(Mood.Calm, () => new Calm());
        factory.RegisterCreator(Mood.Wild, () => new Wild());
        var machine = new FSMStateMachine<List<string>>(happened) { stateFactory = factory };

        machine.SetCurrentStateByID(Mood.Calm);
        machine.SetCurrentStateByID(Mood.Wild);
        // No creator is registered for this one, so the machine stays in Wild and no trace is
        // left.
        machine.SetCurrentStateByID(Mood.Unknown);
        machine.SetGlobalStateByID(Mood.Calm);
        // The global state runs before the current one, hence "Calm Wild".
        machine.UpdateState(0);
        // Leaves Wild for Calm, and Wild becomes the previous state in turn.
        machine.RevertToPreviousState();

        Assert.Equal("+Calm -Calm +Wild +Calm Calm Wild -Wild +Calm", string.Join(' ', happened));
        Assert.IsType<Wild>(machine.previousState);
    }

    [Fact]
    public void Joined_steps_run_together_before_the_next()
    {
        var steps = "abcd".Select(name => new Step(name, happened)).ToArray();
        var sequence = new CommandSequence().Append(steps[0]).Join(steps[1]).Append(steps[2]).Append(new CommandGroup());
        sequence.SetCommandNodeEventListener(_ => happened.Add("end"));

        sequence.Start();
        // The joined step ends first, but c must wait until a has ended too. The empty group at
        // the end finishes by itself, or "end" would never come.
        steps[1].End();
        steps[0].End();
        steps[2].End();

        Assert.Equal("a b c end", string.Join(' ', happened));
    }

    private abstract class State : FSMState<List<string>>
    {
        public override void Enter(List<string> entity) => entity.Add("+" + stateName);

        public override void Execute(List<string> entity, float dt) => entity.Add(stateName);

        public override void Exit(List<string> entity) => entity.Add("-" + stateName);
    }

    private sealed class Calm : State;

    private sealed class Wild : State;

    private sealed class Step(char name, List<string> started) : CommandNode
    {
        public override void Start() => started.Add(name.ToString());

        public void End() => FinishCommand();
    }
}
