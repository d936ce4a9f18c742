using Tarvenor.Model.Marches;

namespace Tarvenor.Model.Reports;

/// <summary>Binds reports of battles, spies and other deeds, and marches that come here.</summary>
public sealed class ReportBindings : IComponentMapping
{
    public void MapCommands(CommandBinder commands)
    {
        commands.Bind<ReportServiceListResponseSignal, ReportListReceivedCommand>();
        commands.Bind<ReportServiceResponseSignal, ReportReceivedCommand>();
        commands.Bind<ReportServiceDeletedSignal, ReportDeletedCommand>();
        commands.Bind<ReportServiceCountChangedSignal, ReportUpdateCountCommand>();
        commands.Bind<ReportServiceIncomingReportSignal, IncomingReportUpdateCommand>();
    }

    public void MapModels(Binder binder)
    {
        binder.Single<ReportModel>();
        binder.Single<IncomingReportsModel>();
    }

    public void MapServices(Binder binder) => binder.Single<IReportService, ReportService>();
}
