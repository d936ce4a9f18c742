using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Alliances;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Rallies;

/// Removes members who leave an alliance from its rallies that have not set out. Their own rallies are cancelled.
sealed class RallyMembers(RallyBook rallies, RallyCourse course) : IAlliancePart
{
    public void Leave(long person, AllianceRow alliance, PushQueue push)
    {
        foreach (var rally in rallies.Of(alliance.Id).Where(rallies.IsWaiting).ToArray())
        {
            if (rally.Owner == person) course.CallOff(rally, ReportSummary_RALLY_CANCELLED_BY_REQUEST, push);
            else if (rallies.SupportersOf(rally).FirstOrDefault(march => march.Owner == person) is { } own) course.SendHome(own, push);
        }
    }
}
