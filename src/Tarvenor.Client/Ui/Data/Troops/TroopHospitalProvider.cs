/*
 * Reports on wounded troops from the amounts that each troop in the model carries: those waiting
 * in hospital and those being healed. Costs and durations combine the healing values of the
 * troop's definition with the healing modifiers. The remaining time, progress and finish all rest
 * on `GetHeal`, which takes one running healing to stand for the whole hospital. Kinds, tiers and
 * fortifications are looked up through `TroopDataProvider`.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Troops;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Reads who is wounded and who is being healed from the troops of the city.</summary>
public sealed class TroopHospitalProvider : ITroopHospitalProvider
{
    /// <summary>Others, like the undead, come before them.</summary>
    static readonly UiTroopAttribute[] s_sortOrder =
        [UiTroopAttribute.Ranged, UiTroopAttribute.Cavalry, UiTroopAttribute.Plunderer, UiTroopAttribute.Infantry, UiTroopAttribute.Siege];
    /// <summary>
    /// `IndexOf` gives -1 for an attribute that is not in the order, which puts it before ranged
    /// troops at 0. Kinds with the same attribute may come out in any order.
    /// </summary>
    static readonly Comparison<STroopType> s_sortTroops =
        (a, b) => Array.IndexOf(s_sortOrder, a.m_attribute).CompareTo(Array.IndexOf(s_sortOrder, b.m_attribute));

    [Inject] public TroopDataModel TroopDataModel { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IModifierDataProvider ModifierDataProvider { get; set; }
    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }

    public int GetInHospitalAmount(UiTroopId type) => TroopDataModel.GetTroopByType(type)?.inHospitalAmount ?? 0;

    ModifierSum CostModifiers => ModifierDataProvider.GetSum(UiModifierTarget.HealCosts);

    /// <summary>
    /// The price of one is not rounded to whole units here. For several troops use the overload
    /// with `amount`, since a multiple of this value can differ from what is charged.
    /// </summary>
    public float GetHealingCost(UiTroopId type, UiResourceType resourceType) =>
        CostOf(type, resourceType) is { } cost ? (float)TroopWork.UnitCost(cost, CostModifiers) : 0;

    public int GetHealingCost(UiTroopId type, UiResourceType resourceType, int amount) =>
        CostOf(type, resourceType) is { } cost ? TroopWork.Cost(cost, CostModifiers, amount) : 0;

    public int GetHealingSeconds(UiTroopId type, int amount) =>
        StartupDataModel.GetTroopData(type) is { } troop ? TroopWork.HealingSeconds(troop, ModifierDataProvider.GetSum(UiModifierTarget.HealTime), amount) : 0;

    /// <summary>
    /// Healing times are in milliseconds, hence the division; an unknown troop takes 0 seconds.
    /// </summary>
    public float GetHealingDuration(UiTroopId type) =>
        StartupDataModel.GetTroopData(type) is { } troop
            ? ModifierDataProvider.ApplyDurationModifiers(troop.healingTime, UiModifierTarget.HealTime) / 1000f
            : 0;

    /// <summary>
    /// Gives 0 without a healing, and also when the end has passed but the model still holds the
    /// healing.
    /// </summary>
    public long GetRemainingHealingTime() => GetHeal() is { } heal ? Math.Max(0, heal.doneAt - ServerTimeModel.CurrentTime) : 0;
    /// <summary>
    /// With a start at 1000 and an end at 1200, a clock of 1050.5 gives 50.5 of 200, about 0.25.
    /// The clock with fractions lets the value move within a second.
    /// </summary>
    public float GetHealingProgress() => GetHeal() is { } heal ? Share.Of(ServerTimeModel.CurrentTimeDouble - heal.startedAt, heal.doneAt - heal.startedAt) : 0;
    public long GetHealingFinishedTime() => GetHeal()?.doneAt ?? -1;

    public void GetTroopsInHospital(List<Resp.Troop> outList)
    {
        outList.Clear();
        // Either amount is enough, so a listed kind may have nobody waiting.
        foreach (var troop in TroopDataModel.GetTroops())
            if (troop.inHospitalAmount > 0 || troop.healingAmount > 0) outList.Add(troop);
    }

    public int GetTotalTroopAmountInHospital()
    {
        int sum = 0;
        foreach (var troop in TroopDataModel.GetTroops()) sum += troop.inHospitalAmount;
        return sum;
    }

    public int GetTotalTroopAmountHealing()
    {
        int sum = 0;
        foreach (var troop in TroopDataModel.GetTroops()) sum += troop.healingAmount;
        return sum;
    }

    /// <summary>
    /// These overloads count the given list, such as one filled by `GetTroopsInHospital`, and do
    /// not read the model.
    /// </summary>
    public int GetTotalTroopAmountInHospital(IReadOnlyList<Resp.Troop> troops) => troops.Sum(troop => troop.inHospitalAmount);
    public int GetTotalTroopAmountHealing(IReadOnlyList<Resp.Troop> troops) => troops.Sum(troop => troop.healingAmount);
    /// <summary>
    /// The two amounts are separate: 20 waiting and 30 being healed take 50 beds.
    /// </summary>
    public int GetUsedCapacity() => GetTotalTroopAmountInHospital() + GetTotalTroopAmountHealing();
    public void GetHospitalState(out bool hasTroopsToHeal, out bool hasTroopsInHealingProgress) =>
        (hasTroopsToHeal, hasTroopsInHealingProgress) = (GetTotalTroopAmountInHospital() > 0, GetTotalTroopAmountHealing() > 0);

    /// <summary>
    /// Only those who wait count; a kind whose wounded are all being healed does not.
    /// </summary>
    public bool HasAnyInjuredTroopOfTier(int tier)
    {
        foreach (var troop in TroopDataModel.GetTroops())
            if (troop.inHospitalAmount > 0 && UiEnumHelper.Convert(troop.troopId) is var type && TroopDataProvider.GetTier(type) == tier
                && !TroopDataProvider.IsFortification(type)) return true;
        return false;
    }

    /// <summary>
    /// Lists the kinds of the tier whether or not any are wounded. The order differs from that of
    /// the method of the same name in `TroopDataProvider`, as only the attribute decides.
    /// </summary>
    public void GetSortedTroopTypes(List<STroopType> dst, int tier)
    {
        TroopDataProvider.GetTroopTypes(dst, tier, excludeFortifications: true);
        dst.Sort(s_sortTroops);
    }

    /// <summary>
    /// Null means an unknown troop or a resource that its healing does not need; the cost methods
    /// turn both into 0.
    /// </summary>
    Shr.Cost? CostOf(UiTroopId type, UiResourceType resourceType)
    {
        if (StartupDataModel.GetTroopData(type) is not { } troop) return null;
        var resource = UiEnumHelper.Convert(resourceType);
        foreach (var cost in troop.healingCost)
            if (cost.resourceName == resource) return cost;
        return null;
    }

    /// <summary>
    /// The first healing with an end time is taken for all, which relies on kinds that heal
    /// together sharing their start and end. One that is past its end is still returned.
    /// </summary>
    Resp.DelayedValueChange? GetHeal()
    {
        foreach (var troop in TroopDataModel.GetTroops())
            if (troop.heal is { doneAt: > 0 } heal) return heal;
        return null;
    }
}
