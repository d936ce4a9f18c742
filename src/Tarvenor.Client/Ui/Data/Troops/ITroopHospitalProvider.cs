namespace Tarvenor.Ui.Data.Troops;

/// <summary>The wounded, and how far their healing is. All that are being healed count as one healing.</summary>
public interface ITroopHospitalProvider
{
    int GetInHospitalAmount(UiTroopId type);
    /// <summary>Of one.</summary>
    float GetHealingCost(UiTroopId type, UiResourceType resourceType);
    /// <summary>Seconds for one.</summary>
    float GetHealingDuration(UiTroopId type);
    /// <summary>The cost of several troops of one kind, exactly as the server computes it.</summary>
    int GetHealingCost(UiTroopId type, UiResourceType resourceType, int amount);
    /// <summary>Their share of a healing's duration, exactly as the server computes it.</summary>
    int GetHealingSeconds(UiTroopId type, int amount);
    long GetRemainingHealingTime();
    /// <summary>0..1</summary>
    float GetHealingProgress();
    /// <summary>On the server's clock; -1 without a healing.</summary>
    long GetHealingFinishedTime();
    void GetTroopsInHospital(List<Resp.Troop> outList);
    int GetTotalTroopAmountInHospital();
    int GetTotalTroopAmountInHospital(IReadOnlyList<Resp.Troop> troops);
    int GetTotalTroopAmountHealing();
    int GetTotalTroopAmountHealing(IReadOnlyList<Resp.Troop> troops);
    /// <summary>Beds taken by those who wait and those who are being healed.</summary>
    int GetUsedCapacity();
    void GetHospitalState(out bool hasTroopsToHeal, out bool hasTroopsInHealingProgress);
    bool HasAnyInjuredTroopOfTier(int tier);
    void GetSortedTroopTypes(List<STroopType> dst, int tier);
}
