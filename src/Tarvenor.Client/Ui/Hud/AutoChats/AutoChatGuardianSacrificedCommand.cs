/*
 * Posts an automatic chat line about a sacrificed guardian: guardian id, alliance tag and player
 * name, in the order in which AutoChatHelper.Arrange reads them.
 */
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Guardians;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatGuardianSacrificedCommand : AutoChatCommand
{
    [Inject] public GuardianRemovedSignalData Guardian { get; set; }

    public override void Execute() =>
        SendAutoMessage(AutoChatConstants.KEY_GUARDIAN_SACRIFICED, Guardian.GuardianId, Guardian.AllianceTag, Guardian.PlayerName);
}
