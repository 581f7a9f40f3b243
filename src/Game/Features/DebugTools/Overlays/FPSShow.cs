/*
 * Adds up frames and their time on every frame, and divides the two once the interval is full.
 */
using Cardwise.Host;

namespace MainGame;

/// <summary>Writes the frame rate into a label, five times a second.</summary>
public sealed class FPSShow : Component
{
    private const double Interval = 0.2;

    private float m_UpdateShowDeltaTime;
    private int m_FrameUpdate;

    public Text FPS_Text { get; set; } = null!;

    public float m_FPS { get; private set; }

    protected override void OnFrame()
    {
        m_FrameUpdate++;
        m_UpdateShowDeltaTime += Engine.Current.Clock.DeltaTime;
        if (m_UpdateShowDeltaTime < Interval) return;
        // The time is at least Interval here, so never zero; 13 frames in 0.208 s give 62.5, shown
        // as 62.
        m_FPS = m_FrameUpdate / m_UpdateShowDeltaTime;
        (m_FrameUpdate, m_UpdateShowDeltaTime) = (0, 0);
        FPS_Text.Value = $"Fps : {(int)m_FPS}";
    }
}
