using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Converters;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Ui.Data.Troops;

/// What troops cost, and how long their training takes.
public sealed partial class TroopDataProvider
{
    readonly List<STroopType> m_troopTypes = [];

    /// Amounts are paid in whole: what remains of a unit does not count, else the price of them all could be above the stock.
    public int GetAffordableCount(UiTroopId type)
    {
        if (DataOf(type) is not { } troop) return 0;
        double affordable = int.MaxValue;
        foreach (var cost in troop.cost)
            if (UnitCost(troop, cost) is var price and > 0) affordable = Math.Min(affordable, GameRound.Down(Math.Floor(CityResources.GetValue(cost.resourceName)) / price));
        return (int)Math.Max(0, affordable);
    }

    public int GetCost(UiTroopId type, UiResourceType resourceType, int amount)
    {
        if (DataOf(type) is not { } troop) return 0;
        var resource = UiEnumHelper.Convert(resourceType);
        foreach (var cost in troop.cost)
            if (cost.resourceName == resource) return (int)Math.Min(GameRound.Up(UnitCost(troop, cost) * amount), int.MaxValue);
        return 0;
    }

    public float GetProductionDurationSecs(UiTroopId type)
    {
        if (DataOf(type) is not { } troop) return 0;
        if (IsFortification(troop)) return Modifier.ApplyDurationModifiers(troop.productionTime, UiModifierTarget.FortificationBuildTime) / 1000f;
        ModifierMappings.GetTrainSpeedModifiers(troop.tier, m_modifierBuffer);
        return Modifier.ApplyDurationModifiers(troop.productionTime, m_modifierBuffer) / 1000f;
    }

    public float GetUpkeep(UiTroopId type) => (float)Math.Max(0, Modifier.ApplyModifiersDouble(DataOf(type)?.upkeep?.value ?? 0, UiModifierTarget.UpkeepReduction));

    public int GetActiveTaskCount(UiTroopCategory category)
    {
        GetTroopTypes(m_troopTypes, 0, false);
        int active = 0;
        foreach (var type in m_troopTypes)
            if ((type.m_category & category) != 0 && TroopData.GetTroopByType(type.m_type)?.produce is { doneAt: > 0 }) active++;
        return active;
    }

    public int GetMaxSimultaneousTaskCount() => 1;

    /// The premium currency is no price of troops: it pays for the time.
    double UnitCost(Resp.TroopData troop, Shr.Cost cost)
    {
        if (cost.resourceName == ResourceName_ANKHS) return 0;
        if (IsFortification(troop)) return Modifier.ApplyModifiersDouble(cost.amount, UiModifierTarget.FortificationCosts);
        ModifierMappings.GetTrainCostModifiers(troop.tier, m_modifierBuffer);
        return Modifier.ApplyModifiersTargetList(cost.amount, m_modifierBuffer);
    }
}
