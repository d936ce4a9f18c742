using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A guardian's name in the colour of its rarity, and a value.</summary>
public sealed class UiReportGuardianTextEntry : UiReportTextEntry
{
    [Authored] public UiQualityColor m_textColor;
}
