/*
 * Posts the guardian's type and its level counted from 1, so an EvolutionLevel of 0 is sent as
 * "1".
 */
using Tarvenor.Model.AutoChats;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatGuardianEvolvedCommand : AutoChatCommand
{
    [Inject] public string GuardianType { get; set; }
    /// <summary>Counts from 0.</summary>
    [Inject] public int EvolutionLevel { get; set; }

    public override void Execute() => SendAutoMessage(AutoChatConstants.KEY_GUARDIAN_EVOLVED, GuardianType, Plain(EvolutionLevel + 1));
}
