/*
 * Updates PlayerModel, then compares the alliance id from before with the new one. If they are
 * equal, nothing more happens. Otherwise the map is invalidated, and the alliance models are
 * either reset, if the player now has no alliance, or only rid of invite requests and leader
 * boards.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Players;

/// <summary>Stores the player's own data. If he has left his alliance or changed it, what belonged to it is forgotten.</summary>
public sealed class PlayerInfoModelUpdateCommand : ServerChangeCommand
{
    [Inject] public Shr.PlayerInfo PlayerInfo { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public AlliancesDataModel AllianceModel { get; set; }
    [Inject] public AllianceGiftsDataModel AllianceGiftsModel { get; set; }
    [Inject] public MapInvalidationSignal MapInvalidationSignal { get; set; }

    protected override void Save()
    {
        // Must be read before the update, which may overwrite it; read later, it would equal the
        // new id and hide the change.
        int before = PlayerModel.AllianceId;
        PlayerModel.Update(PlayerInfo);
        if (before == PlayerModel.AllianceId) return;
        MapInvalidationSignal.Dispatch();
        if (PlayerInfo.alliance == null)
        {
            AllianceModel.Reset();
            AllianceGiftsModel.Reset(true);
        }
        else
        {
            AllianceModel.ClearInviteRequests(true);
            AllianceModel.ClearLeaderBoards();
        }
    }
}
