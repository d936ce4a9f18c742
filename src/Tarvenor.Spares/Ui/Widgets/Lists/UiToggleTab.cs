/*
 * Mirrors a toggle's state in styles: while the component is enabled, each change runs through
 * OnValueChanged to ApplyValue, which subclasses can extend.
 */
using Tarvenor.Ui.Framework.Styles;

namespace Tarvenor.Ui.Widgets.Lists;

/// <summary>Gives a toggle the look of a tab.</summary>
public class UiToggleTab : Component
{
    [Authored] public Toggle m_toggle;
    [Authored] public UiStyleSwitcher? m_styleSwitcher;
    [Authored] public UiStyleSelector[] m_styleSelectors = [];

    protected virtual void OnValueChanged(bool value) => ApplyValue(value);

    protected virtual void ApplyValue(bool value)
    {
        if (m_styleSwitcher.Exists()) m_styleSwitcher!.Disabled = !value;
        foreach (var selector in m_styleSelectors) selector.SetType(value ? UiStyleType.Selected : UiStyleType.Default);
    }

    protected override void OnEnabled() => m_toggle.Changed += OnValueChanged;
    protected override void OnDisabled() => m_toggle.Changed -= OnValueChanged;
    /// <summary>
    /// Subscribing to Changed reports nothing by itself, so the state that the toggle starts with
    /// has to be applied here.
    /// </summary>
    protected override void OnFirstFrame() => ApplyValue(m_toggle.IsOn);
}
