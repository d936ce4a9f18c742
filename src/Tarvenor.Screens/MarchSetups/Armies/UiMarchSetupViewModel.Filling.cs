using Tarvenor.Model.MarchSetups;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Filling and reducing the whole army.</summary>
public abstract partial class UiMarchSetupViewModel
{
    readonly Dictionary<UiTroopId, int> m_troopsSetupBuffer = new(10);

    /// <summary>Chooses the army that suits the target.</summary>
    public abstract void FillWithDefaults();
    /// <summary>Call this after the limit of the march may have fallen.</summary>
    public abstract void ReduceTotalTroopsToFit();

    /// <summary>Answers whether the march takes any of the troop.</summary>
    public virtual bool FillBestFit(UiTroopId troop, out bool marchSizeExceeds) => FillFullTroop(troop, out marchSizeExceeds);

    public void ApplyMarchPreset(int presetId)
    {
        if (presetId == AppliedPresetId) return;
        if (IsSetupEqualsPreset(presetId)) NotifyDirty(setToDefaultSetup: false, presetId);
        else if (Data.MarchPresetDataProvider.GetPresetArmySetup(presetId) is { } preset) ApplyArmySetup(preset, presetId);
    }

    /// <summary>Call this after troops came home. A chosen preset takes all of its troops that are there, until the player changes the army by hand.</summary>
    public void RefillPreset()
    {
        if (AppliedPreset is { } preset) ApplyArmySetup(preset, AppliedPresetId);
    }

    /// <summary>The player saved the army as this preset.</summary>
    public void ForceAppliedPresetId(int presetId)
    {
        if (presetId != AppliedPresetId) NotifyDirty(setToDefaultSetup: false, presetId);
    }

    /// <summary>A copy that `ApplyArmySetup` can bring back.</summary>
    public ArmySetupData GetArmySetup() => new(m_armySetupData);

    public void ApplyArmySetup(ArmySetupData armySetup, int appliedPresetId)
    {
        if (CanChangeGuardian)
        {
            bool canMarch = armySetup.HasGuardian && Data.GuardianDataProvider.IsGuardianStateValidForMarch(armySetup.GuardianId!);
            m_armySetupData.SetGuardian(canMarch ? armySetup.GuardianId! : "");
        }
        ApplyArmySetupWithLimitCheck(armySetup, GetMarchSizeLimit());
        NotifyDirty(setToDefaultSetup: false, appliedPresetId);
    }

    /// <param name="armySetup">May be the army itself. If the limit is short, its last troops stay at home.</param>
    protected void ApplyArmySetupWithLimitCheck(ArmySetupData armySetup, int marchSizeLimit)
    {
        armySetup.GetAllTroops(m_troopsSetupBuffer);
        m_armySetupData.RemoveTroops();
        foreach (var (troop, amount) in m_troopsSetupBuffer)
        {
            int taken = Math.Min(Math.Min(GetMaxTroopAmount(troop), amount), marchSizeLimit);
            if (taken < 1) continue;
            m_armySetupData.SetTroopAmount(troop, taken);
            marchSizeLimit -= taken;
        }
    }

    protected bool FillFullTroop(UiTroopId troop, out bool marchSizeExceeds)
    {
        m_armySetupData.RemoveTroop(troop);
        int amount = Math.Min(GetRemainingFreeAmount(), GetMaxTroopAmount(troop));
        marchSizeExceeds = amount < 1;
        if (!marchSizeExceeds) m_armySetupData.SetTroopAmount(troop, amount);
        return !marchSizeExceeds;
    }

    /// <summary>Takes the highest tiers first, and within each tier the troops in this order.</summary>
    protected void FillFullMarch(IReadOnlyList<UiTroopAttribute> fillPrio)
    {
        m_armySetupData.RemoveTroops();
        int remaining = GetMarchSizeLimit();
        for (int tier = HIGHEST_TIER; tier > 0; tier--)
        {
            foreach (var attribute in fillPrio)
            {
                var troop = Data.TroopDataProvider.GetTroopId(attribute, tier);
                int amount = Math.Min(remaining, GetMaxTroopAmount(troop));
                if (amount < 1) continue;
                m_armySetupData.SetTroopAmount(troop, amount);
                remaining -= amount;
            }
        }
    }

    /// <summary>Drops what exceeds the limit.</summary>
    protected void ReduceToFit(IReadOnlyList<UiTroopAttribute> groupsToRemoveAtFirst, IReadOnlyList<UiTroopAttribute> removePrio)
    {
        int excess = -GetRemainingFreeAmount();
        if (excess <= 0) return;
        RemoveTroops(excess, groupsToRemoveAtFirst, removePrio);
        NotifyEdited();
    }

    /// <summary>Drops the lowest tiers first.</summary>
    protected void RemoveTroops(int troopsToRemove, IReadOnlyList<UiTroopAttribute> groupsToRemoveAtFirst, IReadOnlyList<UiTroopAttribute> removePrio)
    {
        Remove(groupsToRemoveAtFirst, ref troopsToRemove);
        Remove(removePrio, ref troopsToRemove);
    }

    void Remove(IReadOnlyList<UiTroopAttribute> attributes, ref int troopsToRemove)
    {
        for (int tier = 1; tier <= HIGHEST_TIER; tier++)
        {
            foreach (var attribute in attributes)
            {
                var troop = Data.TroopDataProvider.GetTroopId(attribute, tier);
                int current = GetCurrentTroopAmount(troop), taken = Math.Min(troopsToRemove, current);
                if (taken > 0) m_armySetupData.SetTroopAmount(troop, current - taken);
                troopsToRemove -= taken;
            }
        }
    }
}
