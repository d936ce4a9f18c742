/*
 * Changes the army in m_armySetupData one troop at a time, and swaps its guardian. Added troops
 * are held to two ceilings: the stock in the city and the room left under the march limit, which
 * itself depends on the guardian. Edits by hand end in NotifyEdited, which drops the preset mark
 * and informs the listeners. ReduceCurrentAmountsToFitMaxAmounts and GuardianDataChanged adapt the
 * army to changes from outside and notify only if they altered something.
 */
using Tarvenor.Ui.Data.Troops;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>Choosing single troops and the guardian.</summary>
public abstract partial class UiMarchSetupViewModel
{
    /// <summary>
    /// Working space of GetTroopsAmountOfTier, reused between calls; its content has no meaning
    /// outside that method.
    /// </summary>
    readonly List<STroopType> m_troopTypesBuffer = [];

    /// <summary>
    /// Negative when the limit has fallen below the army: a limit of 100 with 120 troops chosen
    /// gives -20, which ReduceToFit turns into 20 troops to drop.
    /// </summary>
    public int GetRemainingFreeAmount() => GetMarchSizeLimit() - GetCurrentMarchSize();
    /// <summary>How many of them are in the city.</summary>
    public int GetMaxTroopAmount(UiTroopId troop) => Data.TroopDataProvider.GetAmountInCity(troop);
    public int GetCurrentTroopAmount(UiTroopId troop) => m_armySetupData.GetTroopAmount(troop);
    public bool HasAnyTroop => m_armySetupData.HasAnyTroop;
    public bool IsEmptySetup => m_armySetupData.IsEmptySetup;

    public bool HasAnyTroopAvailable()
    {
        for (int tier = 1; tier <= HIGHEST_TIER; tier++)
            if (HasTroopsOfTier(tier)) return true;
        return false;
    }

    public bool HasTroopsOfTier(int tier) => Data.TroopDataProvider.HasAnyTroopOfTierInCity(tier);

    public void GetTroopsAmountOfTier(int tier, out int selectedAmount, out int totalAmount)
    {
        (selectedAmount, totalAmount) = (0, 0);
        Data.TroopDataProvider.GetTroopTypes(m_troopTypesBuffer, tier, excludeFortifications: true);
        foreach (var troop in m_troopTypesBuffer)
        {
            selectedAmount += GetCurrentTroopAmount(troop.m_type);
            totalAmount += GetMaxTroopAmount(troop.m_type);
        }
    }

    public void GetAllTroops(Dictionary<UiTroopId, int> buffer) => m_armySetupData.GetAllTroops(buffer);
    public void GetAllTroops(Dictionary<Shr.TroopId, int> buffer) => m_armySetupData.GetAllTroops(buffer);

    /// <summary>Returns the amount that the march takes.</summary>
    public int SetCurrentTroopAmount(UiTroopId troop, int amount)
    {
        int current = GetCurrentTroopAmount(troop);
        // Leaving here without a notification keeps the mark of an applied preset when nothing
        // changes.
        if (amount == current) return current;
        // With 30 chosen, room for 20 more and 80 in the city, a request for 70 yields 50.
        // Negative room counts as 0, so an army above its limit can keep or lower this amount but
        // not raise it.
        int allowed = Math.Max(0, Math.Min(GetMaxTroopAmount(troop), Math.Min(current + Math.Max(0, GetRemainingFreeAmount()), amount)));
        if (allowed != current)
        {
            m_armySetupData.SetTroopAmount(troop, allowed);
            NotifyEdited();
        }
        if (allowed < amount) TriggerMarchSizeExceedTry();
        return allowed;
    }

    public bool AddOneTroop(UiTroopId troop)
    {
        int current = GetCurrentTroopAmount(troop);
        // The stock is checked before the room, so running out of troops in the city fails
        // silently, and only a full march raises the event.
        if (current >= GetMaxTroopAmount(troop)) return false;
        if (GetRemainingFreeAmount() < 1)
        {
            TriggerMarchSizeExceedTry();
            return false;
        }
        return SetByHand(troop, current + 1);
    }

    public bool RemoveOneTroop(UiTroopId troop) => GetCurrentTroopAmount(troop) is > 0 and var current && SetByHand(troop, current - 1);

    /// <summary>Takes as many of the troop as the target needs, or none if that many were chosen already.</summary>
    public bool SwitchTroopBestFitOrNull(UiTroopId troop)
    {
        int before = GetCurrentTroopAmount(troop);
        // FillBestFit has already written its result into the army, which is why the old amount
        // was read first. If the best fit is 40, a choice of 10 becomes 40, and a choice of 40
        // becomes 0.
        if (FillBestFit(troop, out bool exceeds)) return SetByHand(troop, GetCurrentTroopAmount(troop) is var now && now == before ? 0 : now);
        // A failed fill may have removed the troop already, as FillFullTroop does before it
        // measures the room, so the old amount is put back.
        m_armySetupData.SetTroopAmount(troop, before);
        if (exceeds) TriggerMarchSizeExceedTry();
        return false;
    }

    /// <summary>The guardian stays.</summary>
    public void RemoveAllTroops()
    {
        if (!HasAnyTroop) return;
        m_armySetupData.RemoveTroops();
        NotifyEdited();
    }

    /// <summary>Call this after the troops in the city changed.</summary>
    public void ReduceCurrentAmountsToFitMaxAmounts()
    {
        bool changed = false;
        var types = m_armySetupData.GetAllTroopTypes();
        // Runs backwards so that the indexes still to come stay valid if setting an amount to 0
        // takes a type out of the list.
        for (int i = types.Count - 1; i >= 0; i--)
        {
            if (GetCurrentTroopAmount(types[i]) <= GetMaxTroopAmount(types[i])) continue;
            m_armySetupData.SetTroopAmount(types[i], GetMaxTroopAmount(types[i]));
            changed = true;
        }
        if (changed) NotifyEdited();
    }

    /// <param name="guardianId">A kind, or an empty text for nobody.</param>
    public void SetCurrentGuardian(string guardianId)
    {
        if (guardianId == GetCurrentGuardian()) return;
        if (!IsGuardianAllowed) m_armySetupData.RemoveGuardian();
        if (!CanChangeGuardian) return;
        m_armySetupData.SetGuardian(guardianId);
        // The limit is computed from the guardian, so it can be checked only after the swap.
        // Passing the army as its own source works because its troops are copied to a buffer
        // before they are removed.
        if (GetRemainingFreeAmount() <= 0) ApplyArmySetupWithLimitCheck(m_armySetupData, GetMarchSizeLimit());
        NotifyEdited();
    }

    /// <summary>Leaves a guardian at home who can no longer march.</summary>
    public void GuardianDataChanged()
    {
        if (!CanChangeGuardian || !m_armySetupData.HasGuardian || Data.GuardianDataProvider.IsGuardianStateValidForMarch(GetCurrentGuardian())) return;
        m_armySetupData.RemoveGuardian();
        NotifyEdited();
    }

    /// <summary>
    /// The id -1 stands for no preset, so a later RefillPreset does not overwrite what the player
    /// chose by hand.
    /// </summary>
    protected void NotifyEdited() => NotifyDirty(setToDefaultSetup: false, appliedPresetId: -1);

    bool SetByHand(UiTroopId troop, int amount)
    {
        m_armySetupData.SetTroopAmount(troop, amount);
        NotifyEdited();
        return true;
    }
}
