/*
 * Posts the accepted applicant's name to the alliance chat through SendAutoMessage, which needs an
 * alliance channel.
 */
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatAllianceApplicationAcceptedCommand : AutoChatCommand
{
    [Inject] public string PlayerName { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_ALLIANCE_APPLICATION_ACCEPTED, PlayerName);
}
