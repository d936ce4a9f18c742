namespace poSerializer;

/// The name of a text, such as "base.ui.OK". Packages hold only its hash.
public sealed class Key(string id)
{
    public string Id => id;

    /// 31 times the sum so far and the next unit, over and over, in 32 bits.
    public static int Hash(ReadOnlySpan<char> id)
    {
        int hash = 0;
        foreach (char unit in id) hash = unchecked(hash * 31 + unit);
        return hash;
    }
}
