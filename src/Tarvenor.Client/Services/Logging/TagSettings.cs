using System.Text.Json.Serialization;

namespace Tarvenor.Services.Logging;

/// The colour and the enabled levels of a tag.
public sealed record TagSettings
{
    public string TagName { get; init; } = "";
    /// Set by the sinks to the name of the containing category.
    public string CategoryName { get; init; } = "";
    [JsonConverter(typeof(HexColorConverter))] public Color Color { get; init; } = CoreLoggerHelpers.DefaultColor;

    public bool Verbose { get; init; }
    public bool Log { get; init; }
    public bool Info { get; init; }
    public bool Warning { get; init; }
    public bool Error { get; init; }
    public bool Exception { get; init; }
}
