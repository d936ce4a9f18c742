/*
 * Start replaces a graphic's running fade with one from its current alpha; Advance then moves each
 * fade on by the clock it was started with, and drops those that are over or whose graphic is
 * gone.
 */
namespace Tarvenor.Engine;

/// <summary>Running alpha animations of graphics.</summary>
static class AlphaFades
{
    readonly record struct Fade(Graphic Graphic, float From, float To, double Start, float Seconds, bool Unscaled);

    static readonly List<Fade> s_running = [];

    static AlphaFades() => Statics.OnReset(s_running.Clear);

    internal static void Start(Graphic graphic, float to, float seconds, bool unscaled)
    {
        s_running.RemoveAll(f => f.Graphic == graphic);
        // A duration of zero ends here, so Advance never divides by it.
        if (seconds <= 0 || graphic.Renderer.Alpha == to) graphic.Renderer.Alpha = to;
        else s_running.Add(new(graphic, graphic.Renderer.Alpha, to, unscaled ? Time.UnscaledNow : Time.Now, seconds, unscaled));
    }

    internal static void Advance()
    {
        // Backwards, because RemoveAt shifts only entries that were already visited.
        for (int i = s_running.Count - 1; i >= 0; i--)
        {
            var fade = s_running[i];
            float share = (float)(((fade.Unscaled ? Time.UnscaledNow : Time.Now) - fade.Start) / fade.Seconds);
            if (fade.Graphic.Exists()) fade.Graphic.Renderer.Alpha = Maths.Lerp(fade.From, fade.To, share);
            if (share >= 1 || !fade.Graphic.Exists()) s_running.RemoveAt(i);
        }
    }
}
