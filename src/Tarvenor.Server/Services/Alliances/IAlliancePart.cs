using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Alliances;

/// A feature of alliances, such as help, gifts or powers. Implementations are registered automatically.
interface IAlliancePart
{
    /// Sends the feature's state to a new member.
    void Welcome(long player, AllianceRow alliance, PushQueue push)
    {
    }

    /// Ends the running activities of a player or bot before the membership ends.
    void Leave(long person, AllianceRow alliance, PushQueue push)
    {
    }

    /// Ends what a dismissed member has not given up himself, before `Leave` ends the rest.
    void Dismiss(long person, AllianceRow alliance, PushQueue push)
    {
    }

    /// Ends what the members of a disbanded alliance do together, before they leave it one by one.
    void Close(AllianceRow alliance, PushQueue push)
    {
    }

    /// Removes the alliance's data after its members have left.
    void Disband(AllianceRow alliance, PushQueue push)
    {
    }
}
