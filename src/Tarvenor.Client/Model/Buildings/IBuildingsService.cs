namespace Tarvenor.Model.Buildings;

/// <summary>What the player can do with buildings. A premium cost of 0 asks for the usual work, a greater one for having it done at once.</summary>
public interface IBuildingsService : Net.IService
{
    Promise<Resp.Building> Create(int slotId, UiBuildingType type, int premiumCost, long queueId);
    Promise<Resp.Building> Upgrade(int slotId, UiBuildingType type, int premiumCost, long queueId);
    Promise<Resp.Building> Destruct(int slotId, UiBuildingType type, int premiumCost, long queueId);
    Promise<Resp.Building> Cancel(int slotId, UiBuildingType type);
    Promise<Resp.Building> Move(int slotId, int newSlotId);
    /// <summary>Asks the alliance for help.</summary>
    Promise RequestHelp(int slotId);
}
