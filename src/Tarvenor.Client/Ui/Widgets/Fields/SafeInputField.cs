using Tarvenor.Rules;

namespace Tarvenor.Ui.Widgets.Fields;

/// A field whose text can never become markup for those who read it.
public sealed class SafeInputField : InputField
{
    public event Action<string>? OnSafeValueChanged;

    protected override void OnWake() => Changed += text =>
    {
        string safe = ForeignText.Clean(text);
        SetSilently(safe);
        OnSafeValueChanged?.Invoke(safe);
    };
}
