namespace Tarvenor.Model.Reports;

/// Reports of battles, spies and other deeds.
public sealed class ReportBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<ReportModel>();
    public void MapServices(Binder binder) => binder.Single<IReportService, ReportService>();
}
