namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a button: face, caption, and an optional sign and price.</summary>
public sealed class ButtonPart : Component, IControlLook, IClickMeaning
{
    ControlState _state;

    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public HorizontalLayout Frame { get; set; }
    [field: Authored] public CanvasGroup Content { get; set; }
    [field: Authored] public SceneObject? Dots { get; set; }
    [field: Authored] public Text? Caption { get; set; }
    [field: Authored] public Text? Price { get; set; }
    [field: Authored] public Image? Sign { get; set; }
    /// <summary>A coloured icon that is shown instead of a sign.</summary>
    [field: Authored] public Image? Picture { get; set; }

    [field: Authored]
    public ButtonKind Kind
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    /// <summary>Shows the busy indicator. Ignoring clicks meanwhile is up to the control.</summary>
    [field: Authored]
    public bool Busy
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    /// <summary>Shows the button as disabled. It stays clickable, so that a click can explain why.</summary>
    [field: Authored]
    public bool Closed
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    /// <summary>Shows that the player cannot pay the price: a grey face and a red number.</summary>
    [field: Authored]
    public bool Unaffordable
    {
        get;
        set
        {
            field = value;
            Paint();
        }
    }

    public Selectable Control => Get<Selectable>()!;

    int IClickMeaning.ClickMeaning => HashCode.Combine(Kind, Sign?.Sprite, Picture?.Sprite);

    public void Show(ControlState state, bool instant)
    {
        _state = state;
        Paint();
    }

    internal void Paint()
    {
        if (Face == null) return;
        var state = Busy ? ControlState.Normal : Closed ? ControlState.Disabled : _state;
        Face.Look = ButtonLooks.Of(Kind, state, Unaffordable);
        // The content moves down with the face.
        Frame.Padding = Frame.Padding with { Top = state == ControlState.Pressed ? 2 * ButtonLooks.Sink : 0 };
        Content.Alpha = Busy ? 0 : 1;
        Dots?.SetActive(Busy);

        var color = state == ControlState.Disabled || Unaffordable ? Theme.DisabledCaption : Theme.Caption(Kind);
        if (Caption != null) Caption.Color = color;
        if (Price != null) Price.Color = Unaffordable ? Theme.Negative : color;
        if (Sign != null) Sign.Color = color;
        if (Picture != null) Picture.Color = Color.White.Faded(state == ControlState.Disabled ? 0.5f : 1);
    }
}
