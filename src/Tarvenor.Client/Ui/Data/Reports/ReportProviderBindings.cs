using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>Binds the data providers for reports.</summary>
public sealed class ReportProviderBindings : IFeatureBindings
{
    public void MapServices(Binder binder) => binder.Single<IReportDataProvider, ReportDataProvider>();
}
