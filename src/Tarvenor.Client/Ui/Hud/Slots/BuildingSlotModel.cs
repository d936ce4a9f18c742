/*
 * Registers slots in three dictionaries, so that an id leads to its object and building, and an
 * object back to its id. AddSlot and RemoveSlot must keep all three in step.
 */
using Tarvenor.CityScene.Buildings;
using Tarvenor.Frame;

namespace Tarvenor.Ui.Hud.Slots;

/// <summary>The building slots of the loaded city scene.</summary>
public sealed class BuildingSlotModel : TvModel
{
    readonly Dictionary<int, SceneObject> m_slots = new(40);
    readonly Dictionary<int, Building?> m_buildings = new(40);
    readonly Dictionary<SceneObject, int> m_ids = new(40);

    public void AddSlot(int slotId, SceneObject slot)
    {
        m_slots[slotId] = slot;
        // Looked up once, so GetBuilding does not see a component that is added later.
        m_buildings[slotId] = slot.Get<Building>();
        m_ids[slot] = slotId;
    }

    public void RemoveSlot(int slotId)
    {
        // The removed object is the key needed for m_ids. An unknown id changes nothing.
        if (m_slots.Remove(slotId, out var slot)) m_ids.Remove(slot);
        m_buildings.Remove(slotId);
    }

    /// <summary>
    /// A live view of the keys: adding a slot while looping over it makes the loop throw.
    /// </summary>
    public IReadOnlyCollection<int> GetSlotIds() => m_slots.Keys;
    public SceneObject? GetSlot(int slotId) => m_slots.GetValueOrDefault(slotId);
    public Building? GetBuilding(int slotId) => m_buildings.GetValueOrDefault(slotId);
    /// <summary>-1 if the object is no slot.</summary>
    public int GetSlotId(SceneObject slot) => m_ids.GetValueOrDefault(slot, -1);
}
