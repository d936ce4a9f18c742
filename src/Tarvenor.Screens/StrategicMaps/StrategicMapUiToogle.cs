namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>The switch of one layer.</summary>
public sealed class StrategicMapUiToogle : Component
{
    [Authored] public Toggle m_toggle;

    Action<bool>? m_toggleAction;

    /// <summary>The action is called at once with the current state, and then on every change.</summary>
    public void Initialize(Action<bool> toggleAction)
    {
        m_toggleAction = toggleAction;
        toggleAction(m_toggle.IsOn);
    }

    protected override void OnWake() => m_toggle.Changed += isOn => m_toggleAction?.Invoke(isOn);
}
