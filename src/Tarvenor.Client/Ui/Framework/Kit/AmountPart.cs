using System.Globalization;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>An amount selector: a slider with minus and plus buttons, and an input field for the number.</summary>
public sealed class AmountPart : Component
{
    /// <summary>Below this width the minus and plus buttons are hidden.</summary>
    const float LeastForSteps = 360;

    bool _writes, _isCorrected;

    /// <summary>Raised when the player changes the number, also with each digit, so that a price beside it is right before he clicks it.</summary>
    public event Action<long>? Changed;

    [field: Authored] public SliderPart? Slider { get; set; }
    [field: Authored] public InputField Field { get; set; }
    [field: Authored] public ButtonPart Less { get; set; }
    [field: Authored] public ButtonPart More { get; set; }

    [field: Authored] public long Least { get; private set; }
    [field: Authored] public long Most { get; private set; }
    [field: Authored] public long Value { get; private set; }

    public void SetRange(long least, long most, long affordable = long.MaxValue)
    {
        (Least, Most) = (least, Math.Max(least, most));
        if (Slider != null)
        {
            _writes = true;
            Slider.Control.WholeNumbers = true;
            Slider.Control.SetRange(Least, Most);
            _writes = false;
            Slider.Limit = Most > Least ? Math.Clamp((affordable - Least) / (float)(Most - Least), 0, 1) : 1;
        }
        Set(Value, tell: false);
    }

    public void SetSilently(long value) => Set(value, tell: false);

    /// <summary>What Enter does in the field. If the typed number is not possible, the player first sees the one that takes its place.</summary>
    public void ConfirmWith(Action confirm) => Field.Submitted += _ =>
    {
        if (!_isCorrected) confirm();
    };

    protected override void OnEnabled()
    {
        if (Slider != null) Slider.Control.Changed += OnSlider;
        Field.Changed += OnTyped;
        Field.Ended += OnEnded;
        ((Button)Less.Control).Clicked += StepDown;
        ((Button)More.Control).Clicked += StepUp;
        Set(Value, tell: false);
        OnRectChanged();
    }

    protected override void OnDisabled()
    {
        if (Slider != null) Slider.Control.Changed -= OnSlider;
        Field.Changed -= OnTyped;
        Field.Ended -= OnEnded;
        ((Button)Less.Control).Clicked -= StepDown;
        ((Button)More.Control).Clicked -= StepUp;
    }

    protected override void OnRectChanged()
    {
        if (Slider == null) return;
        bool wide = SceneObject.Rect!.Size.X >= LeastForSteps;
        Less.SceneObject.SetActive(wide);
        More.SceneObject.SetActive(wide);
    }

    void StepDown() => Set(Value - 1, tell: true);
    void StepUp() => Set(Value + 1, tell: true);
    void OnSlider(float value)
    {
        if (_writes) return;
        // The slider's value is a float, which cannot represent every large number.
        Set(value >= Slider!.Control.Max ? Most : (long)value, tell: true);
    }
    void OnTyped(string text) => Set(Read(text) ?? Value, tell: true);
    void OnEnded(string text)
    {
        OnTyped(text);
        _isCorrected = Read(text) != Value;
    }

    static long? Read(string text) => long.TryParse(text, NumberStyles.Number, CultureInfo.CurrentCulture, out long typed) ? typed : null;

    void Set(long value, bool tell)
    {
        value = Math.Clamp(value, Least, Most);
        bool changed = value != Value;
        Value = value;
        _writes = true;
        if (Slider != null) Slider.Control.Value = value;
        _writes = false;
        // While the player types, his digits stay as they are, although the value is already limited.
        if (!Field.Focused) Field.SetSilently(value.ToString("N0", CultureInfo.CurrentCulture));
        Less.Control.Interactable = value > Least;
        More.Control.Interactable = value < Most;
        if (tell && changed) Changed?.Invoke(value);
    }
}
