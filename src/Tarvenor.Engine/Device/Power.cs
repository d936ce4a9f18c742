namespace Tarvenor.Engine;

/// <summary>The state of the battery, read every few seconds in the background because a battery can be slow to answer.</summary>
sealed class Power
{
    const int FULL = 100;

    static readonly TimeSpan s_interval = TimeSpan.FromSeconds(5);
    static volatile Power s_last = new();
    static readonly Timer s_reader = new(static _ => s_last = new(), null, s_interval, s_interval);

    Power()
    {
        try
        {
            (Charging, int? percent) = SdlPower.Read();
            Percent = percent ?? FULL;
        }
        catch (DllNotFoundException)
        {
            // Without SDL there is no window either, and so nothing that could save energy.
        }
    }

    internal bool Charging { get; } = true;
    internal int Percent { get; } = FULL;

    internal static Power Last
    {
        get
        {
            GC.KeepAlive(s_reader);
            return s_last;
        }
    }
}
