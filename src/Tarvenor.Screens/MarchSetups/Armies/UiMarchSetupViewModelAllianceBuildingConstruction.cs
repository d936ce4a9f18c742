/*
 * Sizes and fills the army for a march to an alliance building. The room left in the building caps
 * the march, the fill order says which troop types are offered that room first, and the remove
 * order is its exact reverse. Building is looked up anew from Target on each access and is null
 * when the target is not found. Subclasses keep these rules and swap the march type, the
 * hostility, the shown stats or the work speed modifier.
 */
using Tarvenor.Model.AllianceBuildings;
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that work on a building of the alliance, as many as it has room for.</summary>
public class UiMarchSetupViewModelAllianceBuildingConstruction : UiMarchSetupViewModel
{
    static readonly UiTroopStat[] s_relevantTroopStats = [UiTroopStat.BattleDamage, UiTroopStat.Defense, UiTroopStat.ConstructionPoints];

    static readonly UiTroopAttribute[] s_marchDefaultsFillOrder = [Infantry, Undead, Cavalry, Plunderer, Ranged, Siege];
    static readonly UiTroopAttribute[] s_marchDefaultRemoveOrder = [Siege, Ranged, Plunderer, Cavalry, Undead, Infantry];
    static readonly UiTroopAttribute[] s_troopsToRemoveFirst = [Siege];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.AllianceBuildingConstruction;
    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => s_relevantTroopStats;
    public override bool IsHostileMarch => false;
    /// <summary>One guardian is enough for a building.</summary>
    public override bool IsGuardianAllowed => Building?.Info is { GuardianCount: 0 };
    protected override string GetMarchInfoToolTipKeyPostfix => "ALLIANCE_RESOURCE";
    protected virtual UiModifierTarget WorkSpeed => UiModifierTarget.AbConstructionSpeed;

    AllianceBuildingFullData? Building => Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(Target.Id) is { } info
        ? Data.AllianceBuildingsDataProvider.GetBuildingFullData(info) : null;

    /// <summary>Here a guardian does not make the march larger.</summary>
    public override int GetMarchSizeLimit()
    {
        // Without a building there is no room, so IsArmySetupValidForMarch reports
        // NoMarchCapacityLeft.
        if (Building is not { Info: { } info } building) return 0;
        long capacity = Data.ModifierDataProvider.ApplyModifiersLong(building.LevelData.MaxTroopsCapacity, UiModifierTarget.AbBuildingCapacity);
        // Troops on the way use up room too: a capacity of 1000 with 600 inside and 300 marching
        // leaves 100. An overfull building gives 0, not a negative limit.
        return (int)Math.Max(0, Math.Min(Data.MarchDataProvider.GetMaxMarchArmySize(), capacity - info.CurrentTroopCapacity - info.MarchingTroopCapacity));
    }

    public override InvalidArmySetupReason IsArmySetupValidForMarch(out string? reasonParameter)
    {
        var reason = base.IsArmySetupValidForMarch(out reasonParameter);
        // A limit of 0 outranks any reason the base check found.
        return GetMarchSizeLimit() == 0 ? InvalidArmySetupReason.NoMarchCapacityLeft : reason;
    }

    public override void FillWithDefaults()
    {
        FillFullMarch(s_marchDefaultsFillOrder);
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override void ReduceTotalTroopsToFit() => ReduceToFit(s_troopsToRemoveFirst, s_marchDefaultRemoveOrder);

    protected override float Boost(UiTroopStat stat, float total) =>
        stat == UiTroopStat.ConstructionPoints ? (float)Data.ModifierDataProvider.ApplyModifiersDouble(total, WorkSpeed) : base.Boost(stat, total);
}
