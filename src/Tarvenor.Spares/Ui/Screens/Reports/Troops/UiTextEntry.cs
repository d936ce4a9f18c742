using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A row with several texts, for lists without an entry class of their own.</summary>
public sealed class UiTextEntry : UiListEntry
{
    [Authored] public Text[] m_texts = [];
    [Authored] public UiTextFormatter[] m_textFormatters = [];

    /// <summary>Indices outside the row's texts are ignored.</summary>
    public void SetText(int index, string text) => m_texts.ElementAtOrDefault(index)?.Value = text;
    public void SetTextFormatter(int index, string text) => m_textFormatters.ElementAtOrDefault(index)?.SetText(text);
}
