namespace Tarvenor.Ui.Data.Marches;

/// Whether another player's city takes troops of ours. Nothing is open before the server has told how many it takes.
public interface IReinforcementsDataProvider
{
    bool CanReinforcePlayer(int playerId);
    bool AlreadyReinforcingPlayer(int playerId);
    int GetOpenReinforcementCapacityForPlayer(int playerId);
}
