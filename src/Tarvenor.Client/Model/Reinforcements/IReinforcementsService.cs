namespace Tarvenor.Model.Reinforcements;

/// <summary>Asks how many troops of others a player's city takes.</summary>
public interface IReinforcementsService : Net.IService
{
    Promise<Resp.ReinforcementInfo> RequestReinforcementInfo(int playerId);
}
