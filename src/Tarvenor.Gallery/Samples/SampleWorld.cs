namespace Tarvenor.Gallery.Samples;

/// What the made-up player's server would define. The client knows no definitions of its own: whoever opens samples brings them.
public static class SampleWorld
{
    /// Without them there are no prices and no levels.
    public static Func<Resp.StaticStartupData> Definitions { get; set; } = static () => new();
}
