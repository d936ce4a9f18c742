/*
 * Builds the action bar at the foot of the screen, a veil behind it and the short fade that shows
 * and hides its row. Build makes the veil first, so that it lies further back, then the band with
 * its first button, and hands the finished parts to the components that run them.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Actions;

namespace Tarvenor.Ui.Hud;

/// <summary>Builds the bottom bar.</summary>
static class BottomBarBuilder
{
    /// <summary>
    /// Used for the clips and for the action bar's fade-out time, so that both end together.
    /// </summary>
    const float FADE_SECONDS = 0.1f;

    /// <summary>
    /// Two clips hold an end state, such as Fade(0, 0) with length 0; the other two run between
    /// alpha 0 and 1 in 0.1 seconds.
    /// </summary>
    static AnimatorController Motion { get; } = Fades.Between("Row", Fade(0, 0), Fade(0, 1), Fade(1, 1), Fade(1, 0));

    public static UiBottomBar Build(SceneObject screen)
    {
        var veil = screen.FootVeil();
        veil.SetActive(false);
        var bar = screen.Box("Bottom");
        var row = bar.Box("Row");
        var band = row.BottomBar();
        var first = band.Line(0, align: Align.MiddleCenter, name: "Actions").ActionButton();
        var animator = row.OpensAndCloses<UiBottomBarAnimator>(a => a.DisableScenode = false, Motion);
        var actions = bar.Add<UiActionBar>(b =>
        {
            b.m_actionButton = first;
            // The face is found by position: whatever is the band's first child is taken.
            b.m_band = band.Add<ActionBand>(a => a.m_face = band.Transform.Child(0).SceneObject.Rect!);
            b.m_animator = animator;
            b.m_fadeOutTime = FADE_SECONDS;
        });
        return bar.Add<UiBottomBar>(b => (b.m_actionBar, b.m_veil) = (actions, veil));
    }

    static AnimationClip Fade(float from, float to) => new AnimationClip("Row", from == to ? 0 : FADE_SECONDS)
        .Track<CanvasGroup>("", Curve.EaseInOut(0, from, FADE_SECONDS, to), static (group, value) => group.Alpha = value);
}
