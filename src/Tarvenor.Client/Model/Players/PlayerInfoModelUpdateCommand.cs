using Tarvenor.Model.Alliances;
using Tarvenor.Net;

namespace Tarvenor.Model.Players;

/// Takes in the player's own data. Who left or changed the alliance loses what belonged to it.
public sealed class PlayerInfoModelUpdateCommand : Command
{
    [Inject] public Shr.PlayerInfo PlayerInfo { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public AlliancesDataModel AllianceModel { get; set; }
    [Inject] public AllianceGiftsDataModel AllianceGiftsModel { get; set; }

    public override void Execute()
    {
        if (ActionType != ServerActionType.SAVE) return;
        int before = PlayerModel.AllianceId;
        PlayerModel.Update(PlayerInfo);
        if (PlayerInfo.alliance == null)
        {
            AllianceModel.Reset();
            AllianceGiftsModel.Reset(true);
        }
        else if (before != PlayerModel.AllianceId)
        {
            AllianceModel.ClearInviteRequests(true);
        }
    }
}
