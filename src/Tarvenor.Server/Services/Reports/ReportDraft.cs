namespace Tarvenor.Server.Services.Reports;

/// The form of every report. The other draft classes fill it for one subject each, and `ReportBook.Add` files the result.
static class ReportDraft
{
    /// Stands for the sender where no player is one. Clients show the name, and take players without an id for none.
    public static Shr.PlayerInfo System => new() { name = "System" };

    /// <param name="body">Its type must fit the one part that it has.</param>
    /// <param name="place">What the report is about; null if it has no place, and clients then offer no way there.</param>
    /// <param name="sender">The other party; null if <paramref name="name"/> stands for it.</param>
    /// <param name="name">A word that clients need before they load the body. Its meaning depends on the summary.</param>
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
