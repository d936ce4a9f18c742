/*
 * Adds up three weighted parts to a Value from 0 to 1. StartFake and SetProgress change the parts
 * and recompute the sum at once; OnFrame moves the timed part on and copies the result to the bar
 * and its caption.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>The bar of the loading screen: a quarter comes with time, a quarter with the content, half with the scene.</summary>
public sealed class UiLoadingProgress : Component
{
    const float FAKE_LOAD_PROGRESS = 0.25f, ASSET_BUNDLE_LOAD_PROGRESS = 0.25f, SCENE_LOAD_PROGRESS = 0.5f;
    const float FAKE_DURATION = 2;

    /// <summary>
    /// Used as weights. The positions are the segment indexes of SetProgress: 0 for content, 1 for
    /// the scene.
    /// </summary>
    static readonly float[] s_progressSegmentsOffsets = [ASSET_BUNDLE_LOAD_PROGRESS, SCENE_LOAD_PROGRESS];

    [Authored] public BarPart m_bar;

    readonly float[] m_segments = new float[s_progressSegmentsOffsets.Length];
    /// <summary>
    /// At 1 the timed part counts as done, so it stands still until StartFake sets it to 0.
    /// </summary>
    float m_fakeProgress = 1;
    int m_shownPercent = -1;

    /// <summary>0..1</summary>
    public float Value { get; private set; }

    /// <summary>A segment never goes back.</summary>
    public void SetProgress(float progress, int segmentIndex)
    {
        m_segments[segmentIndex] = Maths.Clamp01(MathF.Max(m_segments[segmentIndex], progress));
        UpdateTarget();
    }

    public void StartFake()
    {
        // The segments keep what they have reached, so Value can fall by up to 0.25 here.
        m_fakeProgress = 0;
        UpdateTarget();
    }

    protected override void OnFrame()
    {
        if (m_fakeProgress < 1)
        {
            m_fakeProgress = MathF.Min(1, m_fakeProgress + Time.Delta / FAKE_DURATION);
            UpdateTarget();
        }
        m_bar.Value = Value;
        int percent = (int)(Value * 100);
        // The caption gets a new text only when the whole percent changes; the -1 at the start
        // makes the first frame write it.
        if (percent == m_shownPercent) return;
        m_shownPercent = percent;
        m_bar.Caption!.Value = UiTextTools.FormatPercent(percent);
    }

    void UpdateTarget()
    {
        float target = FAKE_LOAD_PROGRESS * m_fakeProgress;
        // With the time over, the content complete and the scene half loaded, this gives 0.25 +
        // 0.25 + 0.25 = 0.75.
        for (int i = 0; i < m_segments.Length; i++) target += s_progressSegmentsOffsets[i] * m_segments[i];
        Value = Maths.Clamp01(target);
    }
}
