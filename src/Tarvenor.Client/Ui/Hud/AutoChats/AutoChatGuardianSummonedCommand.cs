/*
 * Posts an automatic chat line about a summoned guardian, whose type AutoChatHelper.Arrange turns
 * into a name.
 */
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatGuardianSummonedCommand : AutoChatCommand
{
    [Inject] public string GuardianType { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_GUARDIAN_SUMMONED, GuardianType);
}
