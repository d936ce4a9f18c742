using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>Adds up troops and their power, for the kinds of report that list troops.</summary>
public abstract class ReportDataTroopsT<T> : ReportDataT<T> where T : class
{
    const int ANYBODY = -1;

    /// <summary>-1 if the player had no troops there.</summary>
    protected int GetTroopOwnerIndex(long playerId)
    {
        var owners = GetTroopOwners();
        for (int i = 0; i < owners.Count; i++)
            if (owners[i].id == playerId) return i;
        return -1;
    }

    /// <summary>Troops as spies count them. If they know some of the kinds, the troops of unknown kind are left out.</summary>
    protected void AddTroops(List<ReportTroop> result, IReadOnlyList<Shr.TroopInfo> troops, ReportTroopType type, int troopOwnerIndex = ANYBODY)
    {
        bool isEligible(Shr.TroopInfo troop) => troop.amount > 0 && IsOwner(troopOwnerIndex, troop.troopOwnerIndex);
        bool knowsKinds = troops.Any(troop => isEligible(troop) && troop.troopId != 0);
        foreach (var troop in troops)
        {
            if (!isEligible(troop) || (knowsKinds && troop.troopId == 0)) continue;
            var id = UiEnumHelper.Convert(troop.troopId);
            var attribute = troop.troopAttribute == 0 ? TroopDataProvider.GetAttribute(id) : UiEnumHelper.Convert(troop.troopAttribute);
            AddTroop(result, id, troop.amount, type, attribute);
        }
    }

    /// <summary>What became of the troops in a battle. Those that rose as undead count as killed, too.</summary>
    protected void AddTroops(List<ReportTroop> result, Shr.BattleValues? values, int troopOwnerIndex = ANYBODY)
    {
        if (values == null) return;
        AddTroops(result, values.zombiesCreated, ReportTroopType.CreatedUndead, troopOwnerIndex);
        foreach (var statistic in values.statistics)
        {
            if (statistic.summary is not { } summary || !IsOwner(troopOwnerIndex, statistic.troopOwnerIndex)) continue;
            var id = UiEnumHelper.Convert(statistic.troopId);
            var attribute = TroopDataProvider.GetAttribute(id);
            AddTroop(result, id, summary.initialAmount, ReportTroopType.Total, attribute);
            AddTroop(result, id, summary.injuredAmount, ReportTroopType.Injured, attribute);
            AddTroop(result, id, summary.killedAmount + summary.raisedAmount, ReportTroopType.Killed, attribute);
            AddTroop(result, id, summary.raisedAmount, ReportTroopType.Raised, attribute);
            AddTroop(result, id, summary.revivedAmount, ReportTroopType.Revived, attribute);
            AddTroop(result, id, summary.survivingAmount, ReportTroopType.Survived, attribute);
        }
    }

    protected void AddTroop(List<ReportTroop> result, UiTroopId id, int amount, ReportTroopType type, UiTroopAttribute attribute)
    {
        if (amount > 0) result.Add(new(id, type, attribute, amount, (long)TroopDataProvider.GetPower(id) * amount));
    }

    /// <summary>Adds the power with which troops went into battle to both sums.</summary>
    protected void GetPower(ref long myPower, ref long totalPower, IReadOnlyList<Shr.BattleStatistics> battleStatistics, int myTroopOwnerIndex)
    {
        foreach (var statistic in battleStatistics)
        {
            long power = (long)(statistic.summary?.initialAmount ?? 0) * TroopDataProvider.GetPower(UiEnumHelper.Convert(statistic.troopId));
            totalPower += power;
            if (statistic.troopOwnerIndex == myTroopOwnerIndex) myPower += power;
        }
    }

    /// <summary>The power of the player's fallen and wounded troops, or of the whole side's if the report does not tell them apart.</summary>
    protected long GetLostPower(Shr.BattleValues? battleValues, long playerId)
    {
        if (battleValues == null) return 0;
        var powers = battleValues.powerValues;
        if (powers.Count == 0) return battleValues.lostPower;
        int owner = powers.Count == 1 ? -1 : GetTroopOwnerIndex(playerId);
        return ((owner < 0 ? null : powers.Find(power => power.ownerIndex == owner)) ?? powers[0]).lostPower;
    }

    static bool IsOwner(int wanted, int owner) => wanted == ANYBODY || wanted == owner;
}
