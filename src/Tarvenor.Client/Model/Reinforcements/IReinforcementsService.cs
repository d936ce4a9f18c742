namespace Tarvenor.Model.Reinforcements;

/// Asks how many troops of others a player's city takes.
public interface IReinforcementsService : Net.IService
{
    Promise<Resp.ReinforcementInfo> RequestReinforcementInfo(int playerId);
}
