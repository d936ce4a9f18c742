using Tarvenor.Rules;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Hospitals;

/// <summary>The player's choice of troops to heal, with its totals. The hospital panel and its rows share one instance.</summary>
public sealed class UiHospitalViewModel
{
    /// <summary>The order in which the suggested choice takes the troops of one tier.</summary>
    static readonly UiTroopAttribute[] s_fillOrder =
        [UiTroopAttribute.Ranged, UiTroopAttribute.Cavalry, UiTroopAttribute.Plunderer, UiTroopAttribute.Infantry, UiTroopAttribute.Siege];

    readonly Dictionary<UiTroopId, int> m_currentTroopAmounts = [];
    readonly List<Resp.Troop> m_troopBuffer = [];
    long m_currentHealingFoodCost, m_currentHealingGoldCost, m_currentHealingTime;
    int m_currentTotalTroopAmount;

    [Inject] public IUiLogicData Data { get; set; }

    /// <summary>Raised after every change of the choice.</summary>
    public event Action? OnDataChanged;

    ITroopHospitalProvider Hospital => Data.TroopHospitalProvider;

    public IReadOnlyDictionary<UiTroopId, int> GetAllTroops() => m_currentTroopAmounts;
    public int GetCurrentTroopAmount(UiTroopId type) => m_currentTroopAmounts.GetValueOrDefault(type);
    public int GetMaxTroopAmount(UiTroopId type) => Hospital.GetInHospitalAmount(type);
    public int GetCapacity() => Data.BuildingDataProvider.GetTotalHospitalCapacity();
    public float GetSingleHealingCost(UiTroopId type, UiResourceType resource) => Hospital.GetHealingCost(type, resource);
    public float GetSingleHealingDuration(UiTroopId type) => Hospital.GetHealingDuration(type);
    public int GetTotalHealingFoodCost() => (int)Math.Min(m_currentHealingFoodCost, int.MaxValue);
    public int GetTotalHealingGoldCost() => (int)Math.Min(m_currentHealingGoldCost, int.MaxValue);
    public int GetTotalHealingTime() => HasAnyTroop() ? TroopWork.WholeHealingSeconds(m_currentHealingTime) : 0;
    public int GetCurrentTotalTroopAmount() => m_currentTotalTroopAmount;
    public bool HasAnyTroop() => m_currentTotalTroopAmount > 0;

    public void Initialize() => Reset();

    /// <summary>Empties the choice without raising the event.</summary>
    public void Reset()
    {
        m_currentTroopAmounts.Clear();
        CalculateTotalCostsAndDuration();
    }

    public void NotifyDirty()
    {
        CalculateTotalCostsAndDuration();
        OnDataChanged?.Invoke();
    }

    /// <summary>Chooses as many troops as the stocks pay for, from the highest tier down, and stops at the first kind that cannot be paid in full.</summary>
    public void FillInitialAffordableSetup()
    {
        m_currentTroopAmounts.Clear();
        long food = (long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Food);
        long gold = (long)Data.CityResourcesDataProvider.GetValue(UiResourceType.Gold);
        foreach (var type in FillOrder())
        {
            int wounded = GetMaxTroopAmount(type);
            int amount = Math.Min(Affordable(type, UiResourceType.Food, food, wounded), Affordable(type, UiResourceType.Gold, gold, wounded));
            Store(type, amount);
            if (amount < wounded) break;
            food -= Hospital.GetHealingCost(type, UiResourceType.Food, amount);
            gold -= Hospital.GetHealingCost(type, UiResourceType.Gold, amount);
        }
        NotifyDirty();
    }

    /// <summary>Chooses all the wounded, whether they can be paid for or not.</summary>
    public void FillWithAllTroops()
    {
        m_currentTroopAmounts.Clear();
        Hospital.GetTroopsInHospital(m_troopBuffer);
        foreach (var troop in m_troopBuffer) Store(UiEnumHelper.Convert(troop.troopId), troop.inHospitalAmount);
        NotifyDirty();
    }

    public void RemoveAllTroops()
    {
        if (m_currentTroopAmounts.Count == 0) return;
        m_currentTroopAmounts.Clear();
        NotifyDirty();
    }

    /// <summary>Cuts the choice down to what still lies in the hospital. The totals are recomputed in any case, because a modifier may have changed.</summary>
    public void ReduceTotalTroopsToFit()
    {
        UiTroopId[] tooMany = [.. m_currentTroopAmounts.Keys.Where(type => GetCurrentTroopAmount(type) > GetMaxTroopAmount(type))];
        foreach (var type in tooMany) Store(type, GetMaxTroopAmount(type));
        if (tooMany.Length > 0) NotifyDirty();
        else CalculateTotalCostsAndDuration();
    }

    /// <summary>Returns the amount that is chosen afterwards, which is at most the number of wounded.</summary>
    public int SetCurrentTroopAmount(UiTroopId type, int amount)
    {
        amount = Math.Clamp(amount, 0, GetMaxTroopAmount(type));
        if (amount == GetCurrentTroopAmount(type)) return amount;
        Store(type, amount);
        NotifyDirty();
        return amount;
    }

    public bool AddOneTroop(UiTroopId type) => Step(type, 1);
    public bool RemoveOneTroop(UiTroopId type) => Step(type, -1);

    bool Step(UiTroopId type, int step)
    {
        int before = GetCurrentTroopAmount(type);
        return SetCurrentTroopAmount(type, before + step) != before;
    }

    IEnumerable<UiTroopId> FillOrder() =>
        from tier in Enumerable.Range(1, Data.TroopDataProvider.GetMaxTierTroops()).Reverse()
        from attribute in s_fillOrder
        select Data.TroopDataProvider.GetTroopId(attribute, tier);

    /// <summary>A resource that the healing does not need sets no limit.</summary>
    int Affordable(UiTroopId type, UiResourceType resource, long budget, int wounded)
    {
        float unit = GetSingleHealingCost(type, resource);
        return unit > 0 ? (int)Math.Clamp(GameRound.Down(budget / (double)unit), 0, wounded) : wounded;
    }

    void Store(UiTroopId type, int amount)
    {
        if (amount > 0) m_currentTroopAmounts[type] = amount;
        else m_currentTroopAmounts.Remove(type);
    }

    void CalculateTotalCostsAndDuration()
    {
        m_currentHealingFoodCost = m_currentHealingGoldCost = m_currentHealingTime = m_currentTotalTroopAmount = 0;
        foreach (var (type, amount) in m_currentTroopAmounts)
        {
            m_currentHealingFoodCost += Hospital.GetHealingCost(type, UiResourceType.Food, amount);
            m_currentHealingGoldCost += Hospital.GetHealingCost(type, UiResourceType.Gold, amount);
            m_currentHealingTime += Hospital.GetHealingSeconds(type, amount);
            m_currentTotalTroopAmount += amount;
        }
    }
}
