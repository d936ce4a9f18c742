using Tarvenor.Core;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Values;

/// Base class for values that are shown as text.
public abstract class UiTextValue : UiServerProperty
{
    [Authored] public Text? m_text;
    /// Receives the text instead of `m_text`, if present.
    [Authored] public UiTextFormatterBase? m_textFormatter;
    /// Styles the value while a boost raises it.
    [Authored] public UiBoostStyleBehaviour? m_optionalBoostStyleBehaviour;

    /// Filled by the data providers with the source of the boost.
    protected readonly OptionalOut<UiModifierSource> m_boostSource = new();

    public bool IsBoostable => m_optionalBoostStyleBehaviour != null;
    /// Set while the owner styles the value itself.
    public bool PreventBoostStyleUpdate { get; set; }

    UiBoostStyleBehaviour? BoostStyle => PreventBoostStyleUpdate ? null : m_optionalBoostStyleBehaviour;

    public void UpdateBoostedState() => UpdateBoostedState(m_boostSource.Result);
    public void UpdateBoostedState(UiModifierSource forcedSource) => BoostStyle?.ForceBoostSource(forcedSource);
    public void UpdateBoostedState(UiModifierTarget boostTarget) => BoostStyle?.SetBoostTarget(boostTarget);

    public void SetText(string? text) => UiTextFormatterBase.Write(m_textFormatter, m_text, m_optionalValuePrefix + text + m_optionalValueSuffix);

    /// Allocates no string if the text goes directly into the label.
    public void WriteText(ReadOnlySpan<char> text)
    {
        if (m_textFormatter == null && m_optionalValuePrefix is "" && m_optionalValueSuffix is "") m_text?.Write(text);
        else SetText(new(text));
    }

    /// Shows only the prefix and suffix.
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
