namespace Tarvenor.Rules.Battles;

/// <summary>Calculates what each player has contributed to his side of a battle: the power of the troops that he sent. Loot is divided by it, and reports
/// show it. Guardians do not count, because only the leader of a rally brings one.</summary>
public static class Contribution
{
    /// <summary>Returns the contribution of one owner, and that of the whole side.</summary>
    /// <param name="sent">The troops of the whole side. The power is that of a single one.</param>
    public static (long Own, long Total) Of(int owner, IEnumerable<(int Owner, int Amount, int Power)> sent)
    {
        long own = 0, total = 0;
        foreach (var troops in sent)
        {
            long power = (long)troops.Amount * troops.Power;
            total += power;
            if (troops.Owner == owner) own += power;
        }
        return (own, total);
    }
}
