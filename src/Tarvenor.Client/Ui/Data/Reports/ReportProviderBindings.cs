using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Reports;

/// Binds the data providers for reports.
public sealed class ReportProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IReportDataProvider, ReportDataProvider>();
}
