using Tarvenor.Model.AutoChats;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Tells the alliance which member the player has promoted or demoted.</summary>
public sealed class AutoChatAllianceRankChangedCommand : AutoChatCommand
{
    [Inject] public bool IsPromotion { get; set; }
    [Inject] public int PlayerId { get; set; }
    [Inject] public IAllianceDataProvider AllianceDataProvider { get; set; }

    public override void Execute()
    {
        int member = AllianceDataProvider.GetMemberIndex(PlayerId);
        if (!AllianceDataProvider.IsMemberDataAvailable(member)) return;            // the player has left the list before the server's answer
        SendAutoMessage(
            IsPromotion ? AutoChatConstants.KEY_MEMBER_PROMOTED : AutoChatConstants.KEY_MEMBER_DEMOTED,
            AllianceDataProvider.GetCurrentAllianceMemberName(member), AllianceDataProvider.GetCurrentAllianceMemberRank(member).ToString());
    }
}
