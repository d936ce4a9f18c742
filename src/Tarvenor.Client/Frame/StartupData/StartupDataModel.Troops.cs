/*
 * Keeps troops in a list whose index is the troop id, and works out the highest tiers of troops
 * and of fortifications. IndexTroops rebuilds the list and then the tiers, which are counted from
 * it, so that order matters. March, trade and spy limits and the death factors are read straight
 * from m_staticData.
 */
namespace Tarvenor.Frame.StartupData;

/// <summary>Troops and fortifications, and what marches may do.</summary>
public sealed partial class StartupDataModel
{
    readonly List<Resp.TroopData> m_troopData = [];

    public int MaxTierTroops { get; private set; }
    public int MaxTierFortifications { get; private set; }

    /// <summary>
    /// Null for INVALID and for an id outside the list. An id in a gap gives an empty TroopData
    /// instead, so a result that is not null does not prove that the troop has data.
    /// </summary>
    public Resp.TroopData? GetTroopData(UiTroopId id) => id == UiTroopId.INVALID ? null : m_troopData.ElementAtOrDefault((int)id);
    /// <summary>By id: the first one is a placeholder for "no troop".</summary>
    public IReadOnlyList<Resp.TroopData> GetTroopData() => m_troopData;

    public int GetMaxMarchArmySize() => m_staticData.marchArmySize;
    public int GetMaxConcurrentMarchCount() => m_staticData.maximumMarchCount;
    public int GetMaxTravelDistance() => m_staticData.maximumTravelDistance;
    public int GetMaxMarchPresetCount() => m_staticData.marchPresetCount;
    public int GetMaxRallyParticipantCount() => m_staticData.maximumRallyParticipants;
    public double GetMarchSpeedToMapSpeedFactor() => m_staticData.marchSpeedToMapSpeedFactor;
    public float GetSpyMarchSpeed() => m_staticData.spyMarchSpeed;
    public float GetTradeMarchSpeed() => m_staticData.tradeMarchSpeed;
    public float GetTradeBaseFeePercent() => m_staticData.tradeBaseFee;
    public float GetBaseNecromancyPercentage() => m_staticData.necromancyPercentage;

    /// <summary>
    /// Elements other than these four give 0.
    /// </summary>
    public float GetElementalDeathFactor(UiGuardianElementalType element) => element switch
    {
        UiGuardianElementalType.Earth => m_staticData.earthDeathFactor,
        UiGuardianElementalType.Fire => m_staticData.fireDeathFactor,
        UiGuardianElementalType.Ice => m_staticData.iceDeathFactor,
        UiGuardianElementalType.Thunder => m_staticData.thunderDeathFactor,
        _ => 0,
    };

    /// <summary>A troop's id is its place in the list. A troop without data keeps its place empty.</summary>
    void IndexTroops()
    {
        var troops = UniqueTable(m_staticData.troopData, troop => (int)troop.id, troop => troop);
        m_troopData.Clear();
        // With data for ids 1 and 3 the list has four places, and 0 and 2 are empty. Without the
        // fillers, troop 3 would slip to index 1. With no data at all, the place for id 0 still
        // remains.
        for (int id = 0; id <= troops.Keys.DefaultIfEmpty().Max(); id++) m_troopData.Add(troops.GetValueOrDefault(id) ?? new());
        MaxTierTroops = HighestTier(troop => troop.troopType != Shr.TroopType.TroopType_FORTIFICATION);
        MaxTierFortifications = HighestTier(troop => troop.troopType == Shr.TroopType.TroopType_FORTIFICATION);
    }

    /// <summary>
    /// 0 if no troop passes the test, as Max would throw on an empty sequence.
    /// </summary>
    int HighestTier(Func<Resp.TroopData, bool> counts) => m_troopData.Where(counts).Select(troop => troop.tier).DefaultIfEmpty().Max();
}
