using Tarvenor.Core;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Values;

/// Writes its value into the text beside it.
public abstract class UiTextValue : UiServerProperty
{
    [Authored] public Text? m_text;
    /// Gets the text if there is one.
    [Authored] public UiTextFormatterBase? m_textFormatter;
    /// Dresses the value while a boost raises it.
    [Authored] public UiBoostStyleBehaviour? m_optionalBoostStyleBehaviour;

    /// The providers write here who has raised the value.
    protected readonly OptionalOut<UiModifierSource> m_boostSource = new();

    public bool IsBoostable => m_optionalBoostStyleBehaviour != null;
    /// The owner dresses the value himself.
    public bool PreventBoostStyleUpdate { get; set; }

    UiBoostStyleBehaviour? BoostStyle => PreventBoostStyleUpdate ? null : m_optionalBoostStyleBehaviour;

    public void UpdateBoostedState() => UpdateBoostedState(m_boostSource.Result);
    public void UpdateBoostedState(UiModifierSource forcedSource) => BoostStyle?.ForceBoostSource(forcedSource);
    public void UpdateBoostedState(UiModifierTarget boostTarget) => BoostStyle?.SetBoostTarget(boostTarget);

    public void SetText(string? text) => UiTextFormatterBase.Write(m_textFormatter, m_text, m_optionalValuePrefix + text + m_optionalValueSuffix);

    /// Makes no string if the text goes straight into the label.
    public void WriteText(ReadOnlySpan<char> text)
    {
        if (m_textFormatter == null && m_optionalValuePrefix is "" && m_optionalValueSuffix is "") m_text?.Write(text);
        else SetText(new(text));
    }

    /// Leaves only what stands around the value.
    public void Reset()
    {
        Enabled = true;
        if (m_text != null) m_text.Enabled = true;
        if (m_textFormatter != null) m_textFormatter.Enabled = true;
        SetText("");
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_text ??= Get<Text>();
        m_textFormatter ??= Get<UiTextFormatterBase>();
    }
}
