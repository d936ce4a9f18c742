namespace poSerializer;

/// A text with its plural forms.
public sealed class Localization(params string?[] values)
{
    public string?[] Values { get; set; } = values;
    /// True for texts written by developers. They have two forms in every language, singular and plural.
    public bool IsDevText { get; set; }
}
