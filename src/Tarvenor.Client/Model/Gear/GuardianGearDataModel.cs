using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Gear;

// STAND-IN(guardians): the model is filled at the login only; answers and pushes do not update it.
/// What can be forged, what is being forged, and what the guardians wear.
public sealed class GuardianGearDataModel : TvModel
{
    readonly Dictionary<long, List<GuardianGear>> m_equippedGear = [];
    Dictionary<string, GuardianGearDefinitionData> m_gearDefinitionById = [];
    Dictionary<UiGuardianGearSlot, int> m_slotUnlockLevels = [];

    [Inject] public GuardianGearDataModelChangedSignal ModelChangedSignal { get; set; }

    public int InventoryCap { get; private set; }
    public IReadOnlyList<GuardianGearCraftingProgressData> CraftingProgress { get; private set; } = [];
    public IReadOnlyCollection<GuardianGearDefinitionData> GearDefinitions => m_gearDefinitionById.Values;

    public void InitializeStaticData(List<Resp.GuardianGearDefinition> definitions, int inventoryCap, List<Resp.GuardianGearSlotUnlockLevel> slotUnlockLevels)
    {
        if (definitions.Count == 0) return;
        m_gearDefinitionById = definitions.Where(definition => definition.craftingPlanVisible).DistinctBy(definition => definition.gearId)
            .ToDictionary(definition => definition.gearId, definition => new GuardianGearDefinitionData(definition));
        m_slotUnlockLevels = slotUnlockLevels.DistinctBy(slot => slot.slot).ToDictionary(slot => UiEnumHelper.Convert(slot.slot), slot => slot.level);
        InventoryCap = inventoryCap;
        ModelChangedSignal.Dispatch();
    }

    public void UpdateCraftingProgress(Resp.CraftingProgressItemList? list)
    {
        CraftingProgress = list is { isEmpty: false }
            ?
            [
                .. list.craftingProgressItem.Select(item =>
                    new GuardianGearCraftingProgressData(item.itemId, item.craftingStartedAt, item.craftingFinishedAt, item.uniqueId)),
            ] : [];
        ModelChangedSignal.Dispatch();
    }

    public void InitializeOnStartupWithEquippedGear(Resp.GuardianGearList? list)
    {
        m_equippedGear.Clear();
        if (list is not { isEmpty: false }) return;
        foreach (var worn in list.gear.GroupBy(gear => gear.guardianId)) m_equippedGear[worn.Key] = [.. worn.Select(gear => new GuardianGear(gear))];
    }

    public GuardianGearDefinitionData? GetGearDefinition(string gearId) => m_gearDefinitionById.GetValueOrDefault(gearId);
    public IReadOnlyList<GuardianGear> GetEquippedGear(long guardianId) => m_equippedGear.GetValueOrDefault(guardianId) ?? [];
    /// The guardian's level from which on he can wear something there; -1 for always.
    public int GetSlotUnlockLevel(UiGuardianGearSlot slot) => m_slotUnlockLevels.GetValueOrDefault(slot, -1);
}
