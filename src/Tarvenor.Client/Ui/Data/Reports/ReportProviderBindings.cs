using Tarvenor.Frame;

namespace Tarvenor.Ui.Data.Reports;

/// Binds the data providers for reports.
public sealed class ReportProviderBindings : IFeatureBindings
{
    // STAND-IN(reports): providers bound with `None` give empty answers.
    public void MapServices(Binder binder) => binder.None<IReportDataProvider>();
}
