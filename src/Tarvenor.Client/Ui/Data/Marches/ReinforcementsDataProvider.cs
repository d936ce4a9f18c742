/*
 * Decides from the server's capacity figures and the player's own marches whether reinforcements
 * may be sent; both conditions must hold.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Compares what a player's city takes with the reinforcements that are on their way to it.</summary>
public sealed class ReinforcementsDataProvider : IReinforcementsDataProvider
{
    [Inject] public ReinforcementsModel ReinforcementsModel { get; set; }
    [Inject] public ExtendedMarchModel ExtendedMarchModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public bool CanReinforcePlayer(int playerId) => GetOpenReinforcementCapacityForPlayer(playerId) >= 1 && !AlreadyReinforcingPlayer(playerId);

    /// <summary>
    /// Looks only at the player's own marches. No list of marches means no reinforcement.
    /// </summary>
    public bool AlreadyReinforcingPlayer(int playerId) =>
        ExtendedMarchModel.GetByPlayer(PlayerDataProvider.GetId())?.Exists(
            march => march.march!.marchType == Shr.MarchType.MarchType_REINFORCEMENT && march.targetPlayer?.id == playerId) == true;

    /// <summary>
    /// A limit of 50000 with 48000 taken leaves 2000. The result is not clamped, hence the test for
    /// at least 1 above.
    /// </summary>
    public int GetOpenReinforcementCapacityForPlayer(int playerId) =>
        ReinforcementsModel.GetByPlayer(playerId) is { } info ? info.capacityLimit - info.currentCapacity : 0;
}
