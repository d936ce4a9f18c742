/*
 * Puts the area "base.report" before the short keys of its callers, for fixed texts in Get and for
 * texts with values in Fill.
 */
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports;

/// <summary>Formats the texts of reports.</summary>
static class ReportTexts
{
    const string AREA = "base.report";

    public static string Get(string key) => UiTextTools.Localize(AREA, key, useCache: true);
    public static string Fill(string key, params ReadOnlySpan<object?> values) => UiTextTools.Fill($"{AREA}.{key}", values);
}
