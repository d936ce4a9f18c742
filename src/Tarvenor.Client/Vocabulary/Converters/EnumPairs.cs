namespace Tarvenor.Vocabulary.Converters;

/// <summary>A table between the server's members and the screens' own, read from either side. What stands in no row gives the default.
/// Where several members of one side share a partner, the first row leads back.</summary>
sealed class EnumPairs<TLeft, TRight> where TLeft : notnull where TRight : notnull
{
    readonly Dictionary<TLeft, TRight> m_rights = [];
    readonly Dictionary<TRight, TLeft> m_lefts = [];
    readonly TLeft m_noLeft;
    readonly TRight m_noRight;

    /// <summary>A loop, as a query would be compiled anew for each pair of enumerations while the game starts.</summary>
    public EnumPairs(TLeft noLeft, TRight noRight, params (TLeft Left, TRight Right)[] rows)
    {
        (m_noLeft, m_noRight) = (noLeft, noRight);
        foreach (var (left, right) in rows)
        {
            m_rights.TryAdd(left, right);
            m_lefts.TryAdd(right, left);
        }
    }

    public TRight Right(TLeft left) => m_rights.GetValueOrDefault(left, m_noRight);
    public TLeft Left(TRight right) => m_lefts.GetValueOrDefault(right, m_noLeft);
}
