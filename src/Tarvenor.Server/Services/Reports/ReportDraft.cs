namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates reports. The other `…Drafts` classes call it with the contents for one subject each, and `ReportBook.Add` stores the result.</summary>
static class ReportDraft
{
    /// <summary>The sender for reports without another player. Clients display the name, and treat players without an id as none.</summary>
    public static Shr.PlayerInfo System => new() { name = "System" };

    /// <param name="body">Contains one part, which must match its type.</param>
    /// <param name="place">The location of the event. Without one, clients show no button to the map.</param>
    /// <param name="sender">The other party; null if <paramref name="name"/> is used instead.</param>
    /// <param name="name">A name that clients need before they load the body. Its meaning depends on the summary.</param>
    public static Resp.Report Of(Shr.ReportSummary summary, Shr.Report body, Shr.Coordinates? place, Shr.PlayerInfo? sender, string name = "") => new()
    {
        header = new()
        {
            summary = summary,
            reportType = body.reportType,
            sender = sender ?? new(),
            summaryData = new() { name = name, coordinates = place },
        },
        report = body,
    };

    public static Shr.ResourceItem Item(Shr.ResourceName resource, long amount) => new() { resourceName = resource.ToString(), amount = amount };
}
