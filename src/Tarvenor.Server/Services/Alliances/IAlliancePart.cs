using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>A feature of alliances, such as help, gifts or powers. Implementations are registered automatically.</summary>
interface IAlliancePart
{
    /// <summary>Sends the feature's state to a new member.</summary>
    void Welcome(long player, AllianceRow alliance, PushQueue push)
    {
    }

    /// <summary>Ends the running activities of a player or bot before the membership ends.</summary>
    void Leave(long person, AllianceRow alliance, PushQueue push)
    {
    }

    /// <summary>Ends what a dismissed member has not given up himself, before `Leave` ends the rest.</summary>
    void Dismiss(long person, AllianceRow alliance, PushQueue push)
    {
    }

    /// <summary>Ends what the members of a disbanded alliance do together, before they leave it one by one.</summary>
    void Close(AllianceRow alliance, PushQueue push)
    {
    }

    /// <summary>Removes the alliance's data after its members have left.</summary>
    void Disband(AllianceRow alliance, PushQueue push)
    {
    }
}
