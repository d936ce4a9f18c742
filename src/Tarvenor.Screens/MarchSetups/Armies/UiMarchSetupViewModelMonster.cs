/*
 * Suggests an army whose power, guardian included, reaches the power recommended for the monster's
 * level, and gives a hint when the chosen army falls short. FillWithDefaults and FillBestFit both
 * rely on GetBestFitForTroop, which turns the power still missing into a number of troops within
 * stock and free room.
 */
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>A hunt. The suggested army is just strong enough for the beast.</summary>
public sealed class UiMarchSetupViewModelMonster : UiMarchSetupViewModel
{
    static readonly UiTroopAttribute[] s_marchDefaultsFillOrder = [Plunderer, Cavalry, Infantry, Ranged, Undead, Siege];
    static readonly UiTroopAttribute[] s_troopRemovalOrder = [Siege, Undead, Ranged, Infantry, Cavalry, Plunderer];

    public override UiMarchSetupType MarchSetupType => UiMarchSetupType.Monster;
    public override bool IsHostileMarch => false;
    public override bool IsStaminaRequired => true;

    public override int GetStaminaCosts() => TargetMonster is { } monster ? Data.MonsterDataProvider.GetAttackStaminaCosts(monster) : 0;

    public override string GetMarchNotRecommendedHintText() =>
        GetMarchPower() < GetTargetPower() ? UiTextTools.Localize("base.setuparmy.march_not_recommended_monsterpower") : "";

    public long GetTargetPower() => Data.MonsterDataProvider.GetRecommendedMarchPowerForMonster(TargetMonster?.Level ?? 0);

    public long GetMarchPower()
    {
        long power = GetGuardianPower();
        // The cast comes before the multiplication, so the product is computed in 64 bits and a
        // large army does not overflow an int.
        foreach (var troop in m_armySetupData.GetAllTroopTypes()) power += (long)Data.TroopDataProvider.GetPower(troop) * GetCurrentTroopAmount(troop);
        return power;
    }

    /// <summary>Takes the strongest troops first. A guardian who needs no help gets one troop of the lowest tier, because
    /// no march goes without troops.</summary>
    public override void FillWithDefaults()
    {
        m_armySetupData.RemoveTroops();
        long target = GetTargetPower(), guardian = GetGuardianPower(), power = guardian;
        for (int step = HIGHEST_TIER; step > 0; step--)
        {
            // A guardian below the target makes the tiers run from the highest down. If the
            // guardian alone is enough, the order turns round: the first step, HIGHEST_TIER, gives
            // tier 1. The test uses the guardian's fixed power, not the growing sum, so the
            // direction cannot flip midway.
            int tier = guardian < target ? step : HIGHEST_TIER + 1 - step;
            foreach (var attribute in s_marchDefaultsFillOrder)
            {
                // && binds before ||, so a covered target ends the filling only once the army has
                // a troop, while a full march ends it in either case.
                if (power >= target && HasAnyTroop || GetRemainingFreeAmount() < 1) continue;
                var troop = Data.TroopDataProvider.GetTroopId(attribute, tier);
                int amount = GetBestFitForTroop(troop, power, out bool capped);
                if (capped) TriggerMarchSizeExceedTry();
                m_armySetupData.SetTroopAmount(troop, amount);
                power += (long)Data.TroopDataProvider.GetPower(troop) * amount;
            }
        }
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override bool FillBestFit(UiTroopId troop, out bool marchSizeExceeds)
    {
        // Taken out first, so that GetMarchPower and the free room describe the rest of the army.
        m_armySetupData.RemoveTroop(troop);
        m_armySetupData.SetTroopAmount(troop, GetBestFitForTroop(troop, GetMarchPower(), out marchSizeExceeds));
        return GetCurrentTroopAmount(troop) > 0;
    }

    public override void ReduceTotalTroopsToFit() => ReduceToFit([], s_troopRemovalOrder);

    /// <summary>0 for a troop that is not in the city or has no power.</summary>
    int GetBestFitForTroop(UiTroopId troop, long currentPower, out bool cappedByMarchSize)
    {
        cappedByMarchSize = false;
        int single = Data.TroopDataProvider.GetPower(troop), available = GetMaxTroopAmount(troop), free = Math.Max(0, GetRemainingFreeAmount());
        if (available < 1 || single < 1) return 0;
        long missing = GetTargetPower() - currentPower;
        // With no power missing, an empty army still gets one troop if there is room, and an army
        // that has troops gets none.
        if (missing <= 0) return HasAnyTroop ? 0 : Math.Min(1, free);
        // Integer division that rounds up: 1000 missing at 300 each gives (1000 + 299) / 300 = 4.
        long needed = (missing + single - 1) / single;
        cappedByMarchSize = free < needed;
        return (int)Math.Min(needed, Math.Min(free, available));
    }

    long GetGuardianPower() => m_armySetupData.HasGuardian ? Data.GuardianDataProvider.GetPower(GetCurrentGuardian()) : 0;
}
