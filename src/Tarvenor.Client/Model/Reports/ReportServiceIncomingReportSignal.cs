using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

/// <summary>The server reported a march that comes to the player, or that one is gone.</summary>
public sealed class ReportServiceIncomingReportSignal : Signal<Shr.IncomingReport, ServerActionType>;
