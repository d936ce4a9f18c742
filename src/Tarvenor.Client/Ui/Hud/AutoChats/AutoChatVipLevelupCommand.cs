/*
 * Posts the player's VIP level, read from the player data when the command runs.
 */
using Tarvenor.Model.AutoChats;
using Tarvenor.Ui.Data.Players;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatVipLevelupCommand : AutoChatCommand
{
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_VIP_LEVEL_UP, Plain(PlayerDataProvider.GetVipLevel()));
}
