namespace Tarvenor.Model.Troops;

/// Hears of troops.
public sealed class TroopService() : ComingService("troops", typeof(Resp.Troop), typeof(Resp.HealingTroops)), ITroopService;
