namespace poSerializer;

/// <summary>A text with its plural forms.</summary>
public sealed class Localization(params string?[] values)
{
    public string?[] Values { get; set; } = values;
    /// <summary>True for texts written by developers. They have two forms in every language, singular and plural.</summary>
    public bool IsDevText { get; set; }
}
