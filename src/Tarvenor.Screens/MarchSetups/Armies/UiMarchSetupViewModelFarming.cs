/*
 * Suggests an army whose loot capacity covers what the target holds. FillWithDefaults walks the
 * tiers from high to low and asks GetBestFitForTroop how many of each troop the uncovered rest
 * needs, while FillBestFit asks the same for one troop beside the army already chosen. Both
 * measure against GetTargetLootAmount, which a subclass overrides to gather from another source.
 */
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Gathering. The suggested army carries away just what is there.</summary>
public class UiMarchSetupViewModelFarming : UiMarchSetupViewModel
{
    /// <summary>Keeps a rounding error from leaving the last unit behind.</summary>
    protected const double CAPACITY_PRECISION_BUFFER = 0.01;

    static readonly UiTroopAttribute[] s_marchDefaultsFillOrder = [Plunderer, Cavalry, Ranged, Infantry, Undead];
    static readonly UiTroopAttribute[] s_troopRemovalOrder = [Undead, Infantry, Ranged, Cavalry, Plunderer];
    /// <summary>
    /// The fill order has no siege, so the suggestion brings none. Siege that the player adds by
    /// hand is named here to go before the other types.
    /// </summary>
    static readonly UiTroopAttribute[] s_troopsToRemoveFirst = [Siege];
    static readonly UiTroopStat[] s_relevantTroopStats = [UiTroopStat.Loot];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.Farming;
    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => s_relevantTroopStats;
    public override bool IsHostileMarch => false;
    protected override string GetMarchInfoToolTipKeyPostfix => IsWorshipPlunderMarch ? "SHRINE" : "";

    public override void Initialize()
    {
        base.Initialize();
        InitializeInternalFarming();
    }

    public override InvalidArmySetupReason IsArmySetupValidForMarch(out string? reasonParameter)
    {
        var reason = base.IsArmySetupValidForMarch(out reasonParameter);
        // A reason from the base check wins. The guardian matters only on a worship plunder march
        // that is otherwise valid.
        if (reason != InvalidArmySetupReason.None || !IsWorshipPlunderMarch || GetCurrentGuardian() == RequiredGuardianType) return reason;
        reasonParameter = RequiredGuardianType;
        return InvalidArmySetupReason.ShrineInvalidGuardian;
    }

    public override void FillWithDefaults()
    {
        m_armySetupData.RemoveTroops();
        double target = GetTargetLootAmount(), gathered = 0;
        for (int tier = HIGHEST_TIER; tier > 0; tier--)
        {
            foreach (var attribute in s_marchDefaultsFillOrder)
            {
                // Once the target is covered or the march is full, the remaining rounds do
                // nothing, so lower tiers fill only what higher ones left open.
                if (gathered >= target || GetRemainingFreeAmount() < 1) continue;
                var troop = Data.TroopDataProvider.GetTroopId(attribute, tier);
                int amount = GetBestFitForTroop(troop, target - gathered, out double single, out _);
                m_armySetupData.SetTroopAmount(troop, amount);
                gathered += single * amount;
            }
        }
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override bool FillBestFit(UiTroopId troop, out bool marchSizeExceeds)
    {
        // The old amount has to go first, or the troop's own loot and places would count against
        // its new fit.
        m_armySetupData.RemoveTroop(troop);
        m_armySetupData.SetTroopAmount(troop, GetBestFitForTroop(troop, GetTargetLootAmount() - GetTotalLoot(), out _, out marchSizeExceeds));
        return GetCurrentTroopAmount(troop) > 0;
    }

    public override void ReduceTotalTroopsToFit() => ReduceToFit(s_troopsToRemoveFirst, s_troopRemovalOrder);

    protected virtual void InitializeInternalFarming()
    {
        if (Target.Type == WmEntityType.FarmingGround) SetUpWorship();
    }

    public virtual double GetTargetLootAmount() => Math.Max(0, TargetGround?.CurrentAmount ?? 0) + CAPACITY_PRECISION_BUFFER;

    /// <summary>0 for a troop that is not in the city or carries nothing.</summary>
    int GetBestFitForTroop(UiTroopId troop, double neededCapacity, out double singleTroopLootCapacity, out bool cappedByMarchSize)
    {
        cappedByMarchSize = false;
        singleTroopLootCapacity = m_statCalculator.GetSingleTroopLoot(troop, GuardianValues, Target.Type) * LootFactor;
        int available = GetMaxTroopAmount(troop), free = Math.Max(0, GetRemainingFreeAmount());
        // Leaving here also keeps the division below away from a capacity of zero.
        if (available < 1 || singleTroopLootCapacity <= float.Epsilon) return 0;
        // Rounded up, because part of a load still needs a whole troop: 1000.01 at 30 each gives
        // 34. A negative need, when the rest of the army carries enough, becomes 0.
        double needed = Math.Max(0, Math.Ceiling(neededCapacity / singleTroopLootCapacity));
        cappedByMarchSize = free < needed;
        // The smallest of need, room and stock wins: 50 needed, 40 places free and 70 in the city
        // give 40, with the flag set.
        return (int)Math.Min(needed, Math.Min(free, available));
    }
}
