using Tarvenor.Core;
using Tarvenor.Frame;

namespace Tarvenor.Model.Gear;

/// What can be forged, what is being forged, and what the guardians wear.
public sealed class GuardianGearDataModel : TvModel
{
    readonly ProtobufDictionary<long, Resp.CraftingProgressItem> m_craftingProgress;
    readonly Dictionary<long, List<Resp.GuardianGear>> m_equippedGear = [];
    Dictionary<string, Resp.GuardianGearDefinition> m_gearDefinitionById = [];

    public GuardianGearDataModel() => m_craftingProgress = new(this);

    [Inject] public GuardianGearDataModelChangedSignal ModelChangedSignal { get; set; }

    public int InventoryCap { get; private set; }

    public void InitializeStaticData(List<Resp.GuardianGearDefinition> definitions, int inventoryCap, List<Resp.GuardianGearSlotUnlockLevel> slotUnlockLevels)
    {
        if (definitions.Count == 0) return;
        m_gearDefinitionById = definitions.Where(definition => definition.craftingPlanVisible).DistinctBy(definition => definition.gearId).ToDictionary(definition => definition.gearId);
        InventoryCap = inventoryCap;
        ModelChangedSignal.Dispatch();
    }

    public void UpdateCraftingProgress(Resp.CraftingProgressItemList? list)
    {
        m_craftingProgress.Clear();
        if (list is { isEmpty: false }) Records.Apply(this, list.craftingProgressItem, item => m_craftingProgress[item.uniqueId] = item);
        ModelChangedSignal.Dispatch();
    }

    public void InitializeOnStartupWithEquippedGear(Resp.GuardianGearList? list)
    {
        m_equippedGear.Clear();
        if (list is not { isEmpty: false }) return;
        foreach (var worn in list.gear.GroupBy(gear => gear.guardianId)) m_equippedGear[worn.Key] = [.. worn];
    }

    public Resp.GuardianGearDefinition? GetGearDefinition(string gearId) => m_gearDefinitionById.GetValueOrDefault(gearId);
    public int GetCraftingCount() => m_craftingProgress.Count;
    public IReadOnlyList<Resp.GuardianGear> GetEquippedGear(long guardianId) => m_equippedGear.GetValueOrDefault(guardianId) ?? [];
}
