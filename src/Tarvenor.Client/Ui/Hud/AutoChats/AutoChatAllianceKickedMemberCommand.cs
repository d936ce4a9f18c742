/*
 * Posts the name of the kicked member to the alliance chat by way of SendAutoMessage.
 */
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatAllianceKickedMemberCommand : AutoChatCommand
{
    [Inject] public string PlayerName { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_MEMBER_KICKED, PlayerName);
}
