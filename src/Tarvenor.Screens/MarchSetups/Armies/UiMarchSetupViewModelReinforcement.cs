using Tarvenor.Ui.Data.Marches;
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Troops that help to defend an ally's city, as many as it has room for.</summary>
public sealed class UiMarchSetupViewModelReinforcement : UiMarchSetupViewModel
{
    static readonly UiTroopAttribute[] s_marchDefaultsFillOrder = [Infantry, Undead, Cavalry, Plunderer, Ranged];
    static readonly UiTroopAttribute[] s_troopRemovalOrder = [Ranged, Plunderer, Cavalry, Undead, Infantry];
    static readonly UiTroopAttribute[] s_troopsToRemoveFirst = [Siege];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.Reinforcement;
    public override bool IsHostileMarch => false;
    public override bool IsGuardianAllowed => false;
    /// <summary>The map may be showing another place.</summary>
    public override bool IsTargetGone => false;

    public override int GetMarchSizeLimit() => Math.Clamp(
        Data.ReinforcementsDataProvider.GetOpenReinforcementCapacityForPlayer(SelectionModel.ReinforcementsSelectionData.PlayerId), 0,
            base.GetMarchSizeLimit());

    public override MarchTargetData GetMarchTargetData()
    {
        if (!SelectionModel.ReinforcementsSelectionData.IsValid) return base.GetMarchTargetData();
        var target = new MarchTargetData(WmEntityType.City);
        target.Fill(SelectionModel.ReinforcementsSelectionData);
        return target;
    }

    public override void FillWithDefaults()
    {
        FillFullMarch(s_marchDefaultsFillOrder);
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override void ReduceTotalTroopsToFit() => ReduceToFit(s_troopsToRemoveFirst, s_troopRemovalOrder);

    /// <summary>The ally may have been chosen in a list, while nothing is selected on the map.</summary>
    protected override MarchTarget FindTarget() => SelectionModel.ReinforcementsSelectionData is { IsValid: true } ally
        ? new(WmEntityType.City, ally.CityId, ally.CityPosition) : base.FindTarget();
}
