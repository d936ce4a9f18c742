using System.Text.Json.Serialization;

namespace Tarvenor.Services.Logging;

/// How one tag looks, and which of its levels are heard.
public sealed record TagSettings
{
    public string TagName { get; init; } = "";
    /// The sinks take it from the category in which the tag stands.
    public string CategoryName { get; init; } = "";
    [JsonConverter(typeof(HexColorConverter))] public Color Color { get; init; } = CoreLoggerHelpers.DefaultColor;

    public bool Verbose { get; init; }
    public bool Log { get; init; }
    public bool Info { get; init; }
    public bool Warning { get; init; }
    public bool Error { get; init; }
    public bool Exception { get; init; }
}
