using Tarvenor.Net;

namespace Tarvenor.Model.Troops;

/// <summary>Trains, heals and dismisses troops. A premium cost above 0 is the price in ankhs that the player has agreed
/// to for having it done at once.</summary>
public interface ITroopService : IService
{
    Promise<Resp.Troop> Produce(Shr.TroopId troopType, int amount, int premiumCost);
    Promise<Resp.Troop> CancelTrain(Shr.TroopId troopType);
    /// <summary>Kinds with an amount below 1 are left out.</summary>
    Promise<Resp.HealingTroops> Heal(IReadOnlyDictionary<UiTroopId, int> troops, int premiumCost);
    Promise CancelHeal();
    /// <summary>Asks the alliance for help.</summary>
    Promise RequestHealingHelp();
    Promise Destroy(Shr.TroopId troopType, int amount);
}
