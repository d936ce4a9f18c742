/*
 * Sets up the army for a march on a city or a farming ground, where the type of the target decides
 * both hostility and tooltip. The removal order is the exact reverse of the fill order, so the
 * types that are filled first are the last in line to be taken out.
 */
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>An attack on a city, or on whoever holds a farming ground.</summary>
public class UiMarchSetupViewModelAttack : UiMarchSetupViewModel
{
    static readonly UiTroopAttribute[] s_marchDefaultsFillOrder = [Infantry, Undead, Cavalry, Plunderer, Ranged, Siege];
    static readonly UiTroopAttribute[] s_troopRemovalOrder = [Siege, Ranged, Plunderer, Cavalry, Undead, Infantry];
    static readonly UiTroopStat[] s_relevantTroopStats = [UiTroopStat.Defense, UiTroopStat.BattleDamage, UiTroopStat.SiegeDamage, UiTroopStat.Loot];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.Attack;
    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => s_relevantTroopStats;
    /// <summary>
    /// A city is hostile unless an ally owns it. A farming ground is hostile only while an enemy
    /// occupies it, so a ground that is not found counts as peaceful.
    /// </summary>
    public override bool IsHostileMarch => !TargetIsFarmingGround ? !Data.CityDataProvider.IsAlly(TargetCity)
        : TargetGround is { } ground && Data.FarmingGroundDataProvider.IsOccupiedByEnemy(ground);
    protected override string GetMarchInfoToolTipKeyPostfix => TargetIsFarmingGround ? "FARMINGGROUND" : "CITY";

    bool TargetIsFarmingGround => Target.Type == WmEntityType.FarmingGround;

    public override void Initialize()
    {
        base.Initialize();
        SetUpWorship();
    }

    public override void FillWithDefaults()
    {
        FillFullMarch(s_marchDefaultsFillOrder);
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override void ReduceTotalTroopsToFit() => ReduceToFit([], s_troopRemovalOrder);
}
