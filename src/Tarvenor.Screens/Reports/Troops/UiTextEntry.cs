using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// A row of several texts, for lists that need no class of their own.
public sealed class UiTextEntry : UiListEntry
{
    [Authored] public Text[] m_texts = [];
    [Authored] public UiTextFormatter[] m_textFormatters = [];

    /// An index that the row does not have is ignored.
    public void SetText(int index, string text) => m_texts.ElementAtOrDefault(index)?.Value = text;
    public void SetTextFormatter(int index, string text) => m_textFormatters.ElementAtOrDefault(index)?.SetText(text);
}
