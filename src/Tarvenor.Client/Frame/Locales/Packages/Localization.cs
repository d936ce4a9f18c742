namespace poSerializer;

/// One text with its plural forms.
public sealed class Localization(params string?[] values)
{
    public string?[] Values { get; set; } = values;
    /// Written by developers for themselves: it has two forms in every language, for one and for more.
    public bool IsDevText { get; set; }
}
