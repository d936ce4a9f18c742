namespace poSerializer;

/// <summary>The name of a text, such as "base.ui.OK". Packages contain only its hash.</summary>
public sealed class Key(string id)
{
    public string Id => id;

    /// <summary>For each UTF-16 unit: hash = 31 × hash + unit, in 32 bits.</summary>
    public static int Hash(ReadOnlySpan<char> id)
    {
        int hash = 0;
        foreach (char unit in id) hash = unchecked(hash * 31 + unit);
        return hash;
    }
}
