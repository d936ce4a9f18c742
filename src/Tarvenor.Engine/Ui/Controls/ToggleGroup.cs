namespace Tarvenor.Engine;

/// Toggles of which at most one is on.
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> _toggles = [];

    /// A click on the toggle that is on switches it off.
    [field: Authored] public bool AllowsNone { get; set; }

    public Toggle? On => _toggles.Find(static t => t.IsOn);

    /// One that comes back on yields to the one that was chosen meanwhile.
    internal void Enter(Toggle toggle)
    {
        if (toggle.IsOn && On != null) toggle.IsOn = false;
        _toggles.Add(toggle);
    }
    internal void Leave(Toggle toggle) => _toggles.Remove(toggle);

    internal void SwitchOthersOff(Toggle on)
    {
        for (int i = _toggles.Count - 1; i >= 0; i--)
            if (i < _toggles.Count && _toggles[i] != on) _toggles[i].IsOn = false;
    }
}
