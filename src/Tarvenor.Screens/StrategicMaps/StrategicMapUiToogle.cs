namespace Tarvenor.Ui.Screens.StrategicMaps;

/// The switch of one layer.
public sealed class StrategicMapUiToogle : Component
{
    [Authored] public Toggle m_toggle;

    Action<bool>? m_toggleAction;

    /// The action is called at once with the current state, and then on every change.
    public void Initialize(Action<bool> toggleAction)
    {
        m_toggleAction = toggleAction;
        toggleAction(m_toggle.IsOn);
    }

    protected override void OnWake() => m_toggle.Changed += isOn => m_toggleAction?.Invoke(isOn);
}
