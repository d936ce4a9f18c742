/*
 * Ties game signals to the commands that write chat lines, so that the code raising a signal need
 * not know about the chat. A command decides for itself whether a line is really sent, and a
 * signal without a pair here produces none.
 */
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.Stats;
using Tarvenor.Model.Vip;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Chat lines that the game writes for the player.</summary>
public sealed class AutoChatBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        // This command can outlive its Execute: it stays retained until the chat channels are
        // updated if the alliance's channel is not there yet.
        commands.Bind<AllianceJoinedSignal, AutoChatAllianceJoinedCommand>();
        commands.Bind<AllianceApplicationAcceptedSignal, AutoChatAllianceApplicationAcceptedCommand>();
        commands.Bind<AllianceLeftSignal, AutoChatAllianceLeftCommand>();
        commands.Bind<AllianceKickedMemberSignal, AutoChatAllianceKickedMemberCommand>();
        // Sends nothing if the member's data is no longer available.
        commands.Bind<AllianceOtherPlayerRankChangeSignal, AutoChatAllianceRankChangedCommand>();
        commands.Bind<BuildingLevelChangedSignal, AutoChatPalaceUpgradedCommand>();
        commands.Bind<GuardianSummonedSignal, AutoChatGuardianSummonedCommand>();
        commands.Bind<GuardianEvolvedSignal, AutoChatGuardianEvolvedCommand>();
        commands.Bind<GuardianSacrificedSignal, AutoChatGuardianSacrificedCommand>();
        commands.Bind<RallyIdAddedSignal, AutoChatRallyMarchStartedCommand>();
        commands.Bind<ShareSelectedWmEntitySignal, AutoChatShareSelectedWmEntityCommand>();
        commands.Bind<ShareBookmarkSignal, AutoChatShareBookmarkCommand>();
        commands.Bind<VipLevelUpSignal, AutoChatVipLevelupCommand>();
        // The command compares the causing player with the own player, so the binding itself needs
        // no filter.
        commands.Bind<AllianceDivinePowerDonationCompletedSignal, AutoChatAllianceDivinePowerFullyDonatedCommand>();
        commands.Bind<AllianceDivinePowerResearchStartedSignal, AutoChatAllianceDivinePowerResearchStartedCommand>();
        commands.Bind<StatUpdatedSignal, AutoChatStatChangedCommand>();
    }
}
