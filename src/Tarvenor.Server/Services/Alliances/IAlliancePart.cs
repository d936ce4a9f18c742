using Tarvenor.Server.Core.Pushing;

namespace Tarvenor.Server.Services.Alliances;

/// A feature that members share: help, gifts, powers. All classes that look after one are found by this.
interface IAlliancePart
{
    /// Pushes what a player gets to see as a new member.
    void Welcome(long player, AllianceRow alliance, PushQueue push)
    {
    }

    /// Ends what a player or bot has running, before the membership ends.
    void Leave(long person, AllianceRow alliance, PushQueue push)
    {
    }

    /// Removes what belongs to the alliance, once its members have left.
    void Disband(AllianceRow alliance, PushQueue push)
    {
    }
}
