namespace Tarvenor.Gallery.Samples;

/// The game definitions for samples. The client has none of its own, so the program or test that opens samples supplies them.
public static class SampleWorld
{
    /// The default is empty: no prices and no levels.
    public static Func<Resp.StaticStartupData> Definitions { get; set; } = static () => new();
}
