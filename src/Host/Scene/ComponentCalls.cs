/*
 * Sorts running components into lists by the calls their classes override, and works through a
 * list when its turn comes. Component.RefreshState adds a component whenever it begins to run;
 * nothing reports one that stops, so the lists check IsRunning themselves and drop it later.
 * Frames and fixed steps both deal with waiting starts first.
 */
using System.Reflection;

namespace Cardwise.Host;

/// <summary>Gives running components their per-frame calls. A component is only listed where its class overrides the call.</summary>
internal sealed class ComponentCalls
{
    /// <summary>
    /// Found by reflection once per class and kept, since a class cannot change its overrides.
    /// </summary>
    private static readonly Dictionary<Type, Calls> OverriddenCalls = [];

    private readonly List<Component> starts = [];
    private readonly CallList frames = new();
    private readonly CallList lates = new();
    private readonly CallList fixedSteps = new();

    /// <summary>
    /// Bits, so that one value holds several calls: OnStart with OnLateFrame is 1 + 4 = 5.
    /// </summary>
    [Flags]
    private enum Calls { None = 0, Start = 1, Frame = 2, Late = 4, Fixed = 8 }

    public void Add(Component component)
    {
        var calls = CallsOf(component.GetType());
        if (calls.HasFlag(Calls.Start) && !component.IsStarted) starts.Add(component);
        if (calls.HasFlag(Calls.Frame)) frames.Add(component);
        if (calls.HasFlag(Calls.Late)) lates.Add(component);
        if (calls.HasFlag(Calls.Fixed)) fixedSteps.Add(component);
    }

    public void RunFrame()
    {
        RunStarts();
        frames.Run(component => component.OnFrame());
    }

    public void RunLate() => lates.Run(component => component.OnLateFrame());

    public void RunFixedStep()
    {
        RunStarts();
        fixedSteps.Run(component => component.OnFixedStep());
    }

    /// <summary>
    /// Counts by index because OnStart may add to the list, which would break a foreach. A
    /// component switched off and on before this pass is listed twice; IsStarted stops the second
    /// call.
    /// </summary>
    private void RunStarts()
    {
        // A first frame may bring further components to life: they have theirs in the same pass.
        for (var i = 0; i < starts.Count; i++)
        {
            var component = starts[i];
            // One that is not running loses its entry here, but Add lists it again when it is next
            // enabled.
            if (component.IsStarted || !component.IsRunning || !component.Node.IsAlive) continue;
            // Set before the call, so an OnStart that throws is logged and not tried again.
            component.IsStarted = true;
            component.Guard(component.OnStart);
        }
        starts.Clear();
    }

    private static Calls CallsOf(Type type)
    {
        // A miss leaves calls at None, from which the lines below build up the flags.
        if (OverriddenCalls.TryGetValue(type, out var calls)) return calls;
        if (Overrides(type, nameof(Component.OnStart))) calls |= Calls.Start;
        if (Overrides(type, nameof(Component.OnFrame))) calls |= Calls.Frame;
        if (Overrides(type, nameof(Component.OnLateFrame))) calls |= Calls.Late;
        if (Overrides(type, nameof(Component.OnFixedStep))) calls |= Calls.Fixed;
        return OverriddenCalls[type] = calls;
    }

    /// <summary>
    /// The lookup yields the most derived version, so an override in any class between this one and
    /// Component counts. NonPublic is needed because the calls are protected internal.
    /// </summary>
    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes)!.DeclaringType != typeof(Component);

    /// <summary>Components may start and stop while the list is worked through: new ones wait for the next frame.</summary>
    private sealed class CallList
    {
        private readonly List<Component> components = [];
        /// <summary>
        /// Mirrors the list, so that a component which stops and runs again before it was dropped
        /// is not called twice per pass.
        /// </summary>
        private readonly HashSet<Component> listed = [];

        public void Add(Component component)
        {
            if (listed.Add(component)) components.Add(component);
        }

        public void Run(Action<Component> call)
        {
            var stopped = false;
            // The count is taken beforehand, which leaves out whatever the calls append. Stopped
            // components are only noted, as removing them here would shift the indexes.
            for (int i = 0, count = components.Count; i < count; i++)
            {
                var component = components[i];
                if (!component.IsRunning)
                {
                    stopped = true;
                    continue;
                }
                if (!component.Node.IsAlive) continue;

                try
                {
                    call(component);
                }
                catch (Exception exception)
                {
                    HostLog.Error($"{component.GetType().Name} on {component.Node.PathName}", exception);
                }
            }

            if (!stopped) return;
            // Both must drop the same components: one left in the set alone would be refused by
            // Add and get no more calls.
            components.RemoveAll(component => !component.IsRunning);
            listed.RemoveWhere(component => !component.IsRunning);
        }
    }
}
