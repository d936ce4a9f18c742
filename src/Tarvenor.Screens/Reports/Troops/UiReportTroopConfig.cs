using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>One row of a `UiReportTroopList`.</summary>
/// <param name="m_headlineLocaKey">The text key of the label. Not used if the row counts a single kind of troops.</param>
/// <param name="m_troopName">`INVALID` for all kinds.</param>
public readonly record struct UiReportTroopConfig(
    ReportTroopType m_type, string m_headlineLocaKey, UiTroopCategory m_category = UiTroopCategory.All,
    UiTroopAttribute m_attribute = UiTroopAttribute.All, UiTroopId m_troopName = UiTroopId.INVALID);
