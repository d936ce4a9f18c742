namespace Tarvenor.Ui.Framework.Kit;

/// Dresses a button: face, caption, and at most a sign and a price.
public sealed class ButtonPart : Component, IControlLook
{
    ControlState _state;
    bool _focused;

    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public HorizontalLayout Frame { get; set; }
    [field: Authored] public CanvasGroup Content { get; set; }
    [field: Authored] public SceneObject? Dots { get; set; }
    [field: Authored] public Text? Caption { get; set; }
    [field: Authored] public Text? Price { get; set; }
    [field: Authored] public Image? Sign { get; set; }
    /// In colours of its own, in place of a sign.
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

    /// Shows that the press is being worked on. The control itself should take no more presses meanwhile.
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

    /// Looks as if nothing could be done, but can be pressed: whoever tries is told why.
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

    public Selectable Control => Get<Selectable>()!;

    public void Show(ControlState state, bool focused, bool instant)
    {
        (_state, _focused) = (state, focused);
        Paint();
    }

    internal void Paint()
    {
        if (Face == null) return;
        var state = Busy ? ControlState.Normal : Closed ? ControlState.Disabled : _state;
        Face.Look = ButtonLooks.Of(Kind, state, _focused);
        // the content sinks with the face
        Frame.Padding = Frame.Padding with { Top = state == ControlState.Pressed ? 2 * ButtonLooks.Sink : 0 };
        Content.Alpha = Busy ? 0 : 1;
        Dots?.SetActive(Busy);

        var color = state == ControlState.Disabled ? Theme.DisabledCaption : Theme.Caption(Kind);
        if (Caption != null) Caption.Color = color;
        if (Price != null) Price.Color = color;
        if (Sign != null) Sign.Color = color;
        if (Picture != null) Picture.Color = Color.White.Faded(state == ControlState.Disabled ? 0.5f : 1);
    }
}
