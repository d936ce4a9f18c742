/*
 * Keeps an on/off state that clicks and code change through `Set`, which also makes the group
 * clear its other toggles. The toggle is entered in its group only while active; `Attach`,
 * `Detach` and the `Group` setter keep that in step. Entering can clear a toggle that is on, which
 * raises `Changed`.
 */
namespace Tarvenor.Engine;

/// <summary>A checkbox, which changes with each click.</summary>
public class Toggle : Selectable, IPointerClick
{
    [Authored] bool _isOn;
    [Authored] ToggleGroup? _group;

    /// <summary>Raised for changes by code, too.</summary>
    public event Action<bool>? Changed;

    public bool IsOn { get => _isOn; set => Set(value, tell: true); }
    public void SetSilently(bool on) => Set(on, tell: false);

    /// <summary>Selecting a toggle in a group clears the others.</summary>
    public ToggleGroup? Group
    {
        get => _group.OrNone();
        set
        {
            if (IsActiveAndEnabled) Group?.Leave(this);
            _group = value;
            if (IsActiveAndEnabled) Group?.Enter(this);
        }
    }

    public void OnPointerClick(PointerEvent e) => Flip();

    internal override void Attach()
    {
        base.Attach();
        Group?.Enter(this);
    }
    internal override void Detach()
    {
        Group?.Leave(this);
        base.Detach();
    }

    void Flip()
    {
        if (!IsActiveAndEnabled || !IsInteractable) return;
        // With `AllowsNone` off, a click cannot clear the selected toggle, but code still can.
        if (_isOn && Group is { AllowsNone: false }) return;
        IsOn = !_isOn;
    }

    void Set(bool on, bool tell)
    {
        if (_isOn == on) return;
        // Stored before the group clears the others, so their `Changed` handlers already see this
        // toggle on. Those events are raised even for `SetSilently`.
        _isOn = on;
        if (on && IsActiveAndEnabled) Group?.SwitchOthersOff(this);
        Refresh(always: true);
        if (tell) Changed.Raise(this, on);
    }
}
