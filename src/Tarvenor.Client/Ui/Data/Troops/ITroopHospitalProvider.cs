namespace Tarvenor.Ui.Data.Troops;

/// The wounded, and how far their healing is. All that are being healed count as one healing.
public interface ITroopHospitalProvider
{
    int GetInHospitalAmount(UiTroopId type);
    /// Of one.
    float GetHealingCost(UiTroopId type, UiResourceType resourceType);
    /// Seconds for one.
    float GetHealingDuration(UiTroopId type);
    /// The cost of several troops of one kind, exactly as the server computes it.
    int GetHealingCost(UiTroopId type, UiResourceType resourceType, int amount);
    /// Their share of a healing's duration, exactly as the server computes it.
    int GetHealingSeconds(UiTroopId type, int amount);
    long GetRemainingHealingTime();
    /// 0..1
    float GetHealingProgress();
    /// On the server's clock; -1 without a healing.
    long GetHealingFinishedTime();
    void GetTroopsInHospital(List<Resp.Troop> outList);
    int GetTotalTroopAmountInHospital();
    int GetTotalTroopAmountInHospital(IReadOnlyList<Resp.Troop> troops);
    int GetTotalTroopAmountHealing();
    int GetTotalTroopAmountHealing(IReadOnlyList<Resp.Troop> troops);
    /// Beds taken by those who wait and those who are being healed.
    int GetUsedCapacity();
    void GetHospitalState(out bool hasTroopsToHeal, out bool hasTroopsInHealingProgress);
    bool HasAnyInjuredTroopOfTier(int tier);
    void GetSortedTroopTypes(List<STroopType> dst, int tier);
}
