namespace Tarvenor.Ui.Widgets.Materials;

/// <summary>Drives the cuts of several cameras with one animated value, and turns their full-screen pass off while it has nothing to darken.</summary>
public sealed class SmoothCutIntermediator : Component
{
    [Authored] public float m_alpha;
    [Authored] public SmoothCut[] m_cameras = [];

    protected override void OnEnabled() => UpdateCuts(enabled: true);
    protected override void OnFrame() => UpdateCuts(enabled: m_alpha > 0);
    protected override void OnDisabled() => UpdateCuts(enabled: false);

    void UpdateCuts(bool enabled)
    {
        foreach (var cut in m_cameras)
        {
            if (!cut.Exists()) continue;
            cut.Enabled = enabled;
            cut.m_alpha = m_alpha;
        }
    }
}
