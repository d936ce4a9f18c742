namespace Tarvenor.Ui.Data.Marches;

/// <summary>Whether another player's city takes troops of ours. Nothing is open before the server has told how many it takes.</summary>
public interface IReinforcementsDataProvider
{
    bool CanReinforcePlayer(int playerId);
    bool AlreadyReinforcingPlayer(int playerId);
    int GetOpenReinforcementCapacityForPlayer(int playerId);
}
