namespace Tarvenor.Engine;

/// <summary>A group of toggles, of which at most one is selected (radio buttons).</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> _toggles = [];

    /// <summary>Allows clicking the selected toggle to clear it.</summary>
    [field: Authored] public bool AllowsNone { get; set; }

    public Toggle? On => _toggles.Find(static t => t.IsOn);

    /// <summary>A toggle that becomes active again is cleared if another one has been selected in the meantime.</summary>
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
