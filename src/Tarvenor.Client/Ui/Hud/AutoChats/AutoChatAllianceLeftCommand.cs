/*
 * Posts a parting line, provided the alliance channel is still listed when it runs.
 */
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatAllianceLeftCommand : AutoChatCommand
{
    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_ALLIANCE_LEFT);
}
