namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of an action bar button: an icon above its name.</summary>
public sealed class ActionPart : Component, IControlLook
{
    const float PressedSize = 0.94f;

    ControlState _state;

    [field: Authored] public Plate Light { get; set; }
    [field: Authored] public Image Picture { get; set; }
    [field: Authored] public Text Caption { get; set; }
    [field: Authored] public BadgePart Badge { get; set; }

    /// <summary>True while the button's screen is open.</summary>
    [field: Authored] public bool Chosen { get; set => Set(ref field, value); }
    /// <summary>Shows the button as locked. It stays clickable, so that a click can explain why.</summary>
    [field: Authored] public bool Closed { get; set => Set(ref field, value); }

    public void Show(ControlState state, bool instant)
    {
        _state = state;
        Paint();
    }

    void Set(ref bool field, bool value)
    {
        field = value;
        Paint();
    }

    void Paint()
    {
        if (Light == null) return;
        bool isLit = _state is ControlState.Highlighted or ControlState.Pressed;
        Light.SceneObject.SetActive(Chosen);
        Caption.Color = Chosen ? Theme.Gold400 : Closed ? Theme.Mist400 : isLit ? Color.White : Theme.Sand100;
        Picture.Color = Color.White.Faded(Closed ? 0.5f : 1);
        Picture.Transform.LocalScale = new(_state == ControlState.Pressed ? PressedSize : 1);
    }
}
