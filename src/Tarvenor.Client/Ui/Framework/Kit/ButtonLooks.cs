namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of each button kind in each state, created on first use.</summary>
static class ButtonLooks
{
    /// <summary>How far a pressed button moves down, in canvas units.</summary>
    public const float Sink = 3;

    static readonly Dictionary<(ButtonKind, ControlState, bool Muted), Look> s_made = [];

    /// <param name="muted">Grey instead of the kind's colour, but still raised and reacting to the pointer.</param>
    public static Look Of(ButtonKind kind, ControlState state, bool muted = false)
    {
        var key = (kind, state, muted);
        return s_made.TryGetValue(key, out var look) ? look : s_made[key] = Make(kind, state, muted);
    }

    static Look Make(ButtonKind kind, ControlState state, bool muted)
    {
        var face = muted ? Theme.DisabledFace : Theme.Face(kind);
        bool off = state == ControlState.Disabled;
        float down = state == ControlState.Pressed ? Sink : 0;
        face = state switch
        {
            ControlState.Highlighted => face.Lighter(0.14f),
            ControlState.Pressed => face.Darker(0.12f),
            ControlState.Disabled => Theme.DisabledFace,
            _ => face,
        };
        var (top, foot) = state switch
        {
            ControlState.Highlighted => (0.95f, 0.4f),
            ControlState.Disabled => (0.14f, 0.14f),
            _ => (0.51f, 0.14f),
        };
        var look = new Look(
            Looks.Fill(12, Paint.Down((0, face.Lighter(0.28f)), (0.2f, face), (1, face.Darker(0.08f)))) with { Down = down },
            Looks.Edge(11, 1.5f, Paint.Down(Color.White.Faded(top), Color.White.Faded(foot))) with { Inset = 1, Down = down });
        return down == 0 && !off ? look.Behind(Looks.Fill(12, face.Darker(0.55f)) with { Down = 4 }) : look;
    }
}
