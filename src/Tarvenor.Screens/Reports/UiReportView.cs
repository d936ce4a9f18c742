using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Base class for the parts of an opened report. A part shows nothing until its report is set.</summary>
public abstract class UiReportView : UiServerDrivenView
{
    const long NONE = -1;
    /// <summary>The accuracy of spies who have counted everything. Reports without spies have a negative one.</summary>
    const int EXACT = 100;

    long m_reportId = NONE;

    public long ReportId
    {
        get => m_reportId;
        set
        {
            if (value == m_reportId) return;
            m_reportId = value;
            if (IsValidReportId) OnReportIdChanged();
        }
    }

    public bool IsValidReportId => m_reportId > 0;

    protected static IReportDataProvider ReportData => Data.ReportDataProvider;

    protected UiMailType Type => ReportData.GetType(m_reportId);

    /// <summary>Ignored until a report is set.</summary>
    public override void NotifyDirty(bool delayedUpdate = true)
    {
        if (IsValidReportId) base.NotifyDirty(delayedUpdate);
    }

    /// <summary>Returns the kind of guardians that a report of this type contains, or those of one side of a battle.</summary>
    public static ReportGuardianType GetGuardianType(UiMailType type, bool showAttacker) => type switch
    {
        UiMailType.FarmingReport => ReportGuardianType.Gathering,
        UiMailType.GuardiansEscapedReport => ReportGuardianType.Escaped,
        UiMailType.GuardiansRescuedReport => ReportGuardianType.Rescued,
        UiMailType.GuardiansReleasedReport => ReportGuardianType.Released,
        UiMailType.GuardiansSacrificedReport => ReportGuardianType.Sacrificed,
        UiMailType.GuardiansCapturedReport => ReportGuardianType.Captured,
        _ => showAttacker ? ReportGuardianType.Attacker : ReportGuardianType.Defender,
    };

    public static bool IsGuardianReport(UiMailType type) => type
        is UiMailType.GuardiansEscapedReport or UiMailType.GuardiansRescuedReport or UiMailType.GuardiansReleasedReport
        or UiMailType.GuardiansSacrificedReport or UiMailType.GuardiansCapturedReport;

    protected ReportGuardianType GetGuardianType(bool showAttacker) => GetGuardianType(Type, showAttacker);

    /// <summary>Marks numbers that spies have only estimated. They are never wrong about 0.</summary>
    protected string FormatTroops(int amount, ReportTroopType type) =>
        (amount > 0 && IsEstimated(type) ? "~" : "") + UiTextTools.FormatTroopAmount(amount);

    protected bool IsEstimated(ReportTroopType type) => ReportData.GetAccuracy(ReportId, type) is >= 0 and < EXACT;

    protected virtual void OnReportIdChanged() => NotifyDirty();
}
