namespace Tarvenor.Ui.Framework.Kit;

/// <summary>The look of a list row. It follows the state of a control on the same object, if there is one.</summary>
public sealed class RowPart : Component, IControlLook, IEntryLook
{
    /// <summary>The left padding of a marked row, which keeps its content clear of the strip.</summary>
    const float MarkedSide = 16;

    ControlState _state;

    [field: Authored] public Plate Face { get; set; }
    [field: Authored] public HorizontalLayout Content { get; set; }
    [field: Authored] public Plate Strip { get; set; }

    [field: Authored] public bool Chosen { get; set => Set(ref field, value); }
    /// <summary>Shows the row as locked, whether or not it can be clicked.</summary>
    [field: Authored] public bool Closed { get; set => Set(ref field, value); }
    /// <summary>The colour of a strip on the left that marks the row as new, missing or urgent.</summary>
    [field: Authored] public Color? Mark { get; set => Set(ref field, value); }

    public void Show(ControlState state, bool instant)
    {
        _state = state;
        Paint();
    }

    void Set<T>(ref T field, T value)
    {
        field = value;
        Paint();
    }

    void Paint()
    {
        if (Face == null) return;
        Face.Look = Chosen ? Looks.RowChosen
            : Closed || _state == ControlState.Disabled ? Looks.RowOff
            : _state == ControlState.Normal ? Looks.Row
            : Looks.RowHover;
        Strip.SceneObject.SetActive(Mark != null);
        if (Mark is { } color) Strip.Look = Looks.Mark(color);
        Content.Padding = Content.Padding with { Left = Mark != null ? MarkedSide : Theme.Tight };
    }
}
