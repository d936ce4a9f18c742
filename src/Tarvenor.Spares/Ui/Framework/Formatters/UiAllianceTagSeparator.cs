namespace Tarvenor.Ui.Framework.Formatters;

/// <summary>Shows the separator between an alliance tag and a name.</summary>
public sealed class UiAllianceTagSeparator : Component
{
    [Authored] public UiTextFormatter? m_formatter;
    [Authored] public Text? m_text;
    [Authored] public string m_separator = "|";

    protected override void OnFirstFrame() => UiTextFormatterBase.Write(m_formatter, m_text, m_separator);
}
