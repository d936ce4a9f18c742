using Tarvenor.Core;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Base class for values that are shown as text.</summary>
public abstract class UiTextValue : UiServerProperty
{
    [Authored] public Text? m_text;
    /// <summary>Receives the text instead of `m_text`, if present.</summary>
    [Authored] public UiTextFormatterBase? m_textFormatter;
    /// <summary>Styles the value while a boost raises it.</summary>
    [Authored] public UiBoostStyleBehaviour? m_optionalBoostStyleBehaviour;

    /// <summary>Filled by the data providers with the source of the boost.</summary>
    protected readonly OptionalOut<UiModifierSource> m_boostSource = new();

    public bool IsBoostable => m_optionalBoostStyleBehaviour != null;
    /// <summary>Set while the owner styles the value itself.</summary>
    public bool PreventBoostStyleUpdate { get; set; }

    UiBoostStyleBehaviour? BoostStyle => PreventBoostStyleUpdate ? null : m_optionalBoostStyleBehaviour;

    public void UpdateBoostedState() => UpdateBoostedState(m_boostSource.Result);
    public void UpdateBoostedState(UiModifierSource forcedSource) => BoostStyle?.ForceBoostSource(forcedSource);
    public void UpdateBoostedState(UiModifierTarget boostTarget) => BoostStyle?.SetBoostTarget(boostTarget);

    public void SetText(string? text) => UiTextFormatterBase.Write(m_textFormatter, m_text, m_optionalValuePrefix + text + m_optionalValueSuffix);

    /// <summary>Allocates no string if the text goes directly into the label.</summary>
    public void WriteText(ReadOnlySpan<char> text)
    {
        if (m_textFormatter == null && m_optionalValuePrefix is "" && m_optionalValueSuffix is "") m_text?.Write(text);
        else SetText(new(text));
    }

    /// <summary>Shows only the prefix and suffix.</summary>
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
