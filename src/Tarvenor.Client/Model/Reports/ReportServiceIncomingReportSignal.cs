using Tarvenor.Net;

namespace Tarvenor.Model.Reports;

/// The server reported a march that comes to the player, or that one is gone.
public sealed class ReportServiceIncomingReportSignal : Signal<Shr.IncomingReport, ServerActionType>;
