/*
 * Builds a notice in code and lets it remove itself. `Show` assembles the box on the outermost
 * canvas and adds this component last, with a time that depends on the text. Once enabled, the
 * component runs `Live`, which waits, fades the canvas group out and destroys the whole box.
 */
using System.Collections;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>A short notice that disappears by itself and does not block input.</summary>
public sealed class UiToast : Component
{
    const float LEAST_SECONDS = 2, SECONDS_PER_CHARACTER = 0.07f, FADE_SECONDS = 0.25f, ABOVE_THE_FOOT = 160;

    float m_seconds;

    /// <summary>Shows the notice on the outermost canvas above `where`.</summary>
    public static void Show(Component where, string text)
    {
        var screen = where.GetInParents<Canvas>()!.Outermost.SceneObject;
        var toast = screen.Box("Toast").Free();
        toast.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, ABOVE_THE_FOOT), Vector2.Zero);
        toast.Plate(Looks.Tooltip);
        toast.Add<HorizontalLayout>(l => l.Padding = new(24, 24, Theme.Gap, Theme.Gap));
        toast.Add<SizeFitter>();
        toast.Text(text, Theme.Body, Align.MiddleCenter);
        toast.Add<CanvasGroup>(g => g.BlocksPointer = false);
        // Up to 28 characters get the least time of 2 seconds, and 50 get 3.5. `Live` reads the
        // value just once, when it begins.
        toast.Add<UiToast>(t => t.m_seconds = MathF.Max(LEAST_SECONDS, SECONDS_PER_CHARACTER * text.Length));
    }

    protected override void OnEnabled() => StartCoroutine(Live());

    IEnumerator Live()
    {
        yield return new WaitSeconds(m_seconds);
        var group = Get<CanvasGroup>()!;
        while (group.Alpha > 0)
        {
            // Stopping at exactly 0 ends the loop. A frame of 0.05 seconds takes away 0.2.
            group.Alpha = MathF.Max(0, group.Alpha - Time.Delta / FADE_SECONDS);
            yield return null;
        }
        Life.Destroy(SceneObject);
    }
}
