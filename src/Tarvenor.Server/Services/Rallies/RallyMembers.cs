/*
 * Clears an alliance's waiting rallies of members who go, through RallyCourse. For each rally, the
 * person is either its owner, whose rally is called off for everybody, or perhaps a supporter,
 * whose army alone is sent home. The reason passed on decides who gets stamina back and a report.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Marches;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Rallies;

/// <summary>Removes members who leave an alliance from its rallies that have not set out.
/// Their own rallies are cancelled, and all of a disbanded alliance.</summary>
sealed class RallyMembers(RallyBook rallies, RallyCourse course, AllianceBook alliances) : IAlliancePart
{
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var rally in Waiting(alliance))
        {
            // CallOff with this reason gives the owner neither stamina nor a report, while his
            // supporters still get both. A supporter who leaves goes home through SendHome, also
            // without compensation.
            if (rally.Owner == person) course.CallOff(rally, ReportSummary_RALLY_CANCELLED_BY_REQUEST, push);
            else if (ArmyOf(person, rally) is { } own) course.SendHome(own, push);
        }
    }

    public void Dismiss(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var rally in Waiting(alliance))
        {
            // Unlike a request, this reason makes CallOff refund the owner's stamina and report to
            // him.
            if (rally.Owner == person) course.CallOff(rally, ReportSummary_RALLY_CANCELLED_EXPIRED, push);
            else if (ArmyOf(person, rally) is { } own) course.Dismiss(own, rally, ReportSummary_RALLY_CANCELLED_PLAYER_KICKED, push);
        }
    }

    /// <summary>Only the alliance's leader has decided this himself.</summary>
    public void Close(AllianceRow alliance, PushQueue push)
    {
        // Read once before the loop, as only this owner's rallies count as cancelled by request.
        long leader = alliances.LeaderOf(alliance.Id).Owner;
        foreach (var rally in Waiting(alliance))
            course.CallOff(rally, rally.Owner == leader ? ReportSummary_RALLY_CANCELLED_BY_REQUEST : ReportSummary_RALLY_CANCELLED_EXPIRED, push);
    }

    MarchRow? ArmyOf(long person, RallyRow rally) => rallies.SupportersOf(rally).FirstOrDefault(march => march.Owner == person);
    /// <summary>
    /// Copied to an array because CallOff removes rallies while the callers loop.
    /// </summary>
    RallyRow[] Waiting(AllianceRow alliance) => [.. rallies.Of(alliance.Id).Where(rallies.IsWaiting)];
}
