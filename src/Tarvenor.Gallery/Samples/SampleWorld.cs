namespace Tarvenor.Gallery.Samples;

/// <summary>The game definitions for samples. The client has none of its own, so the program or test that opens samples supplies them.</summary>
public static class SampleWorld
{
    /// <summary>The default is empty: no prices and no levels.</summary>
    public static Func<Resp.StaticStartupData> Definitions { get; set; } = static () => new();
}
