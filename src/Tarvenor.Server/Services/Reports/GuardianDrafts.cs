/*
 * Builds the report that an owner or a captor gets when a guardian is captured, escapes, or is
 * rescued, released or sacrificed. `Of` derives the rest from the summary: `s_types` gives the
 * type of report, and the summary also decides who is shown as the other party. Names, cities and
 * worn gear are looked up at the time of the call, so it must come before the captor is cleared
 * from the row.
 */
using Tarvenor.Server.Services.Gear;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Maps;
using static Tarvenor.Proto.Shared.ReportSummary;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports about captive guardians for their owners and captors.</summary>
sealed class GuardianDrafts(GuardianMessages people, GearBook gear, MapBook map)
{
    /// <summary>
    /// A summary without an entry makes `Of` throw, so a new one must be added here. Captors and
    /// owners share a type where both get a report.
    /// </summary>
    static readonly Dictionary<Shr.ReportSummary, Shr.ReportType> s_types = new()
    {
        [ReportSummary_GUARDIAN_ESCAPED] = ReportType_GUARDIAN_ESCAPED_REPORT,
        [ReportSummary_OWN_GUARDIAN_ESCAPED] = ReportType_GUARDIAN_ESCAPED_REPORT,
        [ReportSummary_GUARDIAN_RESCUED] = ReportType_GUARDIAN_RESCUED_REPORT,
        [ReportSummary_OWN_GUARDIAN_RESCUED] = ReportType_GUARDIAN_RESCUED_REPORT,
        [ReportSummary_OWN_GUARDIAN_RELEASED] = ReportType_GUARDIAN_RELEASED_REPORT,
        [ReportSummary_OWN_GUARDIAN_SACRIFICED] = ReportType_GUARDIAN_SACRIFICED_REPORT,
        [ReportSummary_GUARDIAN_CAPTURED] = ReportType_GUARDIAN_CAPTURED_REPORT,
        [ReportSummary_OWN_GUARDIAN_CAPTURED] = ReportType_GUARDIAN_CAPTURED_REPORT,
    };

    /// <param name="news">One of the summaries `GUARDIAN_...` for captors or `OWN_GUARDIAN_...` for owners.</param>
    /// <param name="guardian">Must still have its captor.</param>
    public Resp.Report Of(Shr.ReportSummary news, GuardianRow guardian)
    {
        var (owner, captor) = (people.Info(guardian.Owner), people.Info(guardian.Captor));
        var (ownersCity, captorsCity) = (PlaceOf(guardian.Owner), PlaceOf(guardian.Captor));
        // In a rescue, the guardian's owner is also named as the rescuer; in other reports these
        // fields stay null.
        bool isRescue = s_types[news] == ReportType_GUARDIAN_RESCUED_REPORT;
        var report = new Shr.GuardianReport
        {
            guardian = [people.Message(guardian)],
            experienceChange = [0],
            owner = owner,
            ownerCoordinates = ownersCity,
            captor = captor,
            captorCoordinates = captorsCity,
            rescuer = isRescue ? owner : null,
            rescuerCoordinates = isRescue ? ownersCity : null,
            equippedGear = [.. gear.WornBy(guardian.Owner, guardian.Id).Select(GearBook.Message)],
        };
        // Summaries that are not listed here count as the owner's, so a new one for captors must
        // be added.
        bool isForOwner = news is not (ReportSummary_GUARDIAN_ESCAPED or ReportSummary_GUARDIAN_RESCUED or ReportSummary_GUARDIAN_CAPTURED);
        // The header shows the other party: for `GUARDIAN_CAPTURED` the captor sees the owner, and
        // for `OWN_GUARDIAN_CAPTURED` the owner sees the captor. The place is the captor's city in
        // both.
        return ReportDraft.Of(news, new() { reportType = s_types[news], guardianReport = report }, captorsCity, isForOwner ? captor : owner);
    }

    /// <summary>
    /// Null if there is no city on the map; the report then has no coordinates for that person.
    /// </summary>
    Shr.Coordinates? PlaceOf(long playerOrBot) => map.CityOf(playerOrBot)?.Tile.ToMessage();
}
