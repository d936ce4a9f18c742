/*
 * Posts the chat line for a new VIP level. The level is read from the player data when the command
 * runs.
 */
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Model.AutoChats;

public sealed class AutoChatVipLevelupCommand : AutoChatCommand
{
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_VIP_LEVEL_UP, Plain(PlayerDataProvider.GetVipLevel()));
}
