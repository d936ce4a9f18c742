/*
 * Works out what training costs, how long it takes, how many troops the stocks allow and how many
 * orders run. The definition supplies base costs and times, `TroopWork` names the modifier targets
 * and does the arithmetic, and `Sum` combines those targets into one modifier sum. Whole orders
 * are handed to `TroopWork` with their amount and not multiplied here, so that their rounding
 * stays in one place.
 */
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>What troops cost, and how long their training takes.</summary>
public sealed partial class TroopDataProvider
{
    /// <summary>
    /// Scratch list that the task count and the listing by tier both refill. Neither may run while
    /// the other loops over it.
    /// </summary>
    readonly List<STroopType> m_troopTypes = [];

    /// <summary>Amounts are paid in whole: what remains of a unit does not count, else the price of them all could be above the stock.</summary>
    public int GetAffordableCount(UiTroopId type)
    {
        if (DataOf(type) is not { } troop) return 0;
        // The scarcest resource decides: stocks of 100 and 90 at unit prices of 10 and 30 allow 10
        // and 3, so the answer is 3. A price of 0 sets no limit, and a troop without any price
        // gives `int.MaxValue`.
        double affordable = int.MaxValue;
        foreach (var cost in troop.cost)
            if (TroopWork.UnitCost(cost, CostModifiers(troop)) is var price and > 0)
                affordable = Math.Min(affordable, GameRound.Down(Math.Floor(CityResources.GetValue(cost.resourceName)) / price));
        return (int)Math.Max(0, affordable);
    }

    public int GetCost(UiTroopId type, UiResourceType resourceType, int amount) =>
        DataOf(type) is { } troop && CostOf(troop, resourceType) is { } cost ? TroopWork.Cost(cost, CostModifiers(troop), amount) : 0;

    /// <summary>
    /// An empty modifier sum goes through the same arithmetic as the real cost, so the two can be
    /// compared.
    /// </summary>
    public int GetBaseCost(UiTroopId type, UiResourceType resourceType, int amount) =>
        DataOf(type) is { } troop && CostOf(troop, resourceType) is { } cost ? TroopWork.Cost(cost, new(), amount) : 0;

    /// <summary>
    /// Production times are in milliseconds; dividing by a float keeps the fraction of a second.
    /// </summary>
    public float GetProductionDurationSecs(UiTroopId type) => DataOf(type) is { } troop ? SpeedModifiers(troop).OfDuration(troop.productionTime) / 1000f : 0;
    public int GetTrainingSeconds(UiTroopId type, int amount) =>
        DataOf(type) is { } troop ? TroopWork.TrainingSeconds(troop, SpeedModifiers(troop), amount) : 0;

    public float GetUpkeep(UiTroopId type) =>
        (float)Math.Max(0, Modifier.ApplyModifiersDouble(DataOf(type)?.upkeep?.value ?? 0, UiModifierTarget.UpkeepReduction));

    public int GetActiveTaskCount(UiTroopCategory category)
    {
        GetTroopTypes(m_troopTypes, 0, false);
        int active = 0;
        // Categories are compared as bit flags, so a combined `category` counts the tasks of
        // several categories at once.
        foreach (var type in m_troopTypes)
            if ((type.m_category & category) != 0 && TroopData.GetTroopByType(type.m_type)?.produce is { doneAt: > 0 }) active++;
        return active;
    }

    public int GetMaxSimultaneousTaskCount() => 1;

    static Shr.Cost? CostOf(Resp.TroopData troop, UiResourceType resourceType)
    {
        var resource = UiEnumHelper.Convert(resourceType);
        foreach (var cost in troop.cost)
            if (cost.resourceName == resource) return cost;
        return null;
    }

    ModifierSum CostModifiers(Resp.TroopData troop) => Sum(TroopWork.CostTargets(troop));
    ModifierSum SpeedModifiers(Resp.TroopData troop) => Sum(TroopWork.SpeedTargets(troop));

    ModifierSum Sum(Shr.ModifierTarget[] targets)
    {
        m_modifierBuffer.Clear();
        foreach (var target in targets) m_modifierBuffer.Add(UiEnumHelper.Convert(target));
        return Modifier.GetSum(m_modifierBuffer);
    }
}
