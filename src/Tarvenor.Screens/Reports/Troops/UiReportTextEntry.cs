/*
 * Fills a row with a headline and a value, where the overloads turn numbers, modifier targets and
 * text keys into text and pass it to the two string setters.
 */
using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A row with a name and a value.</summary>
public class UiReportTextEntry : UiListEntry
{
    [Authored] public Text m_key, m_value;

    public void SetHeadline(string text) => m_key.Value = text;
    public void SetHeadline(UiModifierTarget target) => SetHeadline(UiTextTools.GetModifierTargetName(target));
    public void SetHeadlineKey(string key) => SetHeadline(ReportTexts.Get(key));

    public void SetValue(string text) => m_value.Value = text;
    public void SetValue(int value) => SetValue(UiTextTools.FormatResourceValue((uint)value));
    public void SetValue(long value, bool asIncrement) => SetValue(UiTextTools.FormatValueWithDigitGrouping(value, asIncrement));
    /// <summary>
    /// Written in the format of the current culture and not rounded, so the caller decides on the
    /// precision.
    /// </summary>
    public void SetValue(float value) => SetValue(value.ToString(VexelCultureInfo.CurrentCulture));

    public void SetVisible(bool visible) => SceneObject.SetActive(visible);
}
