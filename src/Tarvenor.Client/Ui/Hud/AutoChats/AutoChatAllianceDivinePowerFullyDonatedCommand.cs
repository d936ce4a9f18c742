/*
 * Posts the completed divine power to the alliance chat, but only if the player's own id is
 * CausingPlayerId; a completion caused by someone else stays silent.
 */
using Tarvenor.Model.AutoChats;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatAllianceDivinePowerFullyDonatedCommand : AutoChatCommand
{
    [Inject] public string DivinePowerId { get; set; }
    [Inject] public int CausingPlayerId { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override void Execute()
    {
        if (CausingPlayerId == PlayerDataProvider.GetId()) SendAutoMessage(AutoChatConstants.KEY_ALLIANCE_DP_FULLY_DONATED, DivinePowerId);
    }
}
