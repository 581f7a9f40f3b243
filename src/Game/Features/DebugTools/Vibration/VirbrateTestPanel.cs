/*
 * A screen for trying vibration pulses. Choosing a preset replaces values and fills the three
 * fields, typing in a field writes its number into values, and the test button logs values and
 * plays them. OnUIInit wires all of this. The index of a field in Fields is also its index in
 * values and in each preset, so all three must keep the same order.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Lets a developer try pulses. One that is picked from the list and then edited stays edited while the screen is open.</summary>
[UIInfoConfig(nameof(VirbrateTestPanel))]
public sealed class VirbrateTestPanel : AbstractPanel
{
    [Bound] private readonly MyButton testBtn = null!, closeBtn = null!;
    [Bound] private readonly InputField fudu = null!, pinlv = null!, time = null!;
    [Bound] private readonly Dropdown select = null!;

    private readonly List<float[]> preset =
        [[0.3f, 1, 0.01f], [0.2f, 1, 0.01f], [0.2f, 1, 0.1f], [0.1f, 1, 0.4f], [0.2f, 1, 0.4f], [0.4f, 1, 0.4f], [0.1f, 1, 0.8f]];

    /// <summary>Amplitude, frequency and seconds.</summary>
    private float[] values = [0, 0, 0];

    private InputField[] Fields => [fudu, pinlv, time];

    public void OnTest()
    {
        Log.logGreen("values:" + string.Join(' ', values.Select(Write)));
        VibrateHelper.Vibrate(values[0], values[1], values[2]);
    }

    protected override void OnUIInit()
    {
        base.OnUIInit();
        closeBtn.AddListener(() => CloseSelfPanel());
        testBtn.AddListener(OnTest);
        select.SetChoices([.. preset.Select((_, index) => $"Pulse {index + 1}")]);
        select.Changed += Pick;
        foreach (var (index, input) in Fields.Index()) input.Changed += text => Edit(index, text);
    }

    private static string Write(float value) => value.ToString(CultureInfo.InvariantCulture);

    private void Pick(int index)
    {
        // Takes the preset's own array and no copy, so Edit writes through to the list and the
        // edits return with the next pick.
        values = preset[index];
        foreach (var (input, value) in Fields.Zip(values)) input.Value = Write(value);
    }

    private void Edit(int index, string text)
    {
        // Empty text, a lone minus sign or NaN leaves the last number in place.
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)) values[index] = value;
    }
}
