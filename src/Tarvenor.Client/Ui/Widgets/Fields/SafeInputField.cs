using Tarvenor.Rules;

namespace Tarvenor.Ui.Widgets.Fields;

/// <summary>An input field whose text cannot contain markup.</summary>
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
