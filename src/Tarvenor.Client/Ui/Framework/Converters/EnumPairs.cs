namespace Tarvenor.Ui.Framework.Converters;

/// A table between the server's members and the screens' own, read from either side. What stands in no row gives the default.
/// Where several members of one side share a partner, the first row leads back.
sealed class EnumPairs<TLeft, TRight>(TLeft noLeft, TRight noRight, params (TLeft Left, TRight Right)[] rows)
    where TLeft : notnull where TRight : notnull
{
    readonly Dictionary<TLeft, TRight> m_rights = rows.DistinctBy(row => row.Left).ToDictionary(row => row.Left, row => row.Right);
    readonly Dictionary<TRight, TLeft> m_lefts = rows.DistinctBy(row => row.Right).ToDictionary(row => row.Right, row => row.Left);

    public TRight Right(TLeft left) => m_rights.GetValueOrDefault(left, noRight);
    public TLeft Left(TRight right) => m_lefts.GetValueOrDefault(right, noLeft);
}
