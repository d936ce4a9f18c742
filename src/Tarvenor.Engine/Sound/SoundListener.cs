namespace Tarvenor.Engine;

/// <summary>The position from which the player hears sounds. If several are enabled, the one that was enabled last is used.</summary>
public sealed class SoundListener : Component
{
    static readonly List<SoundListener> s_on = [];

    static SoundListener() => Statics.OnReset(s_on.Clear);

    internal static SoundListener? Current => s_on.Count > 0 ? s_on[^1] : null;

    internal override void Attach() => s_on.Add(this);
    internal override void Detach() => s_on.Remove(this);
}
