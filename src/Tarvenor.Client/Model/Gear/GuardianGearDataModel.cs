using Tarvenor.Frame;
using Tarvenor.Frame.StartupData;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Response.GuardianGearState;

namespace Tarvenor.Model.Gear;

/// <summary>The crafting plans, the running crafting tasks, the gear that each guardian wears, and the inventory of gear that nobody wears.
/// The lists that it hands out are its own and change with it.</summary>
public sealed class GuardianGearDataModel : TvModel
{
    readonly Dictionary<long, List<GuardianGear>> m_equippedGear = [];
    readonly List<GuardianGear> m_unequippedGear = [];
    readonly Dictionary<UiGuardianGearSlot, int> m_slotUnlockLevels = [];
    Dictionary<string, GuardianGearDefinitionData> m_gearDefinitionById = [];
    Dictionary<UiGuardianGearSlot, GuardianGearDefinitionData[]> m_gearBySlot = [];
    GuardianGearDefinitionData[] m_gearDefinitions = [];
    GuardianGearCraftingProgressData[] m_craftingProgressData = [];

    [Inject] public GuardianGearDataModelChangedSignal ModelChangedSignal { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }

    public int InventoryCap { get; private set; }
    /// <summary>True once the server has sent the whole inventory. An empty inventory does not count as sent.</summary>
    public bool IsUnequippedGearInitialized { get; private set; }
    /// <summary>True once a screen has asked for the inventory. From then on it is fetched again after each reload of the player's state.</summary>
    public bool IsUnequippedGearWanted { get; set; }

    /// <summary>Hidden plans are left out. An empty list changes nothing.</summary>
    public void InitializeStaticData(List<Resp.GuardianGearDefinition> definitions, int inventoryCap, List<Resp.GuardianGearSlotUnlockLevel> slotUnlockLevels)
    {
        if (definitions.Count == 0) return;
        m_gearDefinitions =
        [
            .. definitions.Where(definition => definition.craftingPlanVisible).DistinctBy(definition => definition.gearId)
                .Select(definition => new GuardianGearDefinitionData(definition, StartupDataModel.GetResourceRarity)),
        ];
        m_gearDefinitionById = m_gearDefinitions.ToDictionary(definition => definition.Id);
        m_gearBySlot = m_gearDefinitions.GroupBy(definition => definition.Slot).ToDictionary(slot => slot.Key, slot => slot.ToArray());
        foreach (var unlock in slotUnlockLevels) m_slotUnlockLevels[UiEnumHelper.Convert(unlock.slot)] = unlock.level;
        InventoryCap = inventoryCap;
        IsUnequippedGearInitialized = false;
        ModelChangedSignal.Dispatch();
    }

    public void UpdateCraftingProgress(Resp.CraftingProgressItemList? list)
    {
        m_craftingProgressData = list is { isEmpty: false } ? [.. list.craftingProgressItem.Select(item => new GuardianGearCraftingProgressData(item))] : [];
        if (list != null) RecycleResponseObject(list);
        ModelChangedSignal.Dispatch();
    }

    /// <summary>Also forgets the inventory: the start-up data does not contain it, and an answer or push that changed it may have been lost.</summary>
    public void InitializeOnStartupWithEquippedGear(Resp.GuardianGearList? list)
    {
        m_equippedGear.Clear();
        m_unequippedGear.Clear();
        IsUnequippedGearInitialized = false;
        if (list is not { isEmpty: false }) return;
        foreach (var gear in list.gear) EquippedOn(gear.guardianId).Add(new(gear));
    }

    public void SetUnequippedGearList(Resp.GuardianGearList list)
    {
        m_unequippedGear.Clear();
        m_unequippedGear.AddRange(list.gear.Select(gear => new GuardianGear(gear)));
        IsUnequippedGearInitialized = true;
        RecycleResponseObject(list);
        ModelChangedSignal.Dispatch();
    }

    /// <summary>Adds or replaces a piece, moving it between the inventory and its guardian. A bound piece that is neither worn nor unworn is ignored.</summary>
    public void UpdateGear(Resp.GuardianGear gear)
    {
        bool isInInventory = gear.guardianId == 0 || gear.state == GuardianGearState_NOT_EQUIPPED;
        if (!isInInventory && gear.state != GuardianGearState_EQUIPPED) return;
        Remove(isInInventory ? m_equippedGear.GetValueOrDefault(gear.guardianId) : m_unequippedGear, gear.uniqueId);

        var list = isInInventory ? m_unequippedGear : EquippedOn(gear.guardianId);
        int index = list.FindIndex(held => held.UniqueId == gear.uniqueId);
        if (index < 0) list.Add(new(gear));
        else list[index] = new(gear);
        ModelChangedSignal.Dispatch();
        RecycleResponseObject(gear);
    }

    public void DeleteGear(Resp.GuardianGear gear)
    {
        var list = gear.state == GuardianGearState_EQUIPPED ? m_equippedGear.GetValueOrDefault(gear.guardianId) : m_unequippedGear;
        if (!Remove(list, gear.uniqueId)) return;
        RecycleResponseObject(gear);
        ModelChangedSignal.Dispatch();
    }

    public GuardianGearDefinitionData? GetGearDefinition(string gearId) => m_gearDefinitionById.GetValueOrDefault(gearId);
    public IReadOnlyList<GuardianGearDefinitionData> GetAllGearDefinitions() => m_gearDefinitions;
    public IReadOnlyList<GuardianGearDefinitionData> GetGearDefinitionsForSlot(UiGuardianGearSlot slot) => m_gearBySlot.GetValueOrDefault(slot, []);
    public IReadOnlyList<GuardianGearCraftingProgressData> GetCraftingProgressList() => m_craftingProgressData;
    public IReadOnlyList<GuardianGear> GetEquippedGear(long guardianId) =>
        m_equippedGear.TryGetValue(guardianId, out var worn) ? worn : Array.Empty<GuardianGear>();
    public IEnumerable<GuardianGear> GetAllEquippedGear() => m_equippedGear.Values.SelectMany(worn => worn);
    public IReadOnlyList<GuardianGear> GetUnequippedGear() => m_unequippedGear;
    /// <summary>The guardian level that unlocks each slot.</summary>
    public IReadOnlyDictionary<UiGuardianGearSlot, int> GetSlotUnlockLevels() => m_slotUnlockLevels;

    List<GuardianGear> EquippedOn(long guardianId) => m_equippedGear.TryGetValue(guardianId, out var worn) ? worn : m_equippedGear[guardianId] = [];

    static bool Remove(List<GuardianGear>? list, long uniqueId) => list?.RemoveAll(held => held.UniqueId == uniqueId) > 0;
}
